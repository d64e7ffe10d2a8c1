import {
  distanceBetweenCoordinates,
  distanceBetweenCoordinatesArr,
  getRegionContainsCoordinates,
} from '../../core/geo';
import { logBleEvents } from '../bluetooth/bleApi';
import { navigateByState } from '../trip/activeTrip';

/** The older names of functions that the app calls by their own. */

export const GeoUtils = { distanceBetweenCoordinates, distanceBetweenCoordinatesArr, getRegionContainsCoordinates };
export const BLEApi = { logBleEvents };
export const v2MainUtils = { navigateByState };
