import dayjs from 'dayjs';

import { type BookingWindow, getCurrent, validator } from '../../core/clock';
import { MapActionTypes as Map } from '../actionTypes';
import type { CarCategory, LegendItem, MapRegion, MapVehicle, Parking, FreeVehicleEntry } from '../records';
import { type Action, copy, from, payload, reset, slice } from '../slice';
import { departureTimeDate } from './midTerm';

/** The two parts of a rental's duration, and the keys under which the form keeps their indexes. */
export const DURATION_TYPE = { HOURS: 'duration_hour', DAYS: 'duration_days' } as const;

const SHORTEST_HOURS = 2;
const LONGEST_DAYS = 10;
const BOOKING_WINDOW: BookingWindow = { amount: 3, type: 'months' };
const DEFAULT_RIDE_HOURS = 3;
const LAST_HOUR = 23;

const hoursFrom = (shortest: number) =>
  Array.from({ length: (LAST_HOUR - shortest) * 2 + 1 }, (_, step) => String(shortest + step / 2));

const allHours = hoursFrom(0);

/** The numbers of days that a round trip may take. */
export const daysSelection = (longest: number) => Array.from({ length: longest + 1 }, (_, days) => String(days));

interface SearchPosition {
  lat: number | null;
  long: number | null;
}

const nowhere: SearchPosition = { long: null, lat: null };

const initial = {
  searchedLocation: null as SearchPosition | null,
  lastSearchedPos: nowhere,
  address: null as string | null,
  city: '' as string | null,
  isCurrentLocation: false,
  currentPosError: null as unknown,
  fullAddress: {} as { title?: string; subtitle?: string; address?: string; city?: string },
  setLocationOnMapAddress: null as string | null,
  setLocationOnMapCity: null as string | null,
  /** Also true while no address is known, since the place can't be confirmed then. */
  isLoading: true,
  isCenterMapToCurrentLocation: false,

  departureTime: departureTimeDate(),
  returnTime: dayjs(getCurrent()).add(DEFAULT_RIDE_HOURS, 'hour').minute(validator.roundedUp()).toDate(),
  departureValid: true,
  returnValid: true,
  isDatePickerVisible: false,
  isDepartureLastBtPressed: false,
  isFlexible: true,
  isItAtoA: null as boolean | null,
  durationIndex: { [DURATION_TYPE.HOURS]: 0, [DURATION_TYPE.DAYS]: 0 },
  /** Starts at the shortest rental, or at "0" once whole days are chosen too. */
  hoursSelection: hoursFrom(SHORTEST_HOURS),
  minDurationA2a: SHORTEST_HOURS,
  maxDurationA2a: LONGEST_DAYS,
  upToDateInAdvance: BOOKING_WINDOW,

  carsCategoryData: [] as CarCategory[],
  categoryIndex: 0,
  selectedCategory: 0 as number | undefined,

  loaderVisible: false,
  connectionError: false,
  isRefreshing: false,
  start: null as string | Date | null,
  end: null as string | Date | null,
  parkingsA2A: [] as FreeVehicleEntry[],
  parkingsA2B: [] as Parking[],
  aToA: [] as MapVehicle[],
  aToB: [] as MapVehicle[],
  nearestMarker: null as MapVehicle | null,
  region: {} as Partial<MapRegion>,

  activeRideLegend: [] as LegendItem[],
  mainMapLegend: [] as LegendItem[],
};

interface AddedLater {
  currentPosition?: SearchPosition;
  parkings?: Parking[];
}

type State = typeof initial & AddedLater;

/** With whole days chosen, any number of hours may come on top. */
const hoursOffered = (days: number, shortest: number) => (days > 0 ? allHours : hoursFrom(shortest));

/** The chosen hours stay the same while the list around them changes, unless they are too few now. */
function offer(state: State, hoursSelection: string[]): State {
  const { durationIndex, hoursSelection: before } = state;
  const hours = Math.max(0, durationIndex[DURATION_TYPE.HOURS] + hoursSelection.length - before.length);
  return { ...state, hoursSelection, durationIndex: { ...durationIndex, [DURATION_TYPE.HOURS]: hours } };
}

function changeDuration(state: State, { durationType, newIndex }: Action): State {
  const next = durationType === DURATION_TYPE.DAYS ? offer(state, hoursOffered(newIndex, state.minDurationA2a)) : state;
  return { ...next, durationIndex: { ...next.durationIndex, [durationType]: newIndex } };
}

/** Takes over the limits that the configuration sets. It may leave out any of them. */
function setLimits(state: State, { constsA2A }: Action): State {
  const minDurationA2a = constsA2A?.minDuration ?? SHORTEST_HOURS;
  return {
    ...offer(state, hoursOffered(state.durationIndex[DURATION_TYPE.DAYS], minDurationA2a)),
    minDurationA2a,
    maxDurationA2a: constsA2A?.maxDuration ?? LONGEST_DAYS,
    upToDateInAdvance: constsA2A?.upToDateInAdvance ?? BOOKING_WINDOW,
  };
}

