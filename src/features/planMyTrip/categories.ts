import { isMain } from '../../core/editions';
import { RegionId } from '../../core/operatorNumbers';
import { VehiclesRepository } from '../../data';
import { MapActionTypes as Map, type AppThunk } from '../../store';

/** Loads the kinds of cars to search for, and tells whether they came. Without an answer the old ones stay. */
export const fetchA2ACategories = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const region = getState().mainReducer.selectedRegion ?? RegionId.ostrel;
  try {
    const carsCategoryData = await VehiclesRepository.getA2ACategories(isMain ? RegionId.dorvia : region);
    dispatch({ type: Map.GET_A2A_CATEGORIES_SUCCESS, carsCategoryData });
    return true;
  } catch (error) {
    console.warn('No car categories', error);
    dispatch({ type: Map.GET_A2A_CATEGORIES_FAIL });
    return false;
  }
};
