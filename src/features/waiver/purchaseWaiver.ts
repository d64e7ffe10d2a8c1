import { isAxiosError } from 'axios';

import { showCustomMessage, showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { translation } from '../../core/texts';
import { messageOf } from '../../core/utils';
import { asCustomer, ReservationRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

const OFFER_OVER = 4426;
const NOT_BOUGHT = 4425;

const notBought = { isPurchaseSuccess: false, errorPurchase: true };

const tell = (type: 'success' | 'error' | 'info', text1: string, text2: string) =>
  showToast({ type, text1: translation(text1), text1NumberOfLines: 2, text2: translation(text2), autoHide: true });

const tellNotBought = () => tell('error', 'error_customMessage_error', 'waver_insurance_toaster_message_error');

/** An answer got lost, and no later one told what became of the purchase. */
const tellUnknown = () => tell('info', 'waver_insurance_toaster_unknown_title', 'waver_insurance_toaster_unknown');

/** Takes the offer away. Whoever accepted it and got no answer may pay for the cover. */
export const closeOffer = (): AppThunk => (dispatch, getState) => {
  if (getState().IamHereReducer.purchaseWaver?.isLost) tellUnknown();
  dispatch({ type: Ride.PURCHASE_WAIVER_RESET });
};

/** Whether the server still offers a waiver. Without an answer it counts as gone. */
const isOffered = (reservationId = 0) =>
  ReservationRepository.getWaiverInsuranceOffer(reservationId).then(
    ({ length }) => length > 0,
    () => false,
  );

/** Buys the waiver that was offered for this ride. After a failure the same offer can be accepted again. */
export const purchaseWaiver = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { IamHereReducer, tavroStateManager } = getState();
  const { isLoading, waverData, purchaseWaver: last } = IamHereReducer;
  if (isLoading) return;
  const offer = waverData?.waiverId ? waverData : last?.offer;
  const reservationId = offer?.reservationId ?? tavroStateManager.tavroState[0]?.reservationId;
  const fail = async (failure: { errorCode?: unknown; [field: string]: unknown }, isLost = false) => {
    const isOver = failure.errorCode === OFFER_OVER;
    // An earlier press without an answer may have bought it. So may this one: phones and proxies repeat a call, and only
    // the second answer arrives.
    if (isOver && (last?.isLost || !(await isOffered(reservationId)))) tellUnknown();
    else if (!isLost) tellNotBought();
    const payload = { ...notBought, ...failure, offer, isLost: !isOver && (isLost || !!last?.isLost) };
    dispatch({ type: Ride.PURCHASE_WAIVER_FAIL, payload });
  };

  dispatch({ type: Ride.PURCHASE_WAIVER_REQUEST });
  try {
    const request = { reservationId, waiverId: offer?.waiverId as number };
    const { data, status } = await asCustomer(() => ReservationRepository.purchaseWaiverInsurance(request));
    if (data !== 'ok' || status !== 200) {
      await fail({ data, status, errorCode: Number(data) === OFFER_OVER ? OFFER_OVER : NOT_BOUGHT });
      return;
    }
    tell('success', 'a2a_green_toster_title', 'waver_insurance_toaster_message');
    const payload = { data, status, isPurchaseSuccess: true, errorPurchase: false, errorCode: null };
    dispatch({ type: Ride.PURCHASE_WAIVER_SUCCESS, payload });
  } catch (error) {
    if (error instanceof SignedOutError) {
      // The popup would lie over the login. The offer comes up again on the way into the ride.
      dispatch({ type: Ride.TOGGLE_LOADER, payload: false });
      dispatch({ type: Ride.HIDE_WAIVER_POPUP });
      return;
    }
    const isLost = error instanceof NoAnswerError;
    if (isLost) showCustomMessage(error);
    const errorCode = isAxiosError(error) ? error.response?.data : undefined;
    await fail({ message: messageOf(error) ?? 'server error', errorCode }, isLost);
  }
};
