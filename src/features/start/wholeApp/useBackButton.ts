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

/** Answers the phone's back button wherever a screen doesn't do so itself: such a screen is not left by it. */
export function useBackButton() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onBack(() => {
        const scene = Actions.currentScene() ?? '';
        if (scene === HOME) dispatch(toggleExitPopup());
        else if (DRIVING.includes(scene)) Actions.main();
        return true;
      }),
    [dispatch],
  );
}
