import { eventBus } from '../../../core/eventBus';
import { Actions } from '../../../navigation/service';
import type { AppThunk, Coordinates } from '../../../store';
import { setScannedVehicleCoords } from './scannedVehicle';
import { markerSelected, newTap } from './selectVehicle';

export const HOME = 'main';
/** By this time the map has reached the vehicle and opened the card. */
const UNTIL_LOADED = 3000;

/**
 * Brings the open map to a vehicle, and then shows its card, unless the customer has closed the card, tapped another
 * vehicle or left the map meanwhile.
 */
export const showVehicle =
  (place: Coordinates, ...marker: Parameters<typeof markerSelected>): AppThunk =>
  (dispatch) => {
    const isNewest = newTap();
    let isClosed = false;
    const stopListening = eventBus.on('a2bSliderChange', (index) => {
      isClosed = Number(index) < 0;
    });
    dispatch(setScannedVehicleCoords(place));
    setTimeout(() => {
      stopListening();
      if (isClosed || !isNewest() || Actions.currentScene() !== HOME) return;
      dispatch(markerSelected(...marker));
    }, UNTIL_LOADED);
  };
