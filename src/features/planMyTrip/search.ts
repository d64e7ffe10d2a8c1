import { getRegionContainsCoordinates, isPlace } from '../../core/geo';
import { showCustomMessage } from '../../core/messages';
import { newestOnly } from '../../core/newest';
import { VehicleType } from '../../core/operatorNumbers';
import { callServer, VehiclesRepository } from '../../data';
import { serverDate } from '../../data/api/call';
import type { BottomSheetRef } from '../../navigation/appContext';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import {
  DURATION_TYPE,
  MapActionTypes as Map,
  type AppThunk,
  type Coordinates,
  type RootState,
  type VehicleDetails,
} from '../../store';
import { saveA2aMarker } from '../map/vehicleMap/selectVehicle';
import { checkCreate } from '../reserving/checkCreate';
import { createDepartureTimeAndReturnValue } from '../trip/returnTime';
import { CARD_SLIDE } from '../vehicleCards/motion';
import { findAddress } from './place/placeActions';

/** The origin of a search, by the server's numbers. */
const ONE_CAR = 1;
const LIST = 2;

const CLOSE_BY = { latitudeDelta: 0.007, longitudeDelta: 0.00323 };

type Form = RootState['v2planMyTripReducer'];

/** Only the answer to the newest search counts, since answers may overtake each other. */
const newQuestion = newestOnly();

interface Search {
  startDate: Date;
  endDate: Date;
  categoryID?: number;
}

const loading = (loadingA2A: boolean) => ({ type: Map.LOADING_A2A, loadingA2A });
const resultSearchA2aReset = () => ({ type: Map.RESULT_SEARCH_A2A_RESET });

/** Searches free cars around a point, nearest first, in the form that the results screen needs. */
async function searchAround(search: Search, point: Coordinates) {
  const { latitude, longitude } = point;
  const found = await VehiclesRepository.searchA2A({ ...search, searchSource: LIST, latitude, longitude });
  const { id: searchId, parkings = [], originalStart, originalEnd } = found;
  const onMap = parkings.filter(isPlace);
  const [nearest] = onMap;
  return {
    searchId,
    originalStart,
    originalEnd,
    resultSearchA2aForMap: onMap,
    resultSearchA2aForList: parkings.flatMap(({ cars = [] }) => cars).sort((a, b) => a.distance - b.distance),
    region: nearest
      ? getRegionContainsCoordinates(nearest.latitude, nearest.longitude, latitude, longitude)
      : { latitude, longitude, ...CLOSE_BY },
  };
}

type Place = Coordinates & { address?: string | null };

/** The header of the results screen. */
const headerOf = ({ startDate, endDate }: Search, category: string | undefined, { address }: Place, form: Form) => ({
  category: category ?? '',
  start: startDate,
  end: endDate,
  address: address ?? '',
  days: String(form.durationIndex[DURATION_TYPE.DAYS]),
  hours: form.hoursSelection[form.durationIndex[DURATION_TYPE.HOURS]] ?? '',
});

/** Opens the results screen and fills it. Without a place or an answer it leads back to the page before. */
const listCars =
  (
    route: string,
    open: () => void,
    search: Search,
    category: string | undefined,
    findPlace: () => Promise<Place>,
    isWanted: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { v2planMyTripReducer: form } = getState();
    open();
    const find = async () => {
      const place = await findPlace();
      return { ...(await searchAround(search, place)), headerListReasult: headerOf(search, category, place, form) };
    };
    const found = await dispatch(
      callServer(find, {
        began: loading(true),
        succeeded: (results) => ({ type: Map.RESULT_SEARCH_A2A, ...results }),
        isWanted,
      }),
    );
    if (found || !isWanted()) return;
    if (Actions.currentScene() === route) Actions.pop();
    dispatch(loading(false));
  };

/** Whether the customer may search. Some operators check that first, for the times of the search. */
const mayReserve =
  (
    search: Search & { searchSource: number; vehicleId?: number },
    isWanted: () => boolean,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!getState().admin.settings?.updateLicenseFlag) return true;
    const times = { startDate: serverDate(search.startDate), endDate: serverDate(search.endDate) };
    return dispatch(checkCreate({ ...search, ...times, vType: VehicleType.car }, isWanted));
  };

