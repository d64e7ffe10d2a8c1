import { combineReducers } from 'redux';

import { GlobalActionTypes } from './actionTypes';
import type { Action } from './slice';
import { creditReducer } from './slices/credit';

const slices = combineReducers({
  creditReducer,
});

export type RootState = ReturnType<typeof slices>;

/** What a change of the active member leaves as it is. */
const keptForNextMember = [
  'db',
  'admin',
  'navigator',
  'mainReducer',
  'location',
  'paymentSettings',
  'v2MapReducer',
  'quickFiltersReducer',
];

export function rootReducer(state: RootState | undefined, action: Action): RootState {
  switch (action.type) {
    case GlobalActionTypes.USER_LOGOUT:
      return slices(undefined, action);
    case GlobalActionTypes.USER_SWITCHED:
      return slices(
        Object.fromEntries(Object.entries(state ?? {}).filter(([key]) => keptForNextMember.includes(key))),
        action,
      );
    default:
      return slices(state, action);
  }
}
