import { eventBus } from '../../core/eventBus';
import { CarRepository, PROJECT_TYPE_A2B } from '../../data';
import { Actions, reset } from '../../navigation/service';
import type { AppThunk } from '../../store';
import { markerSelected } from '../map/vehicleMap/selectVehicle';
import { setScannedVehicleCoords } from '../unlock/scannedVehicle';
import { closePopup } from './popupFlags';

const HOME = 'main';
/** The map has reached the car by then. */
const UNTIL_CARD = 3000;

/** Shows the found car on the map, and its card. */
export const goToFoundedCar =
  (carId: number | null, region: number | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(closePopup());
    if (Actions.currentScene() !== HOME) reset(HOME);
    try {
      const [car] = await CarRepository.getCarsV2(carId!, PROJECT_TYPE_A2B, region);
      if (!car?.location) return;
      dispatch(setScannedVehicleCoords(car.location));
      const { id, modalityTypeId, vType, vTypeGroup, licencePlate } = car;
      const { latitude, longitude } = car.location;
      const marker = { id, latitude, longitude, modalityTypeId, vType, vTypeGroup, licencePlate };
      setTimeout(() => {
        // Who has gone on meanwhile isn't called back.
        if (Actions.currentScene() !== HOME) return;
        eventBus.emit('hideBottomNavigationListener', true);
        dispatch(markerSelected(marker, PROJECT_TYPE_A2B, region));
      }, UNTIL_CARD);
    } catch (error) {
      console.warn('goToFoundedCar', error);
    }
  };
