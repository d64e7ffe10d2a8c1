import { VehicleType } from '../../../core/operatorNumbers';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { MapActionTypes as Map, type AppThunk, type RootState } from '../../../store';
import { POPUP_APPEARED, readAttemptId, reportStep, TAP_TO_CREATE, traceStep } from '../../reports/roadReports';
import { confirmA2BReservation } from '../../reserving/confirmReservation';
import { closeConfirmA2BReservationScreen } from '../../reserving/popupFlags';

const UNTIL_RESERVED = 1000;
const DECLINED = 'tap on cancel - not create reservation';

/** The time between the customer's approval and the reservation. */
let countdown: ReturnType<typeof setTimeout> | undefined;

export const reportConfirmation = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await readAttemptId()) dispatch(reportStep(POPUP_APPEARED, 'Popup -> confirm reservation'));
};

/** What kind of vehicle the customer is about to reserve. */
export const wantedKind = ({ v2showResultMapReducer: map }: RootState) =>
  map.selectedMarker?.vType || map.a2BSelectedCar?.vType || VehicleType.car;

const reserve =
  (cardSheet: BottomSheetRef): AppThunk =>
  (dispatch, getState) => {
    countdown = undefined;
    const { db, v2showResultMapReducer: map } = getState();
    const car = map.selectedCarBeforeLogin ?? map.a2BSelectedCar;
    if (!map.showA2BConfirmReservation || !car) return;
    dispatch(confirmA2BReservation(car, db.user, wantedKind(getState()), cardSheet));
  };

/** Reserves after a moment in which the customer can think again. The popup shows a spinner meanwhile. */
export const approveReservation =
  (cardSheet: BottomSheetRef): AppThunk =>
  (dispatch) => {
    clearTimeout(countdown);
    countdown = setTimeout(() => dispatch(reserve(cardSheet)), UNTIL_RESERVED);
    dispatch({ type: Map.RESERVE_CAR });
    dispatch(reportStep(TAP_TO_CREATE, 'tap on confirm reservation', '/Reservations/Create'));
  };

const reportDecline = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const trace = await dispatch(traceStep('tap_on_cancel_reservation_popup_a2b', DECLINED));
    await dispatch(reportStep(TAP_TO_CREATE, DECLINED));
    trace.stop();
  } catch (error) {
    console.error('renderConfirmA2BReservationPopup trace faild', error);
  }
};

/**
 * Stops before anything is reserved. When the request is on its way to the server already, its answer closes the popup.
 */
export const declineReservation = (): AppThunk => (dispatch, getState) => {
  if (getState().v2showResultMapReducer.loading && !countdown) return;
  clearTimeout(countdown);
  countdown = undefined;
  dispatch(closeConfirmA2BReservationScreen());
  dispatch(reportDecline());
};
