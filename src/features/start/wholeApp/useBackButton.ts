import { useEffect } from 'react';

import { Actions } from '../../../navigation/service';
import { backActions } from '../../../navigation/tree/backActions';
import { onBack } from '../../../platform/backHandler';
import { useAppDispatch } from '../../../store';
import { toggleExitPopup } from './toggleExitPopup';

const HOME = 'main';
/** On the way to a vehicle, and on a ride. What lies below belongs to an earlier part of the trip. */
const TO_MAP = [
  'iamHereA2A',
  'iamHereMoped',
  'iamHereBicycle',
  'iamHereScooter',
  'iamHereEbike',
  'drivingA2A',
  'drivingA2B',
  'drivingMoped',
  'drivingBicycleV2',
  'drivingScooter',
  'drivingEbike',
  'drivingWind',
  'stopOver',
];

/** Handles the phone's back button where a screen doesn't. On the map it asks whether to leave the app. */
export function useBackButton() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onBack(() => {
        const scene = Actions.currentScene() ?? '';
        if (scene === HOME) dispatch(toggleExitPopup());
        else if (TO_MAP.includes(scene)) Actions.main();
        // The page for the number is closed by now, and the navigator would open the map.
        else if (scene === 'verifyCodeLogin') backActions.phoneLogin();
        // The navigator gets the press next, and goes back.
        else return false;
        return true;
      }),
    [dispatch],
  );
}
