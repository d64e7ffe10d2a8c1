import { GeneralActionTypes } from '../actionTypes';
import type { QuickFilterEntry } from '../records';
import { copy, from, slice } from '../slice';

interface QuickFiltersState {
  /** The region's filters by name; an empty list until they have loaded. */
  filters: Record<string, QuickFilterEntry>;
  activeQuickFilter: string[];
  checkIfVisibleVehicleAreFilterOut: boolean;
  a2aCars: boolean;
  a2bCars: boolean;
  mopeds: boolean;
  scooters: boolean;
  bikes?: boolean;
  quickFilterLayoutParms: { x: number; y: number; width: number; height: number } | null;
}

const allShown = { a2aCars: true, a2bCars: true, mopeds: true, scooters: true };

const initial: QuickFiltersState = {
  filters: [] as unknown as Record<string, QuickFilterEntry>,
  activeQuickFilter: [],
  checkIfVisibleVehicleAreFilterOut: false,
  ...allShown,
  quickFilterLayoutParms: null,
};

export const quickFiltersReducer = slice(initial, {
  // The buttons begin anew, so what the customer has hidden by them shows again.
  [GeneralActionTypes.GET_FILTERS_BY_REGION_SUCCESS]: { ...copy('filters', 'activeQuickFilter'), ...allShown },
  [GeneralActionTypes.SET_QUICK_FILTER]: { filters: from('quickFilters'), ...copy('activeQuickFilter') },
  [GeneralActionTypes.SET_QUICK_FILTER_BOOL]: copy('a2aCars', 'a2bCars', 'mopeds', 'scooters', 'bikes'),
  [GeneralActionTypes.CHECK_IF_VISIBLE_VEHICLE_FILTER_OUT]: {
    checkIfVisibleVehicleAreFilterOut: from('checkIfVisibleVehicleFilterOut'),
  },
  [GeneralActionTypes.QUICK_FILTER_LAYOUT_PARMS]: copy('quickFilterLayoutParms'),
});
