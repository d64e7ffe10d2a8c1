import {
  distanceBetweenCoordinates,
  distanceBetweenCoordinatesArr,
  getRegionContainsCoordinates,
} from '../../core/geo';
import { logBleEvents } from '../bluetooth/bleApi';
import { navigateByState } from '../trip/activeTrip';

// Older names of functions that the app calls by newer ones.

export const GeoUtils = { distanceBetweenCoordinates, distanceBetweenCoordinatesArr, getRegionContainsCoordinates };
export const BLEApi = { logBleEvents };
export const v2MainUtils = { navigateByState };
