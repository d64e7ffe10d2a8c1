import { isAxiosError } from 'axios';

import { http, maskedUrl } from '../data';

// eslint-disable-next-line no-console
const log = (outcome: unknown, method = '', url = '') => console.log(outcome, method.toUpperCase(), maskedUrl(url));

/** For developers: each call and how it ended. Headers and bodies hold secrets and stay out. */
export function startHttpLog() {
  http.interceptors.response.use(
    (response) => {
      log(response.status, response.config.method, response.config.url);
      return response;
    },
    (error) => {
      if (isAxiosError(error)) log(error.response?.status ?? error.code, error.config?.method, error.config?.url);
      return Promise.reject(error);
    },
  );
}
