import { isAxiosError, type InternalAxiosRequestConfig } from 'axios';

import { clockError, learnTime, trueTime } from '../../core/trueTime';
import { http } from '../../data';
import { oneTimeCode } from './oneTimeCode';

const FORBIDDEN = 403;

interface Sent extends InternalAxiosRequestConfig {
  clockError?: number;
}

let key = '';
let isHooked = false;

function addCode(request: Sent) {
  request.headers.set('x-client-shade', oneTimeCode(key, trueTime()));
  request.clockError = clockError();
  return request;
}

/** Sends a refused request again. A wrong clock makes wrong codes, but the refusal tells the right time. */
function sendWithNewCode(error: unknown) {
  if (!isAxiosError(error) || error.response?.status !== FORBIDDEN || !error.config) throw error;
  learnTime(error.response.headers.date);
  if ((error.config as Sent).clockError === clockError()) throw error;
  return http.request(error.config);
}

/** Adds a one-time code to every request to the operator's server from now on. */
export function sendOneTimeCode(newKey = '') {
  key = newKey;
  if (isHooked) return;
  isHooked = true;
  http.interceptors.request.use(addCode);
  http.interceptors.response.use(undefined, sendWithNewCode);
}
