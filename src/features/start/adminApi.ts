import axios, { type AxiosInstance } from 'axios';

import { AppConfig } from '../../core/appConfig';
import { overRideBundleId } from '../../core/editions';
import { list, record, text } from '../../core/kinds';
import { NoAnswerError } from '../../core/noAnswer';
import { answered, http } from '../../data';
import * as storage from '../../platform/storage';

export interface OfferedLanguage {
  /** The language's code. */
  key: string;
  /** The language's name in that language. */
  value: string;
}

const languagesKind = list(record({ key: text, value: text }));

const TIMEOUT = 60000;
const TRANSLATION_VERSION = 0.2;

let client: Promise<AxiosInstance> | undefined;

/** A client for the configuration service alone. It takes over the headers that are set at the first call. */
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

  async getAvailableLanguages() {
    const body = { package_name: overRideBundleId };
    const { data } = await answered((await getAdminInstance()).post('/operator/getAvailableLanguages', body));
    const languages = languagesKind(data) as OfferedLanguage[] | undefined;
    // Some networks answer with a page of their own, which holds no languages.
    if (!languages) throw new NoAnswerError();
    return languages.filter(({ key, value }) => key && value);
  },
};
