import { isAxiosError } from 'axios';

import { showCustomMessage, showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { translation } from '../../core/texts';
import { messageOf } from '../../core/utils';
import { asCustomer, ReservationRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

const OFFER_OVER = 4426;
const NOT_BOUGHT = 4425;

const bought = { isPurchaseSuccess: true, errorPurchase: false, errorCode: null };
const notBought = { isPurchaseSuccess: false, errorPurchase: true };

const tell = (type: 'success' | 'error', text1: string, text2: string) =>
  showToast({ type, text1: translation(text1), text2: translation(text2), autoHide: true });

const tellBought = () => tell('success', 'a2a_green_toster_title', 'waver_insurance_toaster_message');
const tellNotBought = () => tell('error', 'error_customMessage_error', 'waver_insurance_toaster_message_error');

/** Buys the waiver that was offered for this ride. After a failure the same offer can be accepted again. */
export const purchaseWaiver = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { IamHereReducer, tavroStateManager } = getState();
  const { isLoading, waverData, purchaseWaver: last } = IamHereReducer;
  if (isLoading) return;
  const offer = waverData?.waiverId ? waverData : last?.offer;
  const reservationId = offer?.reservationId ?? tavroStateManager.tavroState[0]?.reservationId;
  const succeed = (answer: object) => {
    tellBought();
    dispatch({ type: Ride.PURCHASE_WAIVER_SUCCESS, payload: { ...answer, ...bought } });
  };

  dispatch({ type: Ride.PURCHASE_WAIVER_REQUEST });
  try {
    const request = { reservationId, waiverId: offer?.waiverId as number };
    const { data, status } = await asCustomer(() => ReservationRepository.purchaseWaiverInsurance(request));
    if (data === 'ok' && status === 200) {
      succeed({ data, status });
      return;
    }
    const errorCode = Number(data) === OFFER_OVER ? OFFER_OVER : NOT_BOUGHT;
    tellNotBought();
    dispatch({ type: Ride.PURCHASE_WAIVER_FAIL, payload: { data, status, ...notBought, errorCode, offer } });
  } catch (error) {
    const errorCode = isAxiosError(error) ? error.response?.data : undefined;
    // The server sells it once: the purchase whose answer got lost went well.
    if (errorCode === OFFER_OVER && last?.isLost) {
      succeed({});
      return;
    }
    const isLost = error instanceof NoAnswerError;
    if (isLost) showCustomMessage(error);
    else tellNotBought();
    const message = messageOf(error) ?? 'server error';
    dispatch({ type: Ride.PURCHASE_WAIVER_FAIL, payload: { ...notBought, message, errorCode, offer, isLost } });
  }
};
