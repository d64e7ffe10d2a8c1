import { isMain } from '../../core/editions';
import { REGION_SELECTION } from '../../navigation/routes';
import { Actions, fetchScreen, reset, untilDrawn } from '../../navigation/service';
import { launchLinkFollowed } from '../../platform/launchLink';
import { sendCustomEvent } from '../../platform/messaging';
import * as storage from '../../platform/storage';
import { wait } from '../../platform/wait';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { isFirsTimeNavigation } from '../trip/activeTrip';
import { openLink } from './links';

/** How long the splash waits for the file of the next screen. */
const FILE_PATIENCE = 3000;

const BEFORE_FIRST = ['Splash', REGION_SELECTION, 'main'];

const isFirstInstall = async () => (await storage.getItem('isFirstInstall').catch(() => null)) === 'true';

/** Leads to the tutorial, a link's screen, the running trip, or the map. */
export const openFirstScreen = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isNewcomer = isMain && (await isFirstInstall());
  await Promise.race([fetchScreen(isNewcomer ? 'introTutorial' : 'main'), wait(FILE_PATIENCE)]);
  launchLinkFollowed();
  if (isNewcomer) {
    reset('introTutorial');
    return;
  }
  // A ride without network, or an invitation, may have opened a page by now.
  if (!BEFORE_FIRST.includes(Actions.currentScene() ?? '')) return;
  const { deepLink } = getState().mainReducer;
  if (deepLink) {
    dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_PATH, path: '' });
    // The map lies behind every page that a link opens, since links may fail and customers go back.
    reset('main');
    await untilDrawn();
    dispatch(openLink(deepLink));
  } else {
    isFirsTimeNavigation(getState());
  }
};

/** Leaves the splash for the first screen. Only the first call in a run does something. */
export const splashAnimationFinished = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().mainReducer.isSplashFinished) return;
  if (getState().db.user && getState().admin.settings?.startSessionAfterSplashBrazeEvent) {
    sendCustomEvent('start_session_after_splash');
  }
  dispatch({ type: GeneralActionTypes.SPLASH_ANIMATION_FINISHED });
  if (getState().admin.isInit && !getState().mainReducer.forceUpdate) await dispatch(openFirstScreen());
};
