import axios, { AxiosHeaders, isAxiosError, type RawAxiosHeaders } from 'axios';

import { NoAnswerError } from '../core/noAnswer';
import { answered, fromServer, http, isOverHttps, throwUnseen } from './client';
import type { RegistrationCustomer } from './types';

const TIMEOUT = 30_000;
/** The server has seen the document and didn't take it. */
export const NOT_TAKEN = 'Image Was Not Upload';
const UNAUTHORIZED = 401;

/** The server answers with the name of what it has kept, which is one word: an id, a file, an address. */
const isName = (answer: string) => !/[\s<{[]|^(false|null)$/.test(answer.trim());

export interface Upload {
  action: 'POST' | 'PUT';
  data: object;
  prefixUrl: string;
  /** Whose document it is, while a registration is in progress. */
  customer?: RegistrationCustomer | null | false;
  /** Nobody needs the name, so over HTTPS any answer but "no" will do. */
  isNameless?: true;
}

/**
 * Sends a photo or a document with a request of its own, which the watchers of the shared client don't see. Gives the
 * name of what the server has kept. A refusal is a text; without an answer, or with tokens that ran out, it fails like
 * all other calls, so that it can be sent again.
 */
export async function apiHelper({ action, data, prefixUrl, customer, isNameless }: Upload): Promise<string> {
  const headers = new AxiosHeaders(http.defaults.headers.common as RawAxiosHeaders);
  if (customer) headers.set({ 'x-Token': customer.loginToken, 'x-Customer': customer.customerToken });
  headers.set('Content-Type', 'application/json;charset=UTF-8');
  try {
    const sent = axios.request<string>({
      method: action,
      url: `${http.defaults.baseURL ?? ''}${prefixUrl}`,
      data: JSON.stringify(data),
      headers,
      timeout: TIMEOUT,
      responseType: 'text',
      transformResponse: (answer) => answer,
      validateStatus: (status) => status >= 200 && status < 400,
    });
    const name = (await answered(sent.then(fromServer))).data as string;
    if (!isName(name) && !(isNameless && isOverHttps() && name !== 'false')) throw new NoAnswerError();
    return name;
  } catch (error) {
    if (error instanceof NoAnswerError) throw error;
    if (isAxiosError(error) && error.response?.status === UNAUTHORIZED) return throwUnseen(error);
    throw NOT_TAKEN;
  }
}
