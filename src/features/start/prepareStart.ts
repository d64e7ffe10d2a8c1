import { AppConfig } from '../../core/appConfig';
import { eventBus } from '../../core/eventBus';
import { noInternet, setMessageLanguage } from '../../core/noInternet';
import { deviceStorage, isBleRideStored, NetworkManager, startTavroStateIterator } from '../../data';
import { platformName } from '../../platform/device';
import { takeLaunchLink } from '../../platform/launchLink';
import { onLink } from '../../platform/links';
import { request } from '../../platform/permissions';
import { isConnected, onChange } from '../../platform/reachability';
import type { AppDispatch, AppThunk } from '../../store';
import { requestNotificationPermission } from '../permissions/notificationPermission';
import { userChangeLocation } from '../position/deviceLocation';
import { setRegStateCounter } from '../registration/reviewPoll';
import { pathOf } from './linkParts';
import { setDeepLinkPath } from './links';
import { setSelctedLanguage } from './regions';
import { getDataFromAdmin } from './startup';

const LOCATION_PERMISSION =
  platformName === 'ios' ? 'ios.permission.LOCATION_WHEN_IN_USE' : 'android.permission.ACCESS_FINE_LOCATION';

/** Whether the phone holds a ride by Bluetooth, which goes on without network. */
async function hasRideOnPhone() {
  if (!(await deviceStorage.get('User1'))) await deviceStorage.remove('carBLEObject', 'reservationId');
  return isBleRideStored();
}

const untilConnected = () =>
  new Promise<void>((done) => {
    const stop = onChange((connected) => {
      if (!connected) return;
      setTimeout(() => stop());
      done();
    });
  });

function saveLink(dispatch: AppDispatch, link: string | null) {
  if (link) dispatch(setDeepLinkPath(pathOf(link)));
}

async function watchRegistration(dispatch: AppDispatch) {
  const isWaiting = !!(await deviceStorage.find('RegistrationStateObj'));
  dispatch(setRegStateCounter(0, isWaiting, 'main'));
}

/** These listeners stay after the splash, since they serve later logins and changes of position too. */
function listenForTheWholeRun(dispatch: AppDispatch) {
  eventBus.on('tavro_state_init_intervals', () => {
    dispatch(startTavroStateIterator(AppConfig.tavroState.interval));
  });
  eventBus.on('user_location_change', ({ latitude, longitude }) => {
    dispatch(userChangeLocation(latitude, longitude));
  });
}

const ignored = (what: string) => (error: unknown) => console.warn(`The start goes on without ${what}`, error);

/** Prepares what the remote configuration needs: network, permissions, the link that opened the app, and listeners. */
export const prepareStart = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // At once: the mark of a followed link is for this start alone, and the app may be closed while it waits below.
  takeLaunchLink().then((link) => saveLink(dispatch, link), ignored('the launch link'));
  // Sets the language first, so that errors before the configuration are shown in it.
  await dispatch(setSelctedLanguage()).catch(ignored('the language'));
  setMessageLanguage(getState().mainReducer.selectedLanguage);
  const connected = await isConnected().catch(() => true);
  const canGoOffline = await hasRideOnPhone().catch(() => false);
  if (!connected && !canGoOffline) {
    const { startTitle: title, startMessage: message } = noInternet();
    NetworkManager.showNoInternetAlert({ title, message });
    // A customer who closes the alert instead of reloading still has to leave the splash.
    await untilConnected();
  }
  await request(LOCATION_PERMISSION).catch(ignored('the location permission'));
  if (platformName === 'ios') onLink((link) => saveLink(dispatch, link));
  await watchRegistration(dispatch).catch(ignored('the state of the registration'));
  dispatch(requestNotificationPermission());
  listenForTheWholeRun(dispatch);
  dispatch(getDataFromAdmin());
};
