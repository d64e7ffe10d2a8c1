import axios, { type AxiosInstance } from 'axios';

import { AppConfig } from '../../core/appConfig';
import { overRideBundleId } from '../../core/editions';
import { http } from '../../data';
import * as storage from '../../platform/storage';

const TIMEOUT = 60000;
const TRANSLATION_VERSION = 0.2;

let client: Promise<AxiosInstance> | undefined;

/** The configuration service has a client of its own, which takes the headers that stand at the first call. */
async function createClient() {
  const isStage = (await storage.getItem('isStage').catch(() => null)) === 'true';
  return axios.create({
    ...http.defaults,
    headers: JSON.parse(JSON.stringify(http.defaults.headers)),
    baseURL: isStage ? AppConfig.stagingAdminUrl : AppConfig.adminUrl,
    timeout: TIMEOUT,
  });
}

const getAdminInstance = () => (client ??= createClient());

export const AdminApi = {
  getDataFromAdmin: async (language: string, version: number) =>
    (await getAdminInstance()).post('/operator/getAll', {
      language,
      operator: overRideBundleId,
      version,
      translationVersion: TRANSLATION_VERSION,
    }),

  getAvailableLanguages: async () =>
    (await (await getAdminInstance()).post('/operator/getAvailableLanguages', { package_name: overRideBundleId })).data,
};
