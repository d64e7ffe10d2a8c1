import type { Middleware } from 'redux';

import type { Action, RootState } from '../../store';
import { AnalyticsManager } from './analyticsManager';

/** Reports what customers do, from the state as it was before. Whatever fails in it, the action goes on. */
export const AnalyticsMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  try {
    AnalyticsManager.filterEvents(action as Action, store);
  } catch (error) {
    console.warn('An analytics event was dropped', error instanceof Error ? error.message : error);
  }
  return next(action);
};
