import { BleObjectActionTypes } from '../../actionTypes';
import type { BleObject } from '../../records';
import { payload, slice } from '../../slice';

/** Isn't part of the store: the Bluetooth object lies in the phone's own memory. */
export const bleObjectReducer = slice(
  { bleObject: null as BleObject | null },
  { [BleObjectActionTypes.SET_BLE_OBJECT]: { bleObject: payload } },
);
