import { eventBus } from '../../../core/eventBus';
import { newestOnly } from '../../../core/newest';
import { Actions } from '../../../navigation/service';
import type { AppThunk, Coordinates } from '../../../store';
import { setScannedVehicleCoords } from './scannedVehicle';
import { markerSelected } from './selectVehicle';

export const HOME = 'main';
/** The map has reached the vehicle by then. */
const UNTIL_CARD = 3000;

const newWish = newestOnly();

/** Brings the open map to a vehicle, and then shows its card. Who has gone on meanwhile isn't called back. */
export const showVehicle =
  (place: Coordinates | null | undefined, ...marker: Parameters<typeof markerSelected>): AppThunk =>
  (dispatch) => {
    const isNewest = newWish();
    if (place) dispatch(setScannedVehicleCoords(place));
    setTimeout(() => {
      if (!isNewest() || Actions.currentScene() !== HOME) return;
      eventBus.emit('hideBottomNavigationListener', true);
      dispatch(markerSelected(...marker));
    }, UNTIL_CARD);
  };
