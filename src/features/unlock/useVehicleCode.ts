import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { A2BcalcState } from '../../data';
import { getState, useAppDispatch } from '../../store';
import { getVehicleInfo } from './getVehicleInfo';
import { submitVehicleCode } from './submitVehicleCode';
import { isBoardNumber } from './vehicleCode';

/** The pages that open a vehicle; the others look for one to reserve. */
const UNLOCKS = ['unlockVehicle', 'unlockVehicleNumber'];

/** What this page does with a code. Resolves with whether it led anywhere. */
export function useVehicleCode(isScanned: boolean) {
  const dispatch = useAppDispatch();
  const isUnlocking = UNLOCKS.includes(useRoute().name);
  const submit = useCallback(
    (text: string) => {
      const trip = A2BcalcState.filterState(getState().tavroStateManager.tavroState);
      return isUnlocking && trip
        ? dispatch(submitVehicleCode(text, trip, isScanned, isBoardNumber(text)))
        : dispatch(getVehicleInfo(text, isScanned, isBoardNumber(text)));
    },
    [dispatch, isScanned, isUnlocking],
  );
  return { submit, isUnlocking };
}
