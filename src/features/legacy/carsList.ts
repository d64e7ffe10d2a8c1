import type { ConfigType } from 'dayjs';

import { distanceBetweenCoordinatesArr } from '../../core/geo';
import { messageOf } from '../../core/utils';
import { CarRepository, PROJECT_TYPE_A2A, PROJECT_TYPE_A2B, type FreeVehicleEntry } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes as General, type AppThunk, type MapVehicle, type VehicleDetails } from '../../store';
import { tells } from './tells';

interface Position {
  lat: number;
  long: number;
}

/** The lists in which the first search showed what it found. */

const showList = tells(
  General.INIT_CARS_LIST_RESULTS,
  (found: FreeVehicleEntry[], position: Position, language: string | null, rest: object) => {
    const cars = distanceBetweenCoordinatesArr({ lat: position.lat, lng: position.long }, found, language);
    return { cars, filteredCars: cars, position, ...rest };
  },
);

export const displayAsListView = (
  found: FreeVehicleEntry[],
  position: Position,
  departureTime: Date,
  returnTime: Date,
  language: string,
) => {
  Actions.navigateTo('listResultCars');
  return showList(found, position, language, { departureTime, returnTime });
};

export const openCarsListViewMain =
  (
    found: FreeVehicleEntry[],
    position: Position,
    isShortTrip: boolean,
    departureTime: Date,
    returnTime: Date,
  ): AppThunk =>
  (dispatch, getState) => {
    Actions.navigateTo('listResultCars');
    const { selectedLanguage } = getState().mainReducer;
    dispatch(showList(found, position, selectedLanguage, { isShortTrip, departureTime, returnTime }));
  };

export const updateListResultsCarFilter = tells(
  General.UPDATE_LIST_RESULTS_CAR_FILTER,
  (inputFilter: string, cars: { location?: { address?: string } }[]) => ({
    inputFilter,
    filteredCars: cars.filter(({ location }) => location?.address?.includes(inputFilter)),
  }),
);

const carsArrived = tells(General.SELECT_CAR_SUCCESS, (payload: VehicleDetails[]) => ({ payload }));

/** Loads the cars of a station, and opens their page. */
export const getCarsData =
  (
    station: MapVehicle,
    isShortTrip: boolean,
    departureTime: ConfigType,
    returnTime: ConfigType,
    region?: number,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: General.SELECT_CAR, isShortTrip });
    try {
      const project = isShortTrip ? PROJECT_TYPE_A2B : PROJECT_TYPE_A2A;
      const cars = await CarRepository.getCarsV2(CarRepository.extractIds(station), project, region);
      CarRepository.attachCarAvailability(station, cars, departureTime, returnTime);
      const { parkings } = getState().mainReducer;
      dispatch({ type: General.SELECTED_CAR_PARKING, selectedCarParking: parkings?.[station.id] });
      dispatch(carsArrived(await CarRepository.populateCarByEnums(cars)));
      Actions.navigateTo('carsScreen');
    } catch (error) {
      dispatch({ type: General.SELECT_CAR_FAILURE, payload: [], message: messageOf(error) });
    }
  };
