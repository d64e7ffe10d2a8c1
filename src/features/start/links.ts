import { UserRepository } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { isForCustomers, isOpenToLinks } from '../../navigation/tree/openToLinks';
import { buildSettings } from '../../platform/buildSettings';
import { platformName } from '../../platform/device';
import { openUrl } from '../../platform/openers';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { getVehicleInfo } from '../unlock/getVehicleInfo';
import { pathOf, vehicleIn } from './linkParts';
import { offerAgain } from './offerAgain';

const REOPEN_DELAY = 1000;

/** The page of a card provider ends on these links. The app asks the server how the payment went. */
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

/** Opens a link of the attribution service again by the app's own scheme, but only once. */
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

/** Opens a page. Guests have to sign in first where the page needs a customer. */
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
    // Only the path names the open page: "main" is also a part of many names and words in the query.
    const isOpen = !!scene && (link.split(/[?#]/)[0].split('/').includes(scene) || scene === deepLinkScreen);
    if (isOpen || !isOpenToLinks(route)) return;
    dispatch({ type: GeneralActionTypes.SET_SCREEN_BEFORE_DEEPLINK, screenBeforeDeepLink: scene });
    openPage(route).catch(console.warn);
  };

/** Shows a vehicle on the map, unless the customer has gone to another page meanwhile. */
const openVehicle =
  (code: string): AppThunk =>
  (dispatch) => {
    const scene = Actions.currentScene();
    const isWanted = () => Actions.currentScene() === scene;
    const lost = () => offerAgain(() => dispatch(openVehicle(code)));
    dispatch(getVehicleInfo(code, { refusals: { lost }, isWanted }));
  };

/** Opens what a link leads to, but for login links. `link` comes without its scheme. */
export const openLink =
  (link: string): AppThunk =>
  (dispatch, getState) => {
    // A bank's app leads back by the scheme alone.
    if (!link) return;
    const vehicle = vehicleIn(link);
    const { deepLinkParams } = getState().mainReducer;
    /** Whether the attribution service has told already which page its link opens. */
    const isTold = !!deepLinkParams?.link && pathOf(deepLinkParams.link) === link;
    if (isServiceLink(link) && !isTold) {
      reopen(link);
    } else if (vehicle) {
      dispatch(openVehicle(vehicle));
    } else if (!PAYMENT_RETURNS.some((part) => link.includes(part))) {
      dispatch(openLinkedScreen(link));
    }
  };
