import { conf } from '../../core/editions';
import { http } from '../../data';
import { Actions } from '../../navigation/service';
import { platformName, version as installedVersion } from '../../platform/device';
import * as storage from '../../platform/storage';
import { wait } from '../../platform/wait';
import { DbActionTypes, GeneralActionTypes, type AppDispatch, type AppThunk } from '../../store';
import { checkStorageBLEEvents } from '../bluetooth/queuedEvents';
import { getParkings } from '../map/parkings/fetchParkings';
import { saveA2AConsts } from '../planMyTrip/limits';
import { getDeviceLocation } from '../session/position/deviceLocation';
import { setConfigured } from './configured';
import { AdminRepository, DEFAULT_LANGUAGE_KEYS, isTimeout } from './remoteConfig';
import { openMapInsteadOfSplash, splashAnimationFinished } from './splashEnd';
import { loadUser } from './storedLogin';
import type { Admin } from './types';
import { compareVersion } from './version';

const BACKUP_KEY = 'adminDataBackup';
const BACKUP_MAX_AGE = 90 * 24 * 60 * 60 * 1000;
const RETRY_DELAY = 1000;

const isIos = platformName === 'ios';
const FIRST_LOCATION_DELAY = isIos ? 8000 : 0;
const FIRST_LOCATION_DELAY_CACHED = isIos ? 3000 : 0;
const SECOND_LOCATION_DELAY = 1000;
const SPLASH_END_DELAY = 2000;
/** Nobody waits longer on the splash than this once there is a configuration. */
const SPLASH_LIMIT = 15000;
const SPLASH_LIMIT_CACHED = 2000;

export async function retryAdminCall(dispatch: AppDispatch, attempts = 1, baseDelay = RETRY_DELAY): Promise<Admin> {
  for (let attempt = 1; ; attempt += 1) {
    try {
      const admin = await AdminRepository.getDataFromAdminAndEnums(dispatch);
      if (!admin?.settings) throw new Error('Invalid or empty admin data received');
      return admin;
    } catch (error) {
      if (attempt >= attempts) throw error;
      await wait(baseDelay * 2 ** (attempt - 1));
    }
  }
}

export function shouldForceUpdate(admin?: Admin | null) {
  if (!admin?.settings) return false;
  const { minimaliOSAppVersion, minimalAndroidAppVersion } = admin.settings;
  const required = isIos ? minimaliOSAppVersion : minimalAndroidAppVersion;
  return compareVersion(String(required ?? '0.0.0'), installedVersion);
}

async function saveRoundTripLimits(dispatch: AppDispatch, { createAndEditA2A }: Pick<Admin['settings'], 'createAndEditA2A'>) {
  try {
    dispatch(saveA2AConsts(createAndEditA2A ?? ''));
  } catch (error) {
    console.warn('Round trips keep their usual limits', error);
  }
}

/** Everything that follows a configuration: for whom the app runs, where it is, what was left to send. */
function goOn(dispatch: AppDispatch, firstLocationDelay: number, splashLimit: number) {
  const endSplash = () => dispatch(leaveSplash());
  setConfigured();
  dispatch({ type: GeneralActionTypes.UPDATE_VEHICLES_SEARCH_TIME });
  setTimeout(() => dispatch(getDeviceLocation()), firstLocationDelay);
  dispatch(loadUser()).then(() => setTimeout(endSplash, SPLASH_END_DELAY));
  setTimeout(endSplash, splashLimit);
  getParkings(dispatch);
  setTimeout(() => dispatch(getDeviceLocation()), SECOND_LOCATION_DELAY);
  dispatch(checkStorageBLEEvents());
}

/** No road may leave a customer on the splash; only an open choice of regions is waited for. */
const leaveSplash = (): AppThunk => (dispatch, getState) => {
  if (Actions.currentScene() !== 'Splash') return;
  // A link may have ended the splash before there was a configuration to go on with.
  if (getState().mainReducer.isSplashFinished) openMapInsteadOfSplash();
  else dispatch(splashAnimationFinished());
};

async function backup(admin: Admin) {
  const record = { data: admin, timestamp: Date.now(), version: admin.version ?? '1.0' };
  await storage.setItem(BACKUP_KEY, JSON.stringify(record)).catch(console.warn);
}

async function storedBackup(): Promise<Admin | null> {
  try {
    const { data, timestamp } = JSON.parse((await storage.getItem(BACKUP_KEY)) ?? '{}');
    return data && Date.now() - timestamp < BACKUP_MAX_AGE ? data : null;
  } catch {
    return null;
  }
}

const withDefaults = (admin: Admin) => ({
  styles: admin.styles ?? {},
  settings: admin.settings ?? { carSharingServices: { roundTrip: true, oneWay: true }, addCreditCardFlag: null },
  translations: admin.translations ?? {},
  version: admin.version ?? 0,
  frequentlyAskedQuestions: admin.frequentlyAskedQuestions ?? {},
  operator: admin.operator ?? conf.overRideBundleId,
});

/** Starts with the configuration of an earlier day; only the server's address and the language come from it. */
async function startFromBackup(dispatch: AppDispatch) {
  const admin = await storedBackup();
  if (!admin) {
    dispatch({ type: GeneralActionTypes.ADMIN_DATA_FAIL });
    return;
  }
  const payload = withDefaults(admin);
  dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload });
  await saveRoundTripLimits(dispatch, admin.settings ?? {});
  if (admin.settings && admin.operatorAPIUrl) {
    http.defaults.baseURL = admin.settings.forceOverrideUrl || admin.operatorAPIUrl;
    http.defaults.headers.common['x-Language'] = (admin.settings.languageKeys ?? DEFAULT_LANGUAGE_KEYS).en ?? 'en';
  }
  goOn(dispatch, FIRST_LOCATION_DELAY_CACHED, SPLASH_LIMIT_CACHED);
}

const isLostConnection = (error: unknown) =>
  isTimeout(error) || !!(error as Error | undefined)?.message?.includes('Network Error');

/** Loads the remote configuration and starts everything that needs it. */
export const getDataFromAdmin = (): AppThunk<Promise<void>> => async (dispatch) => {
  delete http.defaults.headers.common['g-region'];
  let admin: Admin;
  try {
    admin = await retryAdminCall(dispatch);
  } catch (error) {
    if (isLostConnection(error)) dispatch({ type: GeneralActionTypes.ADMIN_DATA_FAIL, errorType: 'timeout' });
    else await startFromBackup(dispatch);
    return;
  }
  dispatch({ type: GeneralActionTypes.DISABLE_SPLASH_CONNECTION_ERROR_POPUP });
  await backup(admin);
  await saveRoundTripLimits(dispatch, admin.settings);
  if (shouldForceUpdate(admin)) {
    const { force_popup_title, force_popup_description, force_popup_approve } = admin.translations ?? {};
    const textsObj = { force_popup_title, force_popup_description, force_popup_approve };
    dispatch({ type: GeneralActionTypes.FORCE_UPDATE, textsObj });
    return;
  }
  goOn(dispatch, FIRST_LOCATION_DELAY, SPLASH_LIMIT);
};
