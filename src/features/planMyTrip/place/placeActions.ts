import { isPlace } from '../../../core/geo';
import { newestOnly } from '../../../core/newest';
import { translation } from '../../../core/texts';
import { messageOf } from '../../../core/utils';
import { AddressRepository, getLocationByAddress, type AddressRecord } from '../../../data';
import { Actions } from '../../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type Coordinates } from '../../../store';
import type { SavedPlace } from '../../../store/slices/locationTab';
import { LocationManager } from '../../position/locationManager';

/** A suggestion, a recent place or the customer's position, which has no address. */
export type PlaceRecord = Partial<AddressRecord> & Partial<Coordinates>;
export type ChosenPlace = PlaceRecord & Coordinates;

export const SHORTEST_TERM = 3;

export const addressChanged = (term: string) => ({ type: Map.SEARCH_TERM_CHANGE, payload: term });
export const initSetLocationReducer = () => ({ type: Map.INIT_SET_LOCATION });

/** Loads suggestions for the typed text. When the text has changed meanwhile, the answer is dropped. */
export const fetchAutoComplete = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { searchTerm } = getState().locations;
  if (!searchTerm) dispatch({ type: Map.CLEAR_SEARCH_RESULTS });
  if (searchTerm.length < SHORTEST_TERM) return;
  try {
    const payload = await AddressRepository.getAddressList(searchTerm);
    if (getState().locations.searchTerm === searchTerm) dispatch({ type: Map.FETCH_SEARCH_RESULTS, payload });
  } catch (error) {
    console.warn('No suggestions', error);
  }
};

const newChoice = newestOnly();
const newLookAround = newestOnly();

/** Looks up the chosen address, as long as its point isn't known. */
let lookUp: (() => Promise<void>) | undefined;

/** Drops what is still being looked up, an address or the customer's own position: it doesn't count any more. */
export function dropLookUps() {
  newChoice();
  newLookAround();
  lookUp = undefined;
}

/** Waits for the address that was chosen last. One that got lost is looked up again. */
export const findAddress = async () => lookUp?.();

/**
 * Takes a chosen place for the search, or hands it to the page that has asked for one. It is added to the recent
 * places, too. When its location can't be found, nothing changes.
 */
export const addressSelected =
  (record: PlaceRecord, callback?: (error: unknown, place: ChosenPlace) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (record.fullAddress) dropLookUps();
    const isLatest = newChoice();
    dispatch({ type: Map.FETCH_LOCATION_BY_ADDRESS });
    const take = async () => {
      const { data } = await getLocationByAddress('', { fullAddress: record.fullAddress ?? 'null' });
      const place: ChosenPlace = { ...data, ...record };
      if (!isLatest()) return;
      if (!isPlace(place)) throw new Error('A place without a point');
      lookUp = undefined;
      if ((record.address?.length ?? 0) > 1) {
        AddressRepository.addRecentAddress(place as unknown as AddressRecord).catch(console.warn);
      }
      if (callback) callback(undefined, place);
      else dispatch({ type: Map.UPDATE_LOCATION_MANUAL, position: place, item: record });
    };
    const taken = take();
    if (record.fullAddress) lookUp = () => taken.catch(take);
    await taken.catch((error) => console.warn('The place was not taken', error));
  };

/** Makes the customer's own position the place of the search. */
export const setLocationToCurrentLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  dropLookUps();
  const isWanted = newLookAround();
  dispatch({ type: Map.SET_LOCATION_TO_CURRENT, address: undefined });
  const address = translation('your_current_location_txt') || 'Your current location';
  const tell = (coords?: Coordinates) =>
    isWanted() &&
    dispatch({
      type: Map.SET_LOCATION_TO_CURRENT_LOCATION,
      position: coords && { lat: coords.latitude, long: coords.longitude },
      isCurrentLocation: !!coords,
      currentPosError: coords ? undefined : "Couldn't set current location",
      address,
    });
  try {
    const found: object | null | undefined = await LocationManager.getCurrentPositionSafe();
    tell((found as { coords?: Coordinates } | null | undefined)?.coords);
  } catch {
    tell();
  }
};

export const getAllRecentPlaces = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userLat: latitude, userLng: longitude } = getState().location;
  dispatch({ type: Map.FETCH_RECENT });
  try {
    const here = { latitude, longitude, fullAddress: null, address: null, city: null };
    const stored = (await AddressRepository.getRecentAddress()) as SavedPlace[] | null;
    dispatch({ type: Map.FETCH_RECENT_SUCCESS, payload: [here, ...(stored ?? [])] });
  } catch (error) {
    dispatch({ type: Map.FETCH_RECENT_FAIL, message: messageOf(error) });
  }
};

export const fetchAllFavorites = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: Map.FETCH_FAVORITES });
  try {
    const favorites = await AddressRepository.getAllFavorites();
    const payload = favorites.map((one) => ({ ...one, address: one.street, latitude: one.lat, longitude: one.long }));
    dispatch({ type: Map.FETCH_FAVORITES_SUCCESS, payload });
  } catch (error) {
    dispatch({ type: Map.FETCH_FAVORITES_FAIL, message: messageOf(error) });
  }
};

/** Opens the search from the map's notice that no vehicle is near. Finding the position may take a while. */
export const getDeviceLocationForOpenPlanMyTrip =
  (isItAtoA?: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const position = LocationManager.getCurrentPosition().catch(() => null);
    Actions.planMyTrip();
    await position;
    dispatch({ type: Map.OPEN_PLAN_MY_TRIP, isCurrentLocation: false, isItAtoA });
  };
