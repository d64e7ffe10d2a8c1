import { eventBus } from '../../../core/eventBus';
import { Actions } from '../../../navigation/service';
import { MapActionTypes, type AppThunk, type Coordinates } from '../../../store';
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
    // The card of another vehicle stays open but empties itself, so that it no longer offers that one. A map that is still
    // opening would come to this too late, and empty the found one's.
    dispatch({ type: MapActionTypes.NULLIFY_CARD_CARS });
    dispatch(setScannedVehicleCoords(place));
    setTimeout(() => {
      stopListening();
      if (isClosed || !isNewest() || Actions.currentScene() !== HOME) return;
      dispatch(markerSelected(...marker));
    }, UNTIL_LOADED);
  };
