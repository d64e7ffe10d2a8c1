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

/** What the phone's back button does wherever a screen doesn't answer it: the map asks whether to leave the app. */
export function useBackButton() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onBack(() => {
        const scene = Actions.currentScene() ?? '';
        if (scene === HOME) dispatch(toggleExitPopup());
        else if (DRIVING.includes(scene)) Actions.main();
        // The navigator hears it next, and goes back.
        else return false;
        return true;
      }),
    [dispatch],
  );
}
