import { I18nManager } from 'react-native';

import { setTimeOffset } from '../../core/clock';
import { overRideBundleId } from '../../core/editions';
import { getEnums, http, UserApi, UserDbController } from '../../data';
import * as device from '../../platform/device';
import * as storage from '../../platform/storage';
import { DbActionTypes, GeneralActionTypes, type AppDispatch } from '../../store';
import { requestPermission as registerForPush } from '../session/position/pushRegistration';
import { AdminApi } from './adminApi';
import { AdminDBController } from './adminDb';
import { oneTimeCode } from './oneTimeCode';
import type { Admin, StartSettings } from './types';

export const DEFAULT_LANGUAGE_KEYS: Record<string, string> = { en: 'en', es: 'sp', he: 'he' };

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

let codeKey = '';
let codeHook: number | undefined;

/** From now on every request to the operator's server carries the code of its moment. */
function sendOneTimeCode(key = '') {
  codeKey = key;
  codeHook ??= http.interceptors.request.use((request) => {
    request.headers.set('x-client-shade', oneTimeCode(codeKey));
    return request;
  });
}

export const isTimeout = (error: unknown) => {
  const { code, message } = (error ?? {}) as { code?: string; message?: string };
  return code === 'ECONNABORTED' || !!message?.includes('timeout');
};

const isConfiguration = (data: unknown): data is Admin =>
  typeof (data as Admin | undefined)?.settings === 'object' && (data as Admin).settings !== null;

/** Asks the configuration service; when it refuses or answers nonsense, the stored configuration serves. */
async function fetchConfiguration(language: string, version: number, stored: Admin | null) {
  try {
    const { status, data } = await AdminApi.getDataFromAdmin(language, version);
    if (!isConfiguration(data)) throw new Error('Invalid or empty admin data received');
    // 201 means: the texts that the app holds are the newest.
    return status === 201 ? { ...data, translations: stored?.translations } : data;
  } catch (error) {
    if (isTimeout(error)) throw error;
    if (!stored?.settings) throw new Error('No admin data available');
    return stored;
  }
}

function baseUrl({ settings, operatorAPIUrl }: Admin, pod: string | null) {
  if (pod) return settings[pod as 'pod1' | 'pod2'];
  return settings.forceOverrideUrl || operatorAPIUrl;
}

async function setEnvironmentHeader() {
  const parameters = await UserApi.getPlatformParams().catch(() => undefined);
  http.defaults.headers.common.env = parameters?.EnvironmentName ?? '';
}

/** All booking times hang on it, so a configuration without it is of no use. */
function clockOffset({ timezoneOffset }: StartSettings) {
  const minutes = timezoneOffset.offset * 60;
  if (!Number.isFinite(minutes)) throw new Error('The configuration lacks the operator’s time zone');
  return minutes;
}

const languageKey = ({ languageKeys }: StartSettings, language: string) =>
  (languageKeys ?? DEFAULT_LANGUAGE_KEYS)[language];

/** Loads the remote configuration, puts it into effect, stores it and returns it. */
async function getDataFromAdminAndEnums(dispatch: AppDispatch, allTranslations = false): Promise<Admin> {
  const stored = await AdminDBController.get();
  const pod = await AdminDBController.getPod();
  const language = await UserDbController.getLanguage();
  const version = stored?.translations && !allTranslations ? (stored.version ?? 0) : 0;
  await setDeviceHeaders();
  const admin: Admin = { ...(await fetchConfiguration(language, version, stored)), operator: overRideBundleId };
  const { settings } = admin;

  http.defaults.headers.common['x-Language'] = languageKey(settings, language);
  sendOneTimeCode(settings.totpGeneratorKey);
  registerForPush();
  http.defaults.baseURL = baseUrl(admin, pod);
  setTimeOffset(clockOffset(settings));
  getEnums().catch(console.warn);
  await setEnvironmentHeader();

  if (!stored) await storage.setItem('isFirstInstall', 'true').catch(console.warn);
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
