import { useDispatch, useSelector } from 'react-redux';
import type { Store } from 'redux';

import type { RootState } from './rootReducer';
import type { Action } from './slice';
import type { StoreAction } from './storeAction';

export * from './actionTypes';
export { rootReducer, type RootState } from './rootReducer';
export type * from './records';
export type { Action } from './slice';
export type { StoreAction } from './storeAction';
export type { LegalText } from './slices/account';
export { closeBleBottomSheet, openBleBottomSheet, resetBleBottomSheet } from './slices/bleBottomSheet';
export { colorsByVType, svgByVType } from './slices/credit';
export { departureTimeDate, returnTimeDate } from './slices/midTerm';
export type { InvoiceEntry } from './slices/invoices';
export type { CreditPackage } from './slices/packages';
export { radarSpan, radarStatus } from './slices/radar';
export type { LastReservationInfo } from './slices/ride';
export { Loader } from './slices/rides';
export { daysSelection, DURATION_TYPE } from './slices/roundTripSearch';
export type { AdminSettings, SettingName } from './settings';

export type AppDispatch = <Sent extends StoreAction | AppThunk<any>>(
  sent: Sent,
) => Sent extends (...store: any[]) => infer Result ? Result : Sent;
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;
export type AppStore = Store<RootState, Action> & { dispatch: AppDispatch };

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch as () => AppDispatch;

let store: AppStore;

/** Makes the store known to code outside components. */
export function attachStore(created: AppStore) {
  store = created;
}

export const getState = () => store.getState();
export const dispatch: AppDispatch = (action: any) => store.dispatch(action);
