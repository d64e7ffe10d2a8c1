import { getRegionContainsCoordinates } from '../../core/geo';
import { showCustomMessage } from '../../core/messages';
import { VehicleType } from '../../core/operatorNumbers';
import { VehiclesRepository } from '../../data';
import type { BottomSheetRef } from '../../navigation/appContext';
import { Actions } from '../../navigation/service';
import {
  DURATION_TYPE,
  MapActionTypes as Map,
  type AppThunk,
  type Coordinates,
  type VehicleDetails,
} from '../../store';
import { checkCreate } from '../map/reserving/checkCreate';
import { createDepartureTimeAndReturnValue } from './returnTime';

/** Who searches, as the server counts it. */
const ONE_CAR = 1;
const LIST = 2;

const CLOSE_BY = { latitudeDelta: 0.007, longitudeDelta: 0.00323 };

interface Search {
  startDate: Date;
  endDate: Date;
  categoryID?: number;
}

/** Finds the free cars around a point, nearest first, in the form of the results screen. */
async function searchAround(search: Search, point: Coordinates) {
  const { latitude, longitude } = point;
  const found = await VehiclesRepository.searchA2A({ ...search, searchSource: LIST, latitude, longitude });
  const { id: searchId, parkings = [], originalStart, originalEnd } = found;
  const [nearest] = parkings;
  return {
    searchId,
    originalStart,
    originalEnd,
    resultSearchA2aForMap: parkings,
    resultSearchA2aForList: parkings.flatMap(({ cars = [] }) => cars).sort((a, b) => a.distance - b.distance),
    region: nearest
      ? getRegionContainsCoordinates(nearest.latitude, nearest.longitude, latitude, longitude)
      : { latitude, longitude, ...CLOSE_BY },
  };
}

/** Asks whether the car on the card is free at the planned times; if not, lists those around it that are. */
export const searchA2aFromMap =
  (car: VehicleDetails, cardSheet: BottomSheetRef): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { v2planMyTripReducer: form, admin } = getState();
    dispatch({ type: Map.RESULT_SEARCH_A2A_RESET });
    if (!form.departureTime) {
      showCustomMessage(undefined);
      return;
    }
    const search = {
      startDate: form.departureTime,
      endDate: createDepartureTimeAndReturnValue(form),
      categoryID: car.meta?.categoryID,
    };
    try {
      if (admin.settings?.updateLicenseFlag) {
        if (!(await dispatch(checkCreate({ ...search, vehicleId: car.id, searchSource: ONE_CAR, vType: VehicleType.car })))) return;
      }
      const single = await VehiclesRepository.searchA2ASingle({ ...search, vehicleId: car.id, searchSource: ONE_CAR });
      const { vehicle, originalStart, originalEnd, id: searchId } = single;
      if (vehicle) {
        const resultSearchA2ASingle = [vehicle];
        dispatch({ type: Map.RESULT_SEARCH_A2A_SINGLE, resultSearchA2ASingle, originalStart, originalEnd, searchId });
        return;
      }
      if (!car.location) throw new Error('Nobody knows where the car stands');
      dispatch({ type: Map.LOADING_A2A, loadingA2A: true });
      cardSheet.current?.collapse();
      setTimeout(() => Actions.A2aListView(), 1);
      dispatch({
        type: Map.RESULT_SEARCH_A2A,
        ...(await searchAround(search, car.location)),
        headerListReasult: {
          category: car.categoryName ?? '',
          start: search.startDate,
          end: search.endDate,
          address: car.location.address ?? '',
          days: String(form.durationIndex[DURATION_TYPE.DAYS]),
          hours: form.hoursSelection[form.durationIndex[DURATION_TYPE.HOURS]],
        },
      });
    } catch (error) {
      dispatch({ type: Map.LOADING_A2A, loadingA2A: false });
      showCustomMessage(error);
    }
  };
