import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { Actions, navigationRef } from '../../../navigation/service';
import { onBack } from '../../../platform/backHandler';
import { useAppDispatch } from '../../../store';
import { toggleExitPopup } from './toggleExitPopup';

const HOME = 'main';
const DRIVING = [
  'drivingA2A',
  'drivingA2B',
  'drivingMoped',
  'drivingBicycleV2',
  'drivingScooter',
  'drivingEbike',
  'drivingWind',
];
/** It leads back here, step by step through a registration: some steps have no other way. */
const LEADS_BACK = ['longReg', 'shortRegistration', 'secondaryDriverReg', 'subToSharingUpgradeFlow', 'mapViewSearch'];

/** The names of all navigators that are in front, and of the screen in them. */
function inFront(state?: NavigationState | PartialState<NavigationState>): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...inFront(route.state)] : [];
}

const leadsBack = () =>
  navigationRef.isReady() && inFront(navigationRef.getRootState()).some((name) => LEADS_BACK.includes(name));

/** Answers the phone's back button wherever a screen doesn't do so itself: most of them are not left by it. */
export function useBackButton() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onBack(() => {
        // The navigator hears it next.
        if (leadsBack()) return false;
        const scene = Actions.currentScene() ?? '';
        if (scene === HOME) dispatch(toggleExitPopup());
        else if (DRIVING.includes(scene)) Actions.main();
        return true;
      }),
    [dispatch],
  );
}
