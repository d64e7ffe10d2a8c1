import { BleObjectActionTypes } from '../../actionTypes';
import type { BleObject } from '../../records';
import { payload, slice } from '../../slice';

/** Stands under no store key: the Bluetooth object lives in the phone's own memory. */
export const bleObjectReducer = slice(
  { bleObject: null as BleObject | null },
  { [BleObjectActionTypes.SET_BLE_OBJECT]: { bleObject: payload } },
);
