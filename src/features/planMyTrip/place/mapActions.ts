import { newestOnly } from '../../../core/newest';
import { messageOf } from '../../../core/utils';
import { AddressRepository, type AddressRecord } from '../../../data';
import { Actions } from '../../../navigation/service';
import { MapActionTypes as Map, type AppThunk } from '../../../store';
import { dropLookUps } from './placeActions';

const newQuestion = newestOnly();

/** Looks up the address of a point. Only the answer for the last point counts. */
export const getAddressByCoordinates =
  (latitude: number, longitude: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isNewest = newQuestion();
    try {
      const payload = await AddressRepository.getAddressByCoords(latitude, longitude);
      if (!isNewest()) return;
      const lastSearchedPos = { lat: latitude, long: longitude };
      dispatch({ type: Map.GET_ADDRESS_BY_COORDINATES_SUCCESS, payload, lastSearchedPos });
    } catch (error) {
      if (isNewest()) dispatch({ type: Map.GET_ADDRESS_BY_COORDINATES_ERROR, message: messageOf(error) });
    }
  };

/** Makes the point under the pin the place of the search. */
export const setLocationOnMap =
  (record: AddressRecord): AppThunk =>
  (dispatch) => {
    dropLookUps();
    Actions.pop();
    AddressRepository.addRecentAddress(record).catch(console.warn);
    dispatch({ type: Map.SET_LOCATION_ON_MAP });
  };
