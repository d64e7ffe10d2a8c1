import { conf, MAIN_EDITION } from '../../core/editions';
import { Actions, reset } from '../../navigation/service';
import { sendCustomEvent } from '../../platform/messaging';
import * as storage from '../../platform/storage';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { isFirsTimeNavigation } from '../session/activeTrip';

/** How long a link may take to open its screen before the map opens instead. */
const LINK_PATIENCE = 3000;

export function openMapInsteadOfSplash() {
  if (Actions.currentScene() === 'Splash') reset('main');
}

const isFirstInstall = async () => (await storage.getItem('isFirstInstall').catch(() => null)) === 'true';

/** Leaves the splash for the first screen, once per run, whoever asks first. */
export const splashAnimationFinished = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { isSplashFinished, deepLink } = getState().mainReducer;
  if (isSplashFinished) return;
  const { user } = getState().db;
  if (user && getState().admin.settings?.startSessionAfterSplashBrazeEvent) {
    sendCustomEvent('start_session_after_splash');
  }
  dispatch({ type: GeneralActionTypes.SPLASH_ANIMATION_FINISHED });
  if (!getState().admin.isInit || getState().mainReducer.forceUpdate) return;

  if (conf.overRideBundleId === MAIN_EDITION && (await isFirstInstall())) {
    reset('introTutorial');
    return;
  }
  if (Actions.currentScene() === 'OfflineScreen') return;
  if (deepLink) {
    // Links lead to features that themselves end the splash.
    await import('./links')
      .then(({ handleDeepLinkNavigation }) => dispatch(handleDeepLinkNavigation(deepLink, user)))
      .catch(console.warn);
    setTimeout(openMapInsteadOfSplash, LINK_PATIENCE);
  } else {
    isFirsTimeNavigation(getState());
    // A round trip that is still to come has no screen of its own.
    openMapInsteadOfSplash();
  }
};
