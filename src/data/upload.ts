import axios, { AxiosHeaders, type RawAxiosHeaders } from 'axios';

import { http } from './client';
import type { RegistrationCustomer } from './types';

const TIMEOUT = 30_000;
const FAILURE = 'Image Was Not Upload';

export interface Upload {
  action: 'POST' | 'PUT';
  data: object;
  prefixUrl: string;
  /** Whose document it is, while a registration is in progress. */
  customer?: RegistrationCustomer | null | false;
}

/**
 * Sends a photo or a document with a request of its own, which the watchers of the shared client don't
 * see. Gives the text of the answer; the one failure is a text too.
 */
export async function apiHelper({ action, data, prefixUrl, customer }: Upload): Promise<string> {
  const headers = new AxiosHeaders(http.defaults.headers.common as RawAxiosHeaders);
  if (customer) headers.set({ 'x-Token': customer.loginToken, 'x-Customer': customer.customerToken });
  headers.set('Content-Type', 'application/json;charset=UTF-8');
  try {
    const { data: text } = await axios.request<string>({
      method: action,
      url: `${http.defaults.baseURL ?? ''}${prefixUrl}`,
      data: JSON.stringify(data),
      headers,
      timeout: TIMEOUT,
      responseType: 'text',
      transformResponse: (answer) => answer,
      validateStatus: (status) => status >= 200 && status < 400,
    });
    return text;
  } catch {
    throw FAILURE;
  }
}
