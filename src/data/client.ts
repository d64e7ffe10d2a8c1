import axios, { AxiosError, AxiosHeaders, type AxiosResponse, isAxiosError, isCancel } from 'axios';

import { NoAnswerError } from '../core/noAnswer';

const TIMEOUT = 30_000;
const FORM = 'application/x-www-form-urlencoded';

/** The one client of the operator's server. Its base URL and common headers change while the app runs. */
export const http = axios.create({
  timeout: TIMEOUT,
  transitional: { clarifyTimeoutError: true },
  redact: ['headers', 'data', 'url'],
});
http.defaults.headers.post['Content-Type'] = FORM;

const originOf = (url: string | undefined) => /^https?:\/\/[^/?#]*/i.exec(url ?? '')?.[0].toLowerCase();
const isAbsolute = (url: string | undefined) => /^([a-z][a-z\d+.-]*:)?\/\//i.test(url ?? '');

// Other companies' servers get no headers about the customer. Registered first, so that it runs last and sees what all
// others added.
http.interceptors.request.use((request) => {
  if (isAbsolute(request.url) && originOf(request.url) !== originOf(request.baseURL)) {
    const { headers } = request;
    request.headers = new AxiosHeaders();
    for (const name of ['Accept', 'Content-Type']) request.headers.set(name, headers.get(name));
  }
  return request;
});

/** Errors end up in logs, so they mustn't show the request: it holds tokens and digests. */
export function throwUnseen(error: unknown): never {
  if (isAxiosError(error)) {
    for (const part of ['config', 'request', 'response']) {
      if (part in error) Object.defineProperty(error, part, { enumerable: false });
    }
  }
  throw error;
}

const PAGE = 'text/html';

/** Whether requests go over HTTPS. There nobody but the server can answer. */
export const isOverHttps = () => /^https:/i.test(http.defaults.baseURL ?? '');

/**
 * Whether an answer isn't the server's own. Over HTTP its texts are single words, such as a name, an address or "ok".
 * Over HTTPS they may be anything but a page, such as one that tells of maintenance.
 */
function isOthers({ data, headers }: AxiosResponse) {
  const text = typeof data === 'string' ? data.trim() : '';
  if (isOverHttps()) return text.startsWith('<');
  return String(headers['content-type']).startsWith(PAGE) || /[ <]/.test(text);
}

/**
 * Public Wi-Fi answers every request with its own login page, of any content type. That is no answer, and ends like a
 * lost connection. A caller that does want a page asks for one in `Accept`.
 */
export function fromServer(response: AxiosResponse): AxiosResponse {
  const { config, request } = response;
  const isElsewhere = isAbsolute(config.url) && originOf(config.url) !== originOf(http.defaults.baseURL);
  if (isElsewhere || !isOthers(response) || String(config.headers.Accept).includes(PAGE)) return response;
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, request);
}

http.interceptors.response.use(fromServer);
http.interceptors.response.use(undefined, throwUnseen);

export interface CustomerTokens {
  customerToken?: string;
  token?: string;
}

/** All later requests carry this customer's tokens. */
export function setCustomerHeaders({ customerToken, token }: CustomerTokens) {
  Object.assign(http.defaults.headers.common, { 'x-Customer': customerToken, 'x-Token': token });
}

export function dropCustomerHeaders() {
  delete http.defaults.headers.common['x-Customer'];
  delete http.defaults.headers.common['x-Token'];
}

/** The customer whose tokens requests carry now. */
export function customerHeaders(): CustomerTokens {
  const { 'x-Customer': customerToken, 'x-Token': token } = http.defaults.headers.common as Record<string, string>;
  return { customerToken, token };
}

export const isStageServer = () => !!http.defaults.baseURL?.includes('stage');

/**
 * With these a gateway reports that the server was too slow or is gone. Whether the server made the change, it doesn't
 * know.
 */
const GATEWAY_FAILURES = [502, 503, 504];
const WANTS_LOGIN_TO_NETWORK = 511;

function isLost(error: unknown) {
  if (!isAxiosError(error) || isCancel(error)) return false;
  const status = error.response?.status;
  if (!status || status === WANTS_LOGIN_TO_NETWORK) return true;
  return error.config?.method !== 'get' && GATEWAY_FAILURES.includes(status);
}

/**
 * For every call that changes or checks something on the server. Without an answer it fails with `NoAnswerError`, since
 * the server may have acted or not; a plain read would take that for an empty answer.
 */
export async function answered<Body>(call: Promise<AxiosResponse<Body>>): Promise<AxiosResponse<Body>> {
  const response = await call.catch((error: unknown) => {
    throw isLost(error) ? new NoAnswerError() : error;
  });
  if (!response.status) throw new NoAnswerError();
  return response;
}

const SECRETS = /([?&](?:pincode|token)=)[^&#]*/gi;

/** An address fit for logs and analytics: without PIN and tokens. */
export const maskedUrl = (url: string) => url.replace(SECRETS, '$1***');
