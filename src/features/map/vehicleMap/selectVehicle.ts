import { showCustomMessage, showToasterWithMessage } from '../../../core/messages';
import { newestOnly } from '../../../core/newest';
import { NoAnswerError } from '../../../core/noAnswer';
import { RegionId } from '../../../core/operatorNumbers';
import { translation } from '../../../core/texts';
import { messageOf } from '../../../core/utils';
import { CarRepository, PROJECT_TYPE_A2A } from '../../../data';
import { hideBottomNavigation } from '../../../navigation/service/hideBottomNavigation';
import {
  MapActionTypes as Map,
  type AppThunk,
  type MapVehicle,
  type RootState,
  type VehicleDetails,
} from '../../../store';
import { getReturnDate } from '../../trip/returnTime';
import { setCurrentIndex } from '../filters/quickFilters';
import { dropQuestion } from './afterLogin';
import { setIsScannedVehicle } from './scannedVehicle';

const TRY_ANOTHER = 'sorry for that, try other vehicle';
/** The server's number for a vehicle that somebody else has, which has a text in every language. */
const TAKEN = 4000;

const nextTap = newestOnly();

/** Begins a wish for a vehicle; the returned function tells whether it is still the newest. */
export function newTap() {
  dropQuestion();
  return nextTap();
}

/** Whether an answer still counts. On a slow line it may come after a newer one, or when the card has been closed. */
const isAwaited = (isNewest: () => boolean, { v2showResultMapReducer }: RootState) =>
  isNewest() && v2showResultMapReducer.isMarkerSelected;

type Tapped = Pick<MapVehicle, 'id' | 'vType' | 'licencePlate'>;

/** Tells the store whether a vehicle is selected. This also empties the one-way card. */
export const setIsMarkerSelected = (isSelected: boolean) => ({ type: Map.SET_IS_MARKER_SELECTED, isSelected });

export const hideCard =
  (hidden: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: Map.HIDE_CARD, hideCard: hidden });
    if (!hidden) dispatch({ type: Map.UNSELECT_TAVROMAP_MARKER });
  };

const selectionFailed =
  (error: unknown): AppThunk =>
  (dispatch) => {
    // A lost connection says nothing against the vehicle. That and a taken vehicle have texts of their own.
    if (error instanceof NoAnswerError || error === TAKEN) showCustomMessage(error);
    else showToasterWithMessage({ description: TRY_ANOTHER, type: 'error' });
    dispatch(hideBottomNavigation(false));
    dispatch(hideCard(false));
    dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_FAILURE, payload: messageOf(error) });
  };

/** Loads vehicles for a card. Those that somebody has taken meanwhile are missing. */
async function load(...wanted: Parameters<typeof CarRepository.getCarsV2>) {
  const cars = await CarRepository.getCarsV2(...wanted);
  if (!cars.length) throw TAKEN;
  return cars;
}

/** Loads a tapped or found vehicle into the one-way card. */
export const markerSelected =
  (vehicle: Tapped, projectType: number, region?: number | null, isScanned = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNewest = newTap();
    dispatch(setIsScannedVehicle(isScanned));
    // A station that was looked at before would still say what kind of vehicle is reserved.
    dispatch({ type: Map.UNSELECT_TAVROMAP_MARKER });
    dispatch(resetA2aCars());
    dispatch(setIsMarkerSelected(true));
    const { id, vType, licencePlate } = vehicle;
    try {
      const cars = await load(id, projectType, region, vType, licencePlate);
      const payload = await CarRepository.populateCarByEnums(cars);
      if (isAwaited(isNewest, getState())) dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_SUCCESS, payload });
    } catch (error) {
      if (isAwaited(isNewest, getState())) dispatch(selectionFailed(error));
    }
  };

const showStationCars = (payload: VehicleDetails[]) => ({ type: Map.FETCH_MARKER_SELECTED_CARS_SUCCESS_A2A, payload });

export const resetA2aCars = () => showStationCars([]);

/** Keeps a station, so that an upgrade of the price plan can lead back to it. */
export const saveA2aMarker = (station: MapVehicle | null) => ({ type: Map.SAVE_A2A_MARKER, payload: station });

/** Loads the cars of a tapped round-trip station into its card. */
export const a2AmarkerSelected =
  (station: MapVehicle, projectType: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNewest = newTap();
    // Else the card shows a car that was chosen from search results, until those of the station have come.
    dispatch(resetA2aCars());
    dispatch(setIsMarkerSelected(true));
    if (!station.cars?.length) {
      showToasterWithMessage({ description: translation('contact_us_error_message_description'), type: 'error' });
      dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_FAILURE, payload: TRY_ANOTHER });
      return;
    }
    const { departureTime } = getState().v2planMyTripReducer;
    if (projectType === PROJECT_TYPE_A2A && !(departureTime instanceof Date)) {
      dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_FAILURE, payload: 'returnTime or departureTime not define' });
      return;
    }
    try {
      const region = getState().mainReducer.selectedRegion ?? RegionId.ostrel;
      const cars = await load(CarRepository.extractIds(station), projectType, region);
      if (!isAwaited(isNewest, getState())) return;
      dispatch(setCurrentIndex(0));
      dispatch({ type: Map.MARKER_SELECTED, payload: { ...station, vType: cars[0].vType } });
      if (projectType === PROJECT_TYPE_A2A) {
        const returnTime = getReturnDate(departureTime, getState());
        CarRepository.attachCarAvailability(station, cars, departureTime, returnTime);
      }
      const payload = await CarRepository.populateCarByEnums(cars);
      if (isAwaited(isNewest, getState())) dispatch(showStationCars(payload));
    } catch (error) {
      if (isAwaited(isNewest, getState())) dispatch(selectionFailed(error));
    }
  };

export const a2AmarkerSelectedFromMap =
  (cars: VehicleDetails[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setCurrentIndex(0));
    dispatch(showStationCars(cars));
  };

export const a2AmarkerSelectedFromList = (car: VehicleDetails) => a2AmarkerSelectedFromMap([car]);
