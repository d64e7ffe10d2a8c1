import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { attachStore, rootReducer, type AppStore } from '../store';
import { AnalyticsMiddleware } from './analytics';

/** Functions run first and go no further, so analytics hears every plain action. */
export const middleware = () => [thunk, AnalyticsMiddleware];

/** The app's one store. It lives as long as the script; a logout empties it from within. */
export const store = createStore(rootReducer, applyMiddleware(...middleware())) as unknown as AppStore;

attachStore(store);
