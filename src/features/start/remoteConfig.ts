import type { AxiosError } from 'axios';
import { I18nManager } from 'react-native';

import { setTimeOffset } from '../../core/clock';
import { overRideBundleId } from '../../core/editions';
import type { Language } from '../../core/texts';
import { learnTime } from '../../core/trueTime';
import { getEnums, http, UserApi, UserDbController } from '../../data';
import * as device from '../../platform/device';
import * as storage from '../../platform/storage';
import { wait } from '../../platform/wait';
import { withSpare } from '../../platform/withSpare';
import { DbActionTypes, GeneralActionTypes, type AppDispatch } from '../../store';
import { requestPermission as registerForPush } from '../permissions/pushRegistration';
import { AdminApi } from './adminApi';
import { AdminDBController } from './adminDb';
import { sendOneTimeCode } from './codeHeader';
import type { Admin, StartSettings } from './types';
import { tellWrongClock } from './wrongClock';

const DEFAULT_LANGUAGE_KEYS: Record<string, string> = { en: 'en', es: 'sp', he: 'he' } satisfies Record<
  Language,
  string
>;
const FORBIDDEN = 403;

/** After so many milliseconds without an answer a look-up is sent a second time. */
const PATIENCE = 5000;
/** The start doesn't wait longer for this header, which may follow later. */
const ENVIRONMENT_PATIENCE = 2000;

/** The name under which the operator's server knows each published app. */
const deviceSources: Record<string, string> = {
  'vantik.Tavro.ostrel': 'TAVRO_Europe',
  'vantik.Tavro': 'TAVRO_Dorvia',
  'com.mirvo.QuarVel': 'TAVRO_QUARVEL',
  'com.mirvo.quarvel': 'TAVRO_QUARVEL',
};

async function setDeviceHeaders() {
  Object.assign(http.defaults.headers.common, {
    'x-tavro-device': device.platformName,
    'x-tavro-version': `${device.version}.${device.build}`,
    'x-tavro-device-version': device.osVersion,
    'x-tavro-device-model': device.model,
    'x-tavro-device-id': await device.getUniqueId(),
    'x-tavro-device-source': deviceSources[device.bundleId] ?? 'no package name',
    'x-tavro-user-timezone': device.timeZone,
  });
}

export const isTimeout = (error: unknown) => {
  const { code, message } = (error ?? {}) as { code?: string; message?: string };
  return code === 'ECONNABORTED' || !!message?.includes('timeout');
};

/**
 * Whether an answer is a configuration. One without the operator's time zone is useless, since all booking times depend
 * on it.
 */
const isConfiguration = (data: unknown): data is Admin =>
  Number.isFinite(Number((data as Admin | undefined)?.settings?.timezoneOffset?.offset ?? NaN));

async function askService(language: string, version: number) {
  const { status, data, headers } = await AdminApi.getDataFromAdmin(language, version);
  learnTime(headers.date);
  if (!isConfiguration(data)) throw new Error('Invalid or empty admin data received');
  return { status, data };
}

/** Asks the configuration service; when it refuses or answers nonsense, the stored configuration serves. */
async function fetchConfiguration(language: string, version: number, stored: Admin | null) {
  try {
    const { status, data } = await withSpare(PATIENCE, () => askService(language, version));
    // 201 means: the texts that the app holds are the newest.
    return { ...data, language, ...(status === 201 && { translations: stored?.translations }) };
  } catch (error) {
    if (isTimeout(error)) throw error;
    const known = isConfiguration(stored) ? stored : await AdminDBController.getBackup();
    if (!isConfiguration(known)) throw new Error('No admin data available');
    return known;
  }
}

function baseUrl({ settings, operatorAPIUrl }: Admin, pod: string | null) {
  return (pod && settings[pod as 'pod1' | 'pod2']) || settings.forceOverrideUrl || operatorAPIUrl;
}

/**
 * Sets a header by the first call to the operator's server. This also shows whether the server takes the codes that the
 * phone's clock makes.
 */
async function setEnvironmentHeader(language: string) {
  http.defaults.headers.common.env = '';
  const parameters = await withSpare(PATIENCE, UserApi.getPlatformParams).catch((error: unknown) => {
    if ((error as AxiosError).response?.status === FORBIDDEN) tellWrongClock(language);
  });
  http.defaults.headers.common.env = parameters?.EnvironmentName ?? '';
}

const languageKey = ({ languageKeys }: StartSettings, language: string) =>
  (languageKeys ?? DEFAULT_LANGUAGE_KEYS)[language];

/** Loads the remote configuration, puts it into effect, stores it and returns it. */
async function getDataFromAdminAndEnums(dispatch: AppDispatch, allTranslations = false): Promise<Admin> {
  const stored = await AdminDBController.get();
  const pod = await AdminDBController.getPod();
  const language = await UserDbController.getLanguage();
  // When the customer chose this language, its texts may have got lost. Then the stored ones are in another language.
  const hasTexts = stored?.translations && (stored.language ?? language) === language;
  const version = hasTexts && !allTranslations ? (stored.version ?? 0) : 0;
  await setDeviceHeaders();
  const admin: Admin = { ...(await fetchConfiguration(language, version, stored)), operator: overRideBundleId };
  const { settings } = admin;

  http.defaults.headers.common['x-Language'] = languageKey(settings, language);
  sendOneTimeCode(settings.totpGeneratorKey);
  registerForPush();
  http.defaults.baseURL = baseUrl(admin, pod);
  setTimeOffset(settings.timezoneOffset.offset * 60);
  getEnums().catch(console.warn);
  await Promise.race([setEnvironmentHeader(language), wait(ENVIRONMENT_PATIENCE)]);

  if (!stored && !(await AdminDBController.getBackup()))
    await storage.setItem('isFirstInstall', 'true').catch(console.warn);
  AdminDBController.set(admin).catch(console.warn);
  dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: admin });
  dispatch({ type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage: language });
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  return admin;
}

export const AdminRepository = {
  getDataFromAdminAndEnums,
  getAvailableLanguages: AdminApi.getAvailableLanguages,
};
