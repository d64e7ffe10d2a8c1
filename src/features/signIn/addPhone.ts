import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { answered, refusalCode, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { DbActionTypes as Db, type AppDispatch, type AppThunk } from '../../store';
import { VERIFY_PHONE_ENUM } from '../account/userData';
import { tellCodeSent } from '../registration/phoneSteps';
import { loginWithRefreshToken } from './loginActions';

const WRONG_CODE = 4453;

const finishVerifyPhoneFlow = (status: string) => ({ type: Db.FINISH_VERIFY_PHONE_FLOW, status });

/** Shows or hides the popup about the customer's phone number. */
export const toggleVerifyPhonePopupAction =
  (visible: boolean, isResetting = false): AppThunk =>
  (dispatch) => {
    dispatch({ type: Db.TOGGLE_VERIFY_PHONE_POPUP, visible });
    if (isResetting) dispatch(finishVerifyPhoneFlow('pending'));
  };

/** Tells a refusal on the map. Without an answer the customer stays on the page, and may press again. */
function tellFailure(dispatch: AppDispatch, error: unknown, isLeft = false) {
  if (error instanceof NoAnswerError || error instanceof SignedOutError) {
    showCustomMessage(error);
    return;
  }
  dispatch(finishVerifyPhoneFlow('faild'));
  dispatch(toggleVerifyPhonePopupAction(true));
  if (!isLeft) Actions.main();
}

/** Sends a code to a number that the signed-in customer wants to add, and opens the page for it. */
export const sendOTP =
  (phone: string, isResend = false): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const isLeft = () => Actions.currentScene() !== askedFrom;
    try {
      const answer = await UserRepository.sendOTPToVerifyUserPhone(phone);
      if (isLeft()) return answer;
      if (isResend) tellCodeSent(phone);
      else Actions.AddUserPhoneOTPPage({ phone: phone.slice(1) });
      return answer;
    } catch (error) {
      if (!isLeft()) tellFailure(dispatch, error);
      return undefined;
    }
  };

/** The number whose check or following login got no answer. The server may have added it already. */
let unsure = '';

async function isAccepted(phone: string, code: string) {
  if (unsure === phone) {
    const { data } = await answered(UserRepository.getUserData());
    if (data.personal?.convertPhoneLoginActionTypeId === VERIFY_PHONE_ENUM.CONVERTED) return true;
  }
  unsure = phone;
  return UserRepository.verifyOTPToVerifyUserPhone(phone, code);
}

/**
 * Checks the code. With a right one the customer signs in by this phone number from then on. Resolves with true, with
 * false for a wrong code, and with nothing after a failure.
 */
export const verifyOTOP =
  (phone: string, code: string): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const isLeft = () => Actions.currentScene() !== askedFrom;
    try {
      if (!(await isAccepted(phone, code))) return false;
      const user = await UserRepository.getFirst();
      if (!user?.token) throw new Error('Nobody is signed in');
      const tellSuccess = () => {
        unsure = '';
        dispatch(finishVerifyPhoneFlow('finished'));
        dispatch(toggleVerifyPhonePopupAction(true));
      };
      const routing = isLeft() && 'return';
      dispatch(
        loginWithRefreshToken(user.token, user.refreshToken ?? '', null, user.userName, null, routing, tellSuccess),
      );
      return true;
    } catch (error) {
      if (refusalCode(error) === WRONG_CODE) return false;
      tellFailure(dispatch, error, isLeft());
      return undefined;
    }
  };