/** The place that the form names. */
function placeOf({ v2planMyTripReducer, location }: RootState): Place {
  const { isCurrentLocation, searchedLocation, address } = v2planMyTripReducer;
  const { lat, long } = searchedLocation ?? {};
  if (isCurrentLocation || (!lat && !long)) return { latitude: location.userLat, longitude: location.userLng, address };
  if (!lat || !long) throw new Error('Half a place');
  return { latitude: lat, longitude: long, address };
}

const RESULTS = 'planMyTripShowResultMap';

/** Runs the search of the form. */
export const v2searchForCarsAccordingToFilters = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isNewest = newQuestion();
  const scene = Actions.currentScene();
  const isWanted = () => isNewest() && Actions.currentScene() === scene;
  const { v2planMyTripReducer: form } = getState();
  const { selectedCategory, carsCategoryData } = form;
  dispatch(resultSearchA2aReset());
  // When the customer needs another plan, this search goes on afterwards, not an earlier station.
  dispatch(saveA2aMarker(null));
  const search = {
    startDate: form.departureTime,
    endDate: createDepartureTimeAndReturnValue(form),
    categoryID: selectedCategory,
  };
  if (!(await dispatch(mayReserve({ ...search, searchSource: LIST }, isWanted))) || !isWanted()) {
    if (isNewest()) dispatch(loading(false));
    return;
  }
  const findPlace = async () => {
    await findAddress();
    return placeOf(getState());
  };
  const category = carsCategoryData.find(({ categoryId }) => categoryId === selectedCategory)?.categoryName ?? 'Basic';
  const open = () => Actions.planMyTripShowResultMap({ hideTabBar: true });
  await dispatch(listCars(RESULTS, open, search, category, findPlace, isNewest));
};

const AROUND_THE_CAR = 'A2aListView';
const UNTIL_CLOSED = 2 * CARD_SLIDE;

/** Asks whether the car on the card is free at the chosen times. If not, it lists free cars nearby. */
export const searchA2aFromMap =
  (car: VehicleDetails, cardSheet: BottomSheetRef): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNewest = newQuestion();
    const isShown = () => {
      const { v2showResultMapReducer, v2vehicleCard } = getState();
      return isNewest() && v2showResultMapReducer.cardCarsA2a?.[v2vehicleCard.currentIndex]?.id === car.id;
    };
    const { v2planMyTripReducer: form } = getState();
    dispatch(resultSearchA2aReset());
    if (!form.departureTime) {
      showCustomMessage(undefined);
      return;
    }
    const search = {
      startDate: form.departureTime,
      endDate: createDepartureTimeAndReturnValue(form),
      categoryID: car.meta?.categoryID,
    };
    const ofOne = { vehicleId: car.id, searchSource: ONE_CAR };
    if (!(await dispatch(mayReserve({ ...search, ...ofOne }, isShown))) || !isShown()) return;

    const single = await dispatch(
      callServer(() => VehiclesRepository.searchA2ASingle({ ...search, ...ofOne }), {
        failed: loading(false),
        isWanted: isShown,
      }),
    );
    if (!single) return;
    const { vehicle, originalStart, originalEnd, id: searchId } = single.answer;
    if (vehicle) {
      const resultSearchA2ASingle = [vehicle];
      dispatch({ type: Map.RESULT_SEARCH_A2A_SINGLE, resultSearchA2ASingle, originalStart, originalEnd, searchId });
      return;
    }
    const { location } = car;
    if (!location) {
      showCustomMessage(undefined);
      return;
    }
    cardSheet.current?.collapse();
    // Waits for the card to close. If another page covered it before, it would never finish, and no other card could
    // open.
    await wait(UNTIL_CLOSED);
    if (!isNewest()) return;
    const open = () => Actions.A2aListView();
    await dispatch(listCars(AROUND_THE_CAR, open, search, car.categoryName, async () => location, isNewest));
  };
