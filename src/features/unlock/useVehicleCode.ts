import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { A2BcalcState } from '../../data';
import { getState, useAppDispatch } from '../../store';
import { getVehicleInfo } from './getVehicleInfo';
import { codeRefusals } from './scanFlags';
import { submitVehicleCode } from './submitVehicleCode';
import { isBoardNumber } from './vehicleCode';

/** The pages that open a vehicle; the others look for one to reserve. */
const UNLOCKS = ['unlockVehicle', 'unlockVehicleNumber'];

/** What this page does with a code. Resolves with whether it led anywhere. */
export function useVehicleCode(isScanned: boolean) {
  const dispatch = useAppDispatch();
  const { isFocused } = useNavigation();
  const isUnlocking = UNLOCKS.includes(useRoute().name);
  const submit = useCallback(
    (text: string) => {
      const trip = A2BcalcState.filterState(getState().tavroStateManager.tavroState);
      const refusals = codeRefusals[isScanned ? (isUnlocking ? 'unlocking' : 'reserving') : 'typed'];
      const asker = { isBoardCode: isBoardNumber(text), refusals, isWanted: isFocused };
      return dispatch(isUnlocking && trip ? submitVehicleCode(text, trip, asker) : getVehicleInfo(text, asker));
    },
    [dispatch, isFocused, isScanned, isUnlocking],
  );
  return { submit, isUnlocking };
}