function moveTo(state: State, { position, item }: Action): State {
  const place = { long: position.longitude, lat: position.latitude };
  return {
    ...state,
    lastSearchedPos: place,
    searchedLocation: place,
    address: item.title,
    city: item.subtitle,
    isCurrentLocation: !item.title,
  };
}

function moveToCustomer(state: State, { position, isCurrentLocation, currentPosError, address }: Action): State {
  const outcome = { ...state, isCurrentLocation, currentPosError };
  return position ? { ...outcome, searchedLocation: position, currentPosition: position, address, city: '' } : outcome;
}

export const v2planMyTripReducer = slice(initial as State, {
  [Map.OPEN_PLAN_MY_TRIP]: {
    departureTime: () => validator.departureMinDateTime(),
    returnTime: () => validator.returnDateTime(),
    searchedLocation: from('position'),
    ...copy('isItAtoA', 'isCurrentLocation'),
    aToA: [],
  },
  [Map.RESET_RESERVATION]: reset,

  [Map.SYNC_TIME]: { departureTime: () => departureTimeDate() },
  [Map.OPEN_SEARCH_SCREEN_DATE_PICKER]: {
    isDatePickerVisible: from('isVisible'),
    ...copy('isDepartureLastBtPressed'),
  },
  [Map.CLOSE_SEARCH_SCREEN_DATE_PICKER]: { isDatePickerVisible: from('isVisible') },
  [Map.SEARCH_SCREEN_DATE_PICKER_CONFIRM]: {
    departureTime: from('datetime'),
    isDatePickerVisible: false,
    departureValid: ({ datetime }, { returnTime }) => validator.validateDeparture(datetime, returnTime),
  },
  [Map.SEARCH_SCREEN_UPDATE_FLEXIBLE]: copy('isFlexible'),
  [Map.CHANGE_DURATION]: changeDuration,
  [Map.A2A_CONSTS]: setLimits,

  [Map.GET_A2A_CATEGORIES_SUCCESS]: {
    ...copy('carsCategoryData'),
    categoryIndex: 0,
    selectedCategory: ({ carsCategoryData }) => carsCategoryData?.[0]?.categoryId,
  },
  [Map.CHANGE_CATEGORY_INDEX]: { categoryIndex: from('newCategoryIndex'), selectedCategory: from('selectedCategory') },

  [Map.UPDATE_LOCATION_MANUAL]: moveTo,
  [Map.TAKE_ME_TO_SELECTED_REGION]: { searchedLocation: from('position') },
  [Map.NULLFY_SEARCH_LOCATION]: copy('searchedLocation'),
  [Map.RESET_LAST_SEARCHED_POS]: { lastSearchedPos: nowhere, isCurrentLocation: false, address: null },
  [Map.CENTER_MAP_TO_CURRENT_LOCATION]: { isCenterMapToCurrentLocation: from('isCenter') },
  [Map.GET_ADDRESS_BY_COORDINATES_ANSWER]: { isLoading: true },
  [Map.GET_ADDRESS_BY_COORDINATES_SUCCESS]: {
    fullAddress: payload,
    setLocationOnMapAddress: ({ payload }) => payload.address,
    setLocationOnMapCity: ({ payload }) => payload.city,
    isLoading: false,
    ...copy('lastSearchedPos'),
  },
  [Map.GET_ADDRESS_BY_COORDINATES_ERROR]: {
    setLocationOnMapAddress: null,
    setLocationOnMapCity: null,
    isLoading: true,
  },
  [Map.SET_LOCATION_ON_MAP]: {
    address: (_, { setLocationOnMapAddress }) => setLocationOnMapAddress,
    city: (_, { setLocationOnMapCity }) => setLocationOnMapCity,
    searchedLocation: (_, { lastSearchedPos }) => lastSearchedPos,
    isCurrentLocation: false,
  },
  [Map.SET_LOCATION_TO_CURRENT_LOCATION]: moveToCustomer,
  // Until the position is found, a search goes around the last known one.
  [Map.SET_LOCATION_TO_CURRENT]: { ...copy('address'), searchedLocation: null, city: '' },

  [Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS]: { loaderVisible: true },
  [Map.INIT_PROPS_SHOW_RESULT_MAP]: { loaderVisible: false },
  [Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS_SUCCESS]: {
    ...copy('start', 'end', 'parkingsA2A', 'parkingsA2B', 'aToA', 'aToB', 'nearestMarker', 'region'),
    connectionError: false,
    loaderVisible: false,
  },
  [Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS_ERROR]: {
    ...copy('parkings'),
    isRefreshing: false,
    connectionError: true,
    loaderVisible: false,
  },
  [Map.GET_POLYGONS_LEGEND_FROM_SERVER_SUCCESS]: copy('activeRideLegend', 'mainMapLegend'),
});
