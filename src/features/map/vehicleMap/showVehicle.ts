import { eventBus } from '../../../core/eventBus';
import { newestOnly } from '../../../core/newest';
import { Actions } from '../../../navigation/service';
import type { AppThunk, Coordinates } from '../../../store';
import { setScannedVehicleCoords } from './scannedVehicle';
import { markerSelected } from './selectVehicle';

export const HOME = 'main';
/** By this time the map has reached the vehicle and opened the card. */
const UNTIL_LOADED = 3000;

const newWish = newestOnly();

/** Moves the open map to a vehicle and shows its card, unless the customer has gone on or closed the card meanwhile. */
export const showVehicle =
  (place: Coordinates, ...marker: Parameters<typeof markerSelected>): AppThunk =>
  (dispatch) => {
    const isNewest = newWish();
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
