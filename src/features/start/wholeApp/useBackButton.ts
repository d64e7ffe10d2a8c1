import { useEffect } from 'react';

import { Actions } from '../../../navigation/service';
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

/** Handles the phone's back button where a screen doesn't. On the map it asks whether to leave the app. */
export function useBackButton() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onBack(() => {
        const scene = Actions.currentScene() ?? '';
        if (scene === HOME) dispatch(toggleExitPopup());
        else if (DRIVING.includes(scene)) Actions.main();
        // The navigator gets the press next, and goes back.
        else return false;
        return true;
      }),
    [dispatch],
  );
}
