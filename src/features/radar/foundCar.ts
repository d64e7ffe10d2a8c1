import { CarRepository, PROJECT_TYPE_A2B } from '../../data';
import { Actions, reset } from '../../navigation/service';
import type { AppThunk } from '../../store';
import { HOME, showVehicle } from '../map/vehicleMap/showVehicle';
import { closePopup } from './popupFlags';

/** Shows the found car on the map and opens its card. */
export const goToFoundedCar =
  (carId: number | null, region: number | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(closePopup());
    if (Actions.currentScene() !== HOME) reset(HOME);
    try {
      const [car] = await CarRepository.getCarsV2(carId!, PROJECT_TYPE_A2B, region);
      if (!car?.location) return;
      const { id, modalityTypeId, vType, vTypeGroup, licencePlate } = car;
      const { latitude, longitude } = car.location;
      const marker = { id, latitude, longitude, modalityTypeId, vType, vTypeGroup, licencePlate };
      dispatch(showVehicle(car.location, marker, PROJECT_TYPE_A2B, region));
    } catch (error) {
      console.warn('goToFoundedCar', error);
    }
  };
