import { GeneralActionTypes as General, type AppThunk, type QuickFilterEntry, type RootState } from '../../../store';

type Filters = Record<string, QuickFilterEntry>;
type Layout = NonNullable<RootState['quickFiltersReducer']['quickFilterLayoutParms']>;

const pressed: Partial<Record<QuickFilterEntry['state'], QuickFilterEntry['state']>> = {
  active: 'inactive',
  inactive: 'active',
};

/** The flag that a filter changes, by the kind of its vehicles. */
const FLAGS = { '1a2a': 'a2aCars', '1a2b': 'a2bCars', '2moped': 'mopeds', '3scooter': 'scooters' } as const;

const isKnown = (kind: string): kind is keyof typeof FLAGS => kind in FLAGS;

export const changeQuickFilterState =
  (filters: Filters, name: string, kind: string): AppThunk =>
  (dispatch, getState) => {
    const { activeQuickFilter = [], a2aCars, a2bCars, mopeds, scooters } = getState().quickFiltersReducer;
    const flags = { a2aCars, a2bCars, mopeds, scooters };
    if (isKnown(kind)) flags[FLAGS[kind]] = !flags[FLAGS[kind]];
    dispatch({
      type: General.SET_QUICK_FILTER,
      quickFilters: Object.fromEntries(
        Object.entries(filters).map(([key, entry]) => [
          key,
          entry.svgName === name ? { ...entry, state: pressed[entry.state] ?? entry.state } : entry,
        ]),
      ),
      activeQuickFilter: activeQuickFilter.includes(name)
        ? activeQuickFilter.filter((one) => one !== name)
        : [name, ...activeQuickFilter],
    });
    dispatch({ type: General.SET_QUICK_FILTER_BOOL, ...flags });
  };

export const saveQuickFilterLayoutParms = (quickFilterLayoutParms: Layout) => ({
  type: General.QUICK_FILTER_LAYOUT_PARMS,
  quickFilterLayoutParms,
});

/** Tells the store which round-trip card is shown. */
export const setCurrentIndex = (currentIndex: number) => ({ type: General.SET_CURRENT_CAR_INDEX, currentIndex });
