import { UserRepository } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { isForCustomers, isOpenToLinks } from '../../navigation/tree/openToLinks';
import { buildSettings } from '../../platform/buildSettings';
import { platformName } from '../../platform/device';
import { openUrl } from '../../platform/openers';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { getVehicleInfo } from '../unlock/getVehicleInfo';
import { vehicleIn } from './linkParts';
import { offerAgain } from './offerAgain';

const REOPEN_DELAY = 1000;

/** A card provider's page comes back on these; the payment learns its outcome by asking the server. */
const PAYMENT_RETURNS = [
  '3ds_trxid',
  'tabBar/addCreditCard',
  'longReg/paymentMethodLong/',
  'shortRegistration/paymentMethodShort/',
  'shortRegistrationWithDL/paymentMethodShortDL/',
];

export const isServiceLink = (link: string) =>
  link.includes('onelink') ||
  (!!buildSettings.shortLinkHost && link.includes(buildSettings.shortLinkHost)) ||
  link.startsWith('https://');

let reopened: string | undefined;

/** A link of the attribution service has to come back through the app's own scheme, but only once. */
function reopen(link: string) {
  const own = `${buildSettings.scheme}://${link}`;
  reset('main');
  if (platformName !== 'ios' || reopened === link) return;
  reopened = link;
  setTimeout(() => openUrl(own).catch(console.warn), REOPEN_DELAY);
}

export const setDeepLinkPath =
  (path: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_PATH, path });
  };

/** Some pages need a customer: guests sign in first. */
export async function openPage(route: string) {
  const isGuest = isForCustomers(route) && !(await UserRepository.getAll().catch(() => null));
  if (!isGuest) Actions.navigateTo(route);
  else if (Actions.currentScene() !== 'newLogin') Actions.newLogin();
}

const openLinkedScreen =
  (link: string): AppThunk =>
  (dispatch, getState) => {
    const { deepLinkScreen } = getState().mainReducer;
    const scene = Actions.currentScene() ?? '';
    const [route] = (deepLinkScreen || link).split(/[/?#]/);
    if ((scene && link.includes(scene)) || scene === deepLinkScreen || !isOpenToLinks(route)) return;
    dispatch({ type: GeneralActionTypes.SET_SCREEN_BEFORE_DEEPLINK, screenBeforeDeepLink: scene });
    openPage(route).catch(console.warn);
  };

/** Whoever has gone on to another page meanwhile isn't called back to the map. */
const openVehicle =
  (code: string): AppThunk =>
  (dispatch) => {
    const scene = Actions.currentScene();
    const isWanted = () => Actions.currentScene() === scene;
    const lost = () => offerAgain(() => dispatch(openVehicle(code)));
    dispatch(getVehicleInfo(code, { refusals: { lost }, isWanted }));
  };

/** Goes where a link leads, save to a login; `link` comes without its scheme. */
export const openLink =
  (link: string): AppThunk =>
  (dispatch) => {
    // A bank's app comes back by the bare scheme.
    if (!link) return;
    const vehicle = vehicleIn(link);
    if (isServiceLink(link)) {
      reopen(link);
    } else if (vehicle) {
      dispatch(openVehicle(vehicle));
    } else if (!PAYMENT_RETURNS.some((part) => link.includes(part))) {
      dispatch(openLinkedScreen(link));
    }
  };
