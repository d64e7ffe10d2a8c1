import type { Popup } from '../../../components/popups/popupTable';
import { GeneralActionTypes as General, OnboardingActionTypes as Onboarding, type AppThunk } from '../../../store';
import { endAttempt } from './attempt';
import { errorPopup, failurePopup, otherCardPopup, successPopup } from './hosts';

/** Closes popups about an earlier card when the page opens. */
export const closeCardPopups = (): AppThunk => (dispatch) => {
  for (const popup of [errorPopup, otherCardPopup, failurePopup, successPopup]) dispatch({ ...popup, show: false });
};

const closeError = () => {
  endAttempt();
  return { type: Onboarding.TOGGLE_ERROR_POPUP_REGISTRATION, show: false } as const;
};
const closeOther = () => {
  endAttempt();
  return { type: Onboarding.SHOW_ERROR_ANOTHER_CARD_POPUP, show: false } as const;
};
const closeFailure = () => ({ type: General.FAILED_ADD_CREDIT_CARD, show: false }) as const;

export const cardPopups: Record<string, Popup<() => void>> = {
  error: {
    isOpen: ({ onBoardingReducer }) => onBoardingReducer.isShowErrorPopup,
    title: 'failed_popup_title_registration',
    description: ({ paymentSettings }, text) =>
      text(
        paymentSettings.paymentNotificationResult?.errorCode
          ? 'error_customMessage_51'
          : 'failed_credit_card_regisrtation',
      ),
    approveText: 'btn_credit_card_regisrtation',
    onApprove: closeError,
    onDecline: closeError,
  },
  otherCard: {
    isOpen: ({ onBoardingReducer }) => onBoardingReducer.isShowErrorAnotherCardPopup,
    title: 'failed_popup_title_registration',
    description: 'error_customMessage_51',
    approveText: 'btn_credit_card_regisrtation',
    onApprove: closeOther,
    onDecline: closeOther,
  },
  failure: {
    isOpen: ({ paymentSettings }) => paymentSettings.failedAddCreditCard,
    title: 'contact_us_error_message_title',
    description: 'failed_to_add_credit_card',
    approveText: 'contact_us_error_message_action',
    onApprove: closeFailure,
    onDecline: closeFailure,
  },
  success: {
    isOpen: ({ paymentSettings }) => paymentSettings.successfullyAdded,
    title: 'contact_us_success_popup_title',
    description: 'your_credit_card_has_been_successfully_added',
    approveText: 'contact_us_success_popup_bt',
    onApprove: (leave) => (dispatch) => {
      dispatch({ type: General.SUCCESSFULLY_ADDED, show: false });
      leave();
    },
    onDecline: (leave) => (dispatch) => {
      dispatch({ type: General.SUCCESSFULLY_ADDED, show: false });
      leave();
    },
  },
};
