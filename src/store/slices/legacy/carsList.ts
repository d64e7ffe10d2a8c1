import { GeneralActionTypes as General } from '../../actionTypes';
import type { Coordinates, MapVehicle } from '../../records';
import { copy, from, payload, slice } from '../../slice';

const firstListResult = {
  inputFilter: null as string | null,
  cars: [{}] as Partial<MapVehicle>[],
  filteredCars: [{}] as Partial<MapVehicle>[],
  currentPos: { lat: null, long: null } as { lat: number | null; long: number | null } | Coordinates,
  isShortTrip: null as boolean | null,
  loading: false,
  carsScreenData: [] as MapVehicle[],
  returnTime: null as Date | null,
  departureTime: null as Date | null,
  showA2BConfirmReservation: false,
  isLoading: false,
  roundTrip: true,
  roundTripParking: false,
  shortTrip: true,
  shortTripParking: true,
  bicycleParking: false,
  shortTripMoped: true,
  scooterPolygon: true,
  bike: true,
  parkingNotAloowedPolygon: true,
  drivingNotAloowedPolygon: true,
};

const carsArrived = { carsScreenData: payload, loading: false };

export const listResult = slice(firstListResult as typeof firstListResult & { isShortTripSelected?: boolean }, {
  [General.INIT_CARS_LIST_RESULTS]: {
    cars: from('filteredCars'),
    filteredCars: from('filteredCars'),
    currentPos: from('position'),
    ...copy('isShortTrip', 'returnTime', 'departureTime'),
    inputFilter: null,
  },
  [General.UPDATE_LIST_RESULTS_CAR_FILTER]: copy('filteredCars', 'inputFilter'),
  [General.SELECT_CAR]: { isShortTripSelected: from('isShortTrip'), loading: true },
  [General.SELECT_CAR_SUCCESS]: carsArrived,
  [General.SELECT_CAR_FAILURE]: carsArrived,
  [General.SET_SWITCH_TOGGLE]: (state, { action: { prop, value } }) => ({ ...state, [prop]: value }),
});
