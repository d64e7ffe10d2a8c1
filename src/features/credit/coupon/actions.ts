import { NoAnswerError } from '../../../core/noAnswer';
import { noInternet } from '../../../core/noInternet';
import { messageOf } from '../../../core/utils';
import { callServer, refusalCode, ReservationRepository } from '../../../data';
import { saysDone } from '../../../data/api/call';
import { GeneralActionTypes as General, type AppThunk } from '../../../store';
import { creditCame, customerNow, readTotal } from '../awaitedCredit';
import { getAllCreditDetails } from '../creditDetails';

/** How long the customer sees whether a coupon was valid. */
const SHOWN = 5000;

let hiding: ReturnType<typeof setTimeout> | undefined;

export const couponChange = (text: string | null) => ({ type: General.CHANGE_PROMOCOUPON, payload: text ?? '' });

/**
 * The server gives credit for a coupon once. Only the credit itself shows whether it did. The answer may get lost, or
 * come from something else. Even a refusal may be wrong: phones and proxies repeat a GET, and the second answer says
 * that the coupon was used before.
 */
async function redeem(code: string) {
  const customer = customerNow();
  // When the credit can't be read, the coupon isn't sent, so it mustn't be called wrong.
  const before = await readTotal(customer).catch(() => {
    throw new NoAnswerError();
  });
  let refusal: unknown;
  const answer: unknown = await ReservationRepository.checkCoupon(code).catch((error) => {
    // A gateway that gave up, or has too much to do, says nothing about the coupon.
    if (refusalCode(error) > 0) refusal = error;
  });
  const came = (await readTotal(customer).catch(() => before)) - before;
  await creditCame(came);
  if (came > 0) return answer;
  if (refusal) throw refusal;
  // The credit may come later, or the coupon be good for something else.
  const isServers = answer !== undefined && (typeof answer === 'object' || saysDone(answer));
  if (!isServers) throw new NoAnswerError();
  return answer;
}

/** Changes a coupon into credit. */
export const onApply =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isLoading, couponValid, isShowValidityStatus } = getState().referral;
    // A good code leaves the field at once: the second of two quick presses would call it wrong.
    const isTaken = !code && couponValid === true && isShowValidityStatus;
    if (isLoading || isTaken) return;
    clearTimeout(hiding);
    let isLost = false;
    await dispatch(
      callServer(() => redeem(code), {
        began: { type: General.APPLY_PROMOCOUPON_CODE },
        succeeded: (payload) => (dispatch) => {
          dispatch(getAllCreditDetails());
          dispatch({ type: General.APPLY_PROMOCOUPON_CODE_SUCCESS, payload });
        },
        failed(error) {
          isLost = error instanceof NoAnswerError;
          const payload = isLost ? noInternet().message : undefined;
          return { type: General.APPLY_PROMOCOUPON_CODE_ERROR, message: messageOf(error), payload };
        },
        refusals: 'untold',
      }),
    );
    // Empty when another member is active by now, who has nothing to do with this coupon.
    if (getState().referral.couponValid === '') return;
    if (isLost) dispatch(couponChange(code));
    dispatch({ type: General.SHOW_PROMOCOUPON_VALIDITY, payload: true });
    hiding = setTimeout(() => dispatch({ type: General.SHOW_PROMOCOUPON_VALIDITY, payload: false }), SHOWN);
  };
