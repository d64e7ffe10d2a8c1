import type { ConfigType } from 'dayjs';

import { messageOf } from '../../core/utils';
import { callServer, ReservationRepository, PROJECT_TYPE_A2A } from '../../data';
import { refusalCode } from '../../data/refusals';
import { Actions } from '../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type StoreAction } from '../../store';

type Time = string | Date;
type Card = Record<string, any>;

/** What the store keeps for a summary with coupon, card and times: no page of the app shows them at present. */

export const couponChange = (payload: string) => ({ type: Map.COUPON_CHANGE, payload });
export const openDatePicker = (isReturn: boolean) => ({ type: Map.RESERVATION_SUMMARY_DATEPICKER_OPEN, isReturn });
export const closeDatePicker = (time?: Time, isReturn?: boolean) => ({
  type: Map.RESERVATION_SUMMARY_DATEPICKER_CLOSE,
  ...(time && { [isReturn ? 'returnTime' : 'departureTime']: time }),
});
export const changeDefaultCreditCard = (payload: Card) => ({ type: Map.CHANGE_DEFAULT_CREDIT_CARD, payload });
export const declineSuccessPopup = () => ({ type: Map.DECLINE_RESERVATION_SUCCESS_POPUP });
export const openCreditCardSlider = () => ({ type: Map.OPEN_CREDIT_CARD_SLIDER });
export const closeCreditCardSlider = (payload: Card) => ({ type: Map.CLOSE_CREDIT_CARD_SLIDER, payload });
export const initReturnDepartureTime = (times: { returnTime: Time; departureTime: Time }) => ({
  type: Map.RESERVATION_INFO_INIT_RETURN_DEPARTURE_TIME,
  ...times,
});

export const applyCoupon =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      callServer(() => ReservationRepository.checkCoupon(code), {
        began: { type: Map.APPLY_COUPON },
        succeeded: ({ message }) => ({ type: Map.APPLY_COUPON_SUCCESS, payload: message }),
        failed: (error) => ({ type: Map.APPLY_COUPON_FAILURE, payload: refusalCode(error) }),
        refusals: 'untold',
      }),
    );
  };

/** Asks for the price of a reservation with other times. When there is no answer, it counts as having no price. */
export const recalculatePrice =
  ({ car }: { car: { id: number } }, end: string, start: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = { carID: car.id, end, start, projectType: PROJECT_TYPE_A2A };
    const price = await ReservationRepository.calculate(request).catch(() => null);
    dispatch({ type: Map.RESERVE_CAR_A2A_UPDATE_PRICE_SUCCESS, price } as unknown as StoreAction);
  };

export const getNextReservation =
  (carId: number, requestDate?: ConfigType): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const found = await dispatch(
      callServer(() => ReservationRepository.getNextReservation(carId, requestDate), {
        began: { type: Map.GET_NEXT_RESERVATION },
        succeeded: (payload) => ({ type: Map.GET_NEXT_RESERVATION_SUCCESS, payload: payload ?? null }),
        failed: (error) => ({ type: Map.GET_NEXT_RESERVATION_ERROR, message: messageOf(error) }),
      }),
    );
    if (!found) Actions.pop();
  };
