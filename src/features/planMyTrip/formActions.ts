import dayjs from 'dayjs';

import { getCurrent } from '../../core/clock';
import { MapActionTypes as Map, type AppThunk } from '../../store';

/** Forgets whether the car on the card is free at the planned times. */
export const resetsearchA2ASingle = () => ({
  type: Map.NULLFY_RESULT_SEARCH_A2A_SINGLE,
  resultSearchA2ASingle: undefined,
});

export const openSearchScreenDatePicker = (isDepartureLastBtPressed: boolean) => ({
  type: Map.OPEN_SEARCH_SCREEN_DATE_PICKER,
  isDepartureLastBtPressed,
  isVisible: true,
});

export const closeSearchScreenDatePicker = () => ({ type: Map.CLOSE_SEARCH_SCREEN_DATE_PICKER, isVisible: false });

export const searchScreenDatePickerConfirm = (datetime: Date) => ({
  type: Map.SEARCH_SCREEN_DATE_PICKER_CONFIRM,
  datetime,
});

/** Moves the departure back to the next quarter of an hour. */
export const syncTime = () => ({ type: Map.SYNC_TIME });

/** Moves a departure that has passed while the customer was choosing. */
export const keepDepartureAhead = (): AppThunk => (dispatch, getState) => {
  const { departureTime } = getState().v2planMyTripReducer;
  if (dayjs(departureTime).isBefore(getCurrent(), 'minute')) dispatch(syncTime());
};

export const changeDuration = (newIndex: number, durationType: string) => ({
  type: Map.CHANGE_DURATION,
  newIndex,
  durationType,
});

export const changeCategoryIndex = (newCategoryIndex: number, categories: { categoryId: number }[]) => ({
  type: Map.CHANGE_CATEGORY_INDEX,
  newCategoryIndex,
  selectedCategory: categories[newCategoryIndex]?.categoryId,
});

export const resetSearchedLocation = () => ({ type: Map.NULLFY_SEARCH_LOCATION, searchedLocation: undefined });
export const resetLastSearchedPos = () => ({ type: Map.RESET_LAST_SEARCHED_POS });
