import { DatesUtils } from '../../core/dates';
import { GeneralActionTypes as General, GlobalActionTypes } from '../actionTypes';
import type { AccountCreditCard, PaymentNotificationResult, UserData } from '../records';
import { type Action, copy, flip, from, slice } from '../slice';

const initial = {
  isLoading: false,
  isEditingMode: false,
  /** As the last load returned it; its card records are shared with the signed-in user. */
  user: null as UserData | null,
  showAddCreditCardPopup: false,
  showAddCreditCardPopupCreateReservation: false,
  successfullyAdded: null as boolean | null,
  failedAddCreditCard: null as boolean | null,
  threedsAcsUrl: null as string | null,
  isShowErrorPopup: false,
  creditCardList: [] as AccountCreditCard[],
  CCCompanyTypeId: null as string | null,
  paymentNotificationResult: null as PaymentNotificationResult | null,
  showAddCreditCardPopupFlag: false,
  threeDSServerTransID: null as string | null,
  tempToken: null as string | null,
  validityDate: null as string | null,
};

type State = typeof initial;

const validity = ({ creditValidity }: AccountCreditCard) =>
  DatesUtils.validateCreditDate(creditValidity?.slice(0, 2), creditValidity?.slice(2, 7));

/**
 * Lets `change` alter the card records themselves, and tell whether there is something to save. The sender then reads
 * the new flags from the record in its action.
 */
const changeCard =
  (change: (card: AccountCreditCard, cards: AccountCreditCard[], sent: AccountCreditCard) => boolean) =>
  (state: State, { data }: Action): State => {
    const cards = state.user?.accountDetails?.creditCardList ?? [];
    const card = cards.find(({ creditCardToken }) => creditCardToken === data.creditCardToken);
    if (!card) return state;
    const isEdited = change(card, cards, data);
    return { ...state, user: { ...state.user }, isEditingMode: isEdited || state.isEditingMode };
  };

const toggleActive = changeCard((card, _cards, sent) => {
  const canChange = card.isActive ? !card.isDefault : validity(sent) > DatesUtils.WILL_EXPIRED_THIS_MONTE;
  if (canChange) card.isActive = !card.isActive;
  return canChange;
});

const setDefault = changeCard((card, cards, sent) => {
  if (!card.isActive || validity(sent) === DatesUtils.EXPIRED) return false;
  const wasDefault = card.isDefault;
  for (const each of cards) each.isDefault = each === card;
  return !wasDefault;
});

export const paymentSettings = slice(initial, {
  // The cards are those of the next member by now. A card that the member before was about to add is forgotten.
  [GlobalActionTypes.USER_SWITCHED]: (state, _action, first) =>
    state.isLoading || state.threedsAcsUrl ? { ...first, user: state.user } : state,
  [General.GET_CREDITCARDS]: copy('user'),
  [General.UPDATE_CREDITCARDS_DATA]: { isEditingMode: false },
  [General.PAYMENT_TOGGLE_ACTIVE]: toggleActive,
  [General.SET_DEFAULT_CARD]: setDefault,
  [General.PAYMENT_TOGGLE_EDIT_MODE]: flip('isEditingMode'),
  [General.PAYMENT_CARD_REMOVE]: { isLoading: true },
  [General.PAYMENT_CARD_REMOVE_FAIL]: { isLoading: false },
  [General.PAYMENT_CARD_REMOVE_SUCCESS]: { isLoading: false },
  [General.TOGGLE_LOADING_PAYMENT_SETTINGS]: { isLoading: from('show') },

  [General.SHOW_ADD_CREDIT_CARD_POPUP]: { showAddCreditCardPopup: true },
  [General.HIDE_ADD_CREDIT_CARD_POPUP]: { showAddCreditCardPopup: false },
  [General.SHOW_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION]: { showAddCreditCardPopupCreateReservation: true },
  [General.HIDE_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION]: { showAddCreditCardPopupCreateReservation: false },
  [General.SHOULD_SHOW_ADD_CREDIT_CARD_POPUP_FLAG]: copy('showAddCreditCardPopupFlag'),

  [General.TOGGLE_LOADING_REGISTRATION_ADD_CREDIT]: { isLoading: from('show') },
  [General.TOGGLE_ERROR_POPUP_REGISTRATION_ADD_CREDIT]: { isShowErrorPopup: from('show') },
  [General.SUCCESSFULLY_ADDED]: { successfullyAdded: from('show') },
  [General.FAILED_ADD_CREDIT_CARD]: { failedAddCreditCard: from('show') },
  [General.SAVE_3D_URL_ADD_CREDIT]: { ...copy('threedsAcsUrl'), isLoading: false },
  [General.SAVE_3D_URL_ADD_CREDIT_RIVHIT]: {
    ...copy('threedsAcsUrl', 'threeDSServerTransID', 'validityDate'),
    tempToken: from('token'),
    isLoading: false,
  },
  [General.SAVE_CCCOMPANY_TYPE_ID]: copy('CCCompanyTypeId'),
  [General.SAVE_PAYMENT_NOTIFICATION_RESULT]: copy('paymentNotificationResult'),
  [General.RESET_PAYMENT_NOTIFICATION_RESULT]: { paymentNotificationResult: null },
});
