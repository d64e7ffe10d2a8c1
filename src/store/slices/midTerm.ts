import dayjs from 'dayjs';

import { getCurrent, validator } from '../../core/clock';
import { MidTermActionTypes as MidTerm } from '../actionTypes';
import type { Hub, VehicleDetails } from '../records';
import { busy, done, payload, slice } from '../slice';

/** From this minute on a rental starts at the next full hour. */
const LATE_IN_THE_HOUR = 55;
const DEFAULT_DAYS = 3;

/** When a rental starts unless the customer says otherwise. */
export function departureTimeDate(): Date {
  const current = dayjs(getCurrent());
  if (current.minute() >= LATE_IN_THE_HOUR) return current.startOf('hour').add(1, 'hour').toDate();
  return current.minute(validator.roundedUp()).toDate();
}

export const returnTimeDate = (days = DEFAULT_DAYS): Date =>
  dayjs(getCurrent()).add(days, 'day').minute(validator.roundedUp()).toDate();

/** One vehicle in the results of a search. */
export interface MidTermCarItem {
  id: number;
  vehicleid: number;
  image?: string;
  brand: string;
  category: string;
  days: number;
  price: string | number;
}

export const midTermReducer = slice(
  {
    isLoading: false,
    selectedHub: {} as Partial<Hub>,
    carList: [] as MidTermCarItem[],
    car: {} as Partial<VehicleDetails>,
    /** The period of the last search that found something, as "YYYY-MM-DD HH:mm". */
    selectedDateTime: {} as { start?: string; end?: string },
    hubs: [] as Hub[],
    start: departureTimeDate(),
    end: returnTimeDate(),
    minDays: 7,
    maxDays: 30,
  },
  {
    [MidTerm.MT_FETCH_CAR_BY_ID_REQUEST]: busy,
    [MidTerm.MT_FETCH_CAR_BY_ID_SUCCESS]: { ...done, car: payload },
    [MidTerm.MT_FETCH_CAR_BY_ID_FAIL]: { ...done, car: {} },
    [MidTerm.MT_SEARCH_REQUEST]: busy,
    [MidTerm.MT_SEARCH_SUCCESS]: {
      ...done,
      carList: (action) => action.payload.carList,
      selectedDateTime: (action) => action.payload.dateTime,
    },
    [MidTerm.MT_SEARCH_FAIL]: { ...done, carList: [] },
    [MidTerm.SET_SELECTED_HUB]: {
      selectedHub: payload,
      minDays: (action) => action.payload.mindays,
      maxDays: (action) => action.payload.maxdays,
    },
    [MidTerm.GET_HUBS_REQUEST]: busy,
    [MidTerm.GET_HUBS_SUCCESS]: { ...done, hubs: payload },
    [MidTerm.GET_HUBS_FAIL]: { ...done, hubs: [] },
  },
);
