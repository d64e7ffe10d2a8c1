import { RegionId } from '../../core/operatorNumbers';
import { http, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { isOpenToLinks } from '../../navigation/tree/openToLinks';
import { getAdvertisingId } from '../../platform/advertisingId';
import * as kit from '../../platform/attribution';
import { bundleId, platformName } from '../../platform/device';
import { wait } from '../../platform/wait';
import { GeneralActionTypes, type AppDispatch } from '../../store';
import { configured } from './configured';
import { pathOf } from './linkParts';
import { openPage } from './links';
import { selectYourRegion } from './regions';
import { loadUser } from './storedLogin';

const TRACKING_ANSWER_SECONDS = 10;
const UNTIL_MAP = 8000;

/** The parameters that a link of the attribution service carries. */
export interface LinkData {
  r?: string;
  t?: string;
  link?: string;
  screen_name?: string;
  is_need_to_log_in?: unknown;
  registrationType?: string;
  region?: string;
  host?: string;
  package_id?: string;
}

const open = (route: string) => isOpenToLinks(route) && Actions.navigateTo(route);

/** Follows a link that is meant for guests only. Returns whether it was one. */
function followedByGuest(data: LinkData, dispatch: AppDispatch) {
  if (data.r && data.t) {
    dispatch(loadUser(data.link));
  } else if (data.registrationType && data.region) {
    dispatch(selectYourRegion(data.region === 'ostrel' ? RegionId.ostrel : RegionId.quenza));
    open(data.registrationType);
  } else if (data.is_need_to_log_in !== undefined) {
    if (data.host) open(data.host);
    else if (Actions.currentScene() !== 'newLogin') Actions.newLogin();
  } else {
    return false;
  }
  return true;
}

export async function followAttributionLink(data: LinkData, dispatch: AppDispatch) {
  const isLoggedIn = !!(await UserRepository.getAll().catch(() => null));
  if (!isLoggedIn && followedByGuest(data, dispatch)) return;
  if (isLoggedIn && data.registrationType === 'upgradeFlow') {
    Actions.navigateTo('upgradeFlow');
    return;
  }
  const showPackage = () => dispatch({ type: 'DEEP_LINK_PACKAGE_ID', payload: Number(data.package_id) });
  const screen = data.screen_name;
  if (!screen) {
    if (data.host === 'brazePackage') showPackage();
    return;
  }
  if (!data.link || !isOpenToLinks(screen)) return;
  dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_SCREEN, deepLinkScreen: screen, params: data });
  dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_PATH, path: pathOf(data.link) });
  const scene = Actions.currentScene();
  if (scene === screen) return;
  if (screen === 'brazePackage') showPackage();
  if (screen === 'planMyTripSearch') Actions.planMyTrip();
  // The splash opens the map when it knows where the customer is, and then this page.
  else if (scene !== 'Splash') await openPage(screen);
}

function sendHeader(name: string, id: Promise<string | null | undefined>) {
  id.then((value) => {
    if (value) http.defaults.headers.common[name] = value;
  }).catch((error) => console.warn(`No ${name}`, error));
}

export function getAppsFlyerUID() {
  // The iPhone asks the customer for this, and may do so only after the question about the position.
  if (platformName === 'ios') sendHeader('x-device-idfa', configured.then(getAdvertisingId));
  // Android stops until this service has answered, which may take long. So it is asked when the first map is there.
  else sendHeader('x-device-gaid', configured.then(() => wait(UNTIL_MAP)).then(getAdvertisingId));
  sendHeader('x-Appsflyer', kit.getInstallationId());
}

export async function appsFlyerInit(_isLoggedIn: boolean, dispatch: AppDispatch) {
  const settings = kit.settingsFor(bundleId);
  if (!settings) return;
  kit.onInstallConversion(() => {});
  // The kit may tell of a link before the start has a configuration, which all screens need.
  kit.onAppOpen((data) => configured.then(() => followAttributionLink(data, dispatch)).catch(console.warn));
  if (settings.appId) {
    await kit
      .start({
        ...settings,
        isDebug: false,
        onInstallConversionData: true,
        timeToWaitForATTUserAuthorization: TRACKING_ANSWER_SECONDS,
      })
      .catch((error) => console.warn('Attribution did not start', error));
  }
  getAppsFlyerUID();
}

/** Starts the attribution kit; called once, when the app is first drawn. */
export async function checkIsUserLoggedIn(dispatch: AppDispatch) {
  const users = await UserRepository.getAll().catch(() => null);
  await appsFlyerInit(!!users, dispatch).catch(console.warn);
}
