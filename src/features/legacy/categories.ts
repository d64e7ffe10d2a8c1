import { messageOf } from '../../core/utils';
import { EnumsTypes, getEnumByType } from '../../data';
import { MapActionTypes as Map, type AppThunk, type EnumValue, type StoreAction } from '../../store';
import { changeQuickFilterState } from '../map/filters/quickFilters';
import { tells } from './tells';

const ROUND_TRIP_FLEET = 2;
const ROUND_TRIP_FILTER = '1a2a';
const ALL = -1;

interface Category extends EnumValue {
  fleetid?: number;
  state?: string;
}

interface Sorted {
  meta?: { categoryID?: number };
}

/** Filters the first map's results by kind of car. */

export const carCategorySelected = tells(Map.FILTERED_CARS, ({ id }: Pick<Category, 'id'>, vehicles: Sorted[]) => ({
  payload: id === ALL ? vehicles : vehicles.filter(({ meta }) => meta?.categoryID === id),
  categoryId: id,
}));
export const initPropsShowResultMap = tells(
  Map.INIT_PROPS_SHOW_RESULT_MAP,
  (aToA: object[], position?: { lat: number; long: number }) => ({ aToA, position }),
);
export const isFilteredCarsAreAvaliable = tells(Map.IS_FILTERED_CARS_ARE_AVALIBALE_POPUP, (areThere: boolean) => ({
  payload: !areThere,
}));

const tellAll = tells(Map.FETCH_CAR_CATEGORIES, (payload: Category[]) => ({ payload }));
const tellFilters = tells(Map.SET_CAR_CATEGORIES_WITH_FILTERS, (payload: Category[]) => ({ payload }));
const tellOffered = tells(Map.GET_CAR_CATEGORIES_SUCCESS, (payload: Category[]) => ({ payload }));
const tellChanged = tells(Map.UPDATE_CAR_CATEGORIES_WITH_FILTERS, (payload: Category[]) => ({ payload }));

const readCategories = (): Promise<Category[]> => getEnumByType(EnumsTypes.carCategory);
const isRoundTrip = ({ fleetid }: Category) => fleetid === ROUND_TRIP_FLEET;

type Filters = Parameters<typeof changeQuickFilterState>[0];

const roundTripFilter = (filters: Filters) => Object.values(filters).find((one) => one.v_Type === ROUND_TRIP_FILTER);

export const fetchCarCategories = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const all = await readCategories();
    const state = roundTripFilter(getState().quickFiltersReducer.filters)?.state;
    dispatch(tellAll(all));
    dispatch(tellFilters(all.filter((one) => one.id >= 0 && isRoundTrip(one)).map((one) => ({ ...one, state }))));
  } catch (error) {
    console.warn('No kinds of cars', error);
  }
};

/** Loads the kinds of cars. The server has one list for all regions. */
export const getCarCategories =
  (_region?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Map.GET_CAR_CATEGORIES });
    try {
      const all = await readCategories();
      dispatch(tellOffered(all.filter((one) => one.id > 0 && isRoundTrip(one))));
      dispatch(tellAll(all));
    } catch (error) {
      dispatch({ type: Map.GET_CAR_CATEGORIES_SUCCESS_ERROR, message: messageOf(error) } as StoreAction);
    }
  };

/**
 * Switches a kind of car on or off. The map's filter for round trips goes off with the last kind, and on with the
 * first.
 */
export const updateCarCategoriesObj =
  (categories: Category[], index: number): AppThunk =>
  (dispatch, getState) => {
    const switched = categories.map((one, at) =>
      at === index ? { ...one, state: one.state === 'active' ? 'inactive' : 'active' } : one,
    );
    const isAnyOn = switched.some(({ state }) => state === 'active');
    const { filters } = getState().quickFiltersReducer;
    const filter = roundTripFilter(filters);
    if (filter?.state === (isAnyOn ? 'inactive' : 'active')) {
      dispatch(changeQuickFilterState(filters, filter.svgName, filter.v_Type));
    }
    dispatch(tellChanged(switched));
  };
