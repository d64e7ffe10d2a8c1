import { showCustomMessage } from '../../../core/messages';
import { newestOnly } from '../../../core/newest';
import { AddressRepository, getLocationByAddress } from '../../../data';
import { GeneralActionTypes as General, type AddressSuggestion, type AppThunk, type Coordinates } from '../../../store';

const LONG_ENOUGH = 3;

export const addressChanged = (text: string) => ({ type: General.SEARCH_TERM_CHANGE_QRL, payload: text });

/** Loads suggestions for the typed text. After a failure the last ones stay. */
export const fetchAutoComplete = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { searchTerm } = getState().v2MapReducer;
  dispatch(addressChanged(searchTerm));
  if (!searchTerm) dispatch({ type: General.CLEAR_SEARCH_RESULTS_QRL });
  if (searchTerm.length < LONG_ENOUGH) return;
  const payload = await AddressRepository.getAddressList(searchTerm).catch(() => null);
  if (payload && getState().v2MapReducer.searchTerm === searchTerm)
    dispatch({ type: General.FETCH_SEARCH_RESULTS_QRL, payload });
};

const showAddress = (place: Coordinates | null) => ({
  type: General.FETCH_LOCATION_BY_ADDRESS_SUCCESS_QRL,
  payload: place,
});

const newChoice = newestOnly();

/** Finds the place of a chosen suggestion, and moves the map there. */
export const addressSelected =
  (suggestion: AddressSuggestion): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isNewest = newChoice();
    try {
      const { data } = await getLocationByAddress(null, suggestion);
      const { latitude, longitude } = { ...data, ...suggestion };
      if (isNewest()) dispatch(showAddress({ latitude, longitude }));
    } catch (error) {
      if (!isNewest()) return;
      // The box would go on naming a place to which the map hasn't moved.
      dispatch(setAddressQRL(null));
      showCustomMessage(error);
    }
  };

export const setAddressQRL = (text: string | null) => ({ type: General.SELECTED_ADDRESS_QRL, payload: text });

export const clearAddress = (): AppThunk => (dispatch) => {
  dispatch(showAddress(null));
  dispatch(setAddressQRL(null));
};
