import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { deviceStorage } from '../../../data';
import { Actions } from '../../../navigation/service';
import { onLink } from '../../../platform/links';
import { useAppDispatch, type AppThunk } from '../../../store';
import { LocationManager } from '../../position/locationManager';
import { setRegStateCounter } from '../../registration/reviewPoll';
import { pathOf } from '../linkParts';
import { handleDeepLinkNavigation } from '../linksWhileRunning';
import { checkForChangeInNotification, updateAppState } from './phoneActions';

const REVIEW_SCREEN = 'automaticReviewLong';
const KNOWN: AppStateStatus[] = ['active', 'background', 'inactive'];

/** Whether a registration waits for its review. */
const getRegistrationStateObj = () =>
  deviceStorage.find('RegistrationStateObj').then(Boolean, (error: unknown) => {
    console.warn('Whether a registration waits for review is not known', error);
    return false;
  });

/** Called when the customer comes back to the app, perhaps from the phone's settings. */
const resume = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The next search, and the way to a vehicle, would begin where the phone was hours ago.
  LocationManager.getCurrentPosition().catch(console.warn);
  if (getState().db.user) dispatch(checkForChangeInNotification());
  if (await getRegistrationStateObj()) {
    dispatch(setRegStateCounter(0, true, Actions.currentScene() === REVIEW_SCREEN ? REVIEW_SCREEN : 'main'));
  }
};

const openLink =
  (link: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(handleDeepLinkNavigation(pathOf(link), getState().db.user));
  };

/**
 * Follows the app into the background and back. It follows links only once the app has been in the background: before
 * that the login does.
 */
export function useAppStateRoad() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let endLinks: (() => void) | undefined;
    const change = async (next: AppStateStatus) => {
      if (!KNOWN.includes(next)) return;
      if (next === 'background') endLinks ??= onLink((link) => dispatch(openLink(link)));
      if (next === 'active') await dispatch(resume());
      dispatch(updateAppState(next));
    };
    const subscription = AppState.addEventListener('change', change);
    return () => {
      subscription.remove();
      endLinks?.();
    };
  }, [dispatch]);
}
