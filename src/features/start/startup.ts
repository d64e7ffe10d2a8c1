import { showCustomMessage } from '../../core/messages';
import { newestOnly } from '../../core/newest';
import { NoAnswerError } from '../../core/noAnswer';
import { messageOf } from '../../core/utils';
import { http } from '../../data';
import { Actions, fetchScreen } from '../../navigation/service';
import { platformName, version as installedVersion } from '../../platform/device';
import { wait } from '../../platform/wait';
import { GeneralActionTypes, type AppDispatch, type AppThunk } from '../../store';
import { checkStorageBLEEvents } from '../bluetooth/queuedEvents';
import { getParkings } from '../map/parkings/fetchParkings';
import { saveA2AConsts } from '../planMyTrip/limits';
import { getDeviceLocation } from '../position/deviceLocation';
import { AdminDBController } from './adminDb';
import { setConfigured } from './configured';
import { AdminRepository, isTimeout } from './remoteConfig';
import { openFirstScreen, splashAnimationFinished } from './splashEnd';
import { loadUser } from './storedLogin';
import type { Admin } from './types';
import { compareVersion } from './version';

const RETRY_DELAY = 1000;

const isIos = platformName === 'ios';
const FIRST_LOCATION_DELAY = isIos ? 8000 : 0;
const SECOND_LOCATION_DELAY = 1000;
const SPLASH_END_DELAY = 2000;
/** The splash never stays longer than this when there is a configuration. */
const SPLASH_LIMIT = 15_000;
/** The login gets at least this time, however long the configuration took. */
const LEAST_FOR_LOGIN = 5000;
/** After this time the customer is told that the line is poor. */
const TOLD_AFTER = 8000;
const NEXT_TRY = 5000;
/** The file of the map is loaded while the phone waits for the configuration service. */
const FILE_AFTER = 100;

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

const isLostConnection = (error: unknown) => isTimeout(error) || !!messageOf(error)?.includes('Network Error');

async function saveRoundTripLimits(
  dispatch: AppDispatch,
  { createAndEditA2A }: Pick<Admin['settings'], 'createAndEditA2A'>,
) {
  try {
    dispatch(saveA2AConsts(createAndEditA2A ?? ''));
  } catch (error) {
    console.warn('Round trips keep their usual limits', error);
  }
}

const isOnSplash = () => Actions.currentScene() === 'Splash';

function tellPoorLine() {
  if (isOnSplash()) showCustomMessage(new NoAnswerError());
}

/** Does all that follows a configuration: finds the customer or the region, and sends what was left from before. */
function goOn(dispatch: AppDispatch, patience: number) {
  setConfigured();
  dispatch({ type: GeneralActionTypes.UPDATE_VEHICLES_SEARCH_TIME });
  setTimeout(() => dispatch(getDeviceLocation()), FIRST_LOCATION_DELAY);
  dispatch(loadUser()).then(() => setTimeout(() => dispatch(leaveSplash()), SPLASH_END_DELAY));
  setTimeout(tellPoorLine, TOLD_AFTER);
  setTimeout(() => dispatch(leaveSplash()), patience);
  getParkings(dispatch);
  setTimeout(() => dispatch(getDeviceLocation()), SECOND_LOCATION_DELAY);
  dispatch(checkStorageBLEEvents());
}

/** Leaves the splash in any case, unless the customer is choosing a region. */
const leaveSplash = (): AppThunk => (dispatch, getState) => {
  if (!isOnSplash()) return;
  // Android may have made a new window in the middle of a ride, while the script lived on.
  if (getState().mainReducer.isSplashFinished) dispatch(openFirstScreen());
  else dispatch(splashAnimationFinished());
};

const newStart = newestOnly();
let nextTry: ReturnType<typeof setTimeout>;

/**
 * Loads the remote configuration and starts everything that needs it. Without one the customer is told why, and the app
 * tries again until it has one.
 */
export const getDataFromAdmin = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isNewest = newStart();
  const start = Date.now();
  const fail = (errorType?: string) => {
    if (isNewest()) dispatch({ type: GeneralActionTypes.ADMIN_DATA_FAIL, errorType });
  };
  clearTimeout(nextTry);
  const telling = setTimeout(fail, TOLD_AFTER, 'timeout');
  setTimeout(fetchScreen, FILE_AFTER, 'main');
  delete http.defaults.headers.common['g-region'];
  let admin: Admin;
  try {
    admin = await retryAdminCall(dispatch);
  } catch (error) {
    fail(isLostConnection(error) ? 'timeout' : undefined);
    if (isNewest()) nextTry = setTimeout(() => dispatch(getDataFromAdmin()), NEXT_TRY);
    return;
  } finally {
    clearTimeout(telling);
  }
  // The customer has pressed "Try again" in the meantime.
  if (!isNewest()) return;
  dispatch({ type: GeneralActionTypes.DISABLE_SPLASH_CONNECTION_ERROR_POPUP });
  await AdminDBController.backUp(admin).catch(console.warn);
  await saveRoundTripLimits(dispatch, admin.settings);
  if (shouldForceUpdate(admin)) {
    const { force_popup_title, force_popup_description, force_popup_approve } = admin.translations ?? {};
    const textsObj = { force_popup_title, force_popup_description, force_popup_approve };
    dispatch({ type: GeneralActionTypes.FORCE_UPDATE, textsObj });
    return;
  }
  goOn(dispatch, Math.max(SPLASH_LIMIT - (Date.now() - start), LEAST_FOR_LOGIN));
};
