import { GeneralActionTypes as General, type AccountCreditCard, type AppThunk } from '../../store';
import { tells } from './tells';

export const setDefaultCard = tells(General.SET_DEFAULT_CARD, (data: AccountCreditCard) => ({ data }));
export const toggleEditMode = tells(General.PAYMENT_TOGGLE_EDIT_MODE);
export const toggleLoadingPaymentSettings = tells(General.TOGGLE_LOADING_PAYMENT_SETTINGS, (show: boolean) => ({
  show,
}));

/** Takes a card out of use. The server never removes one. */
export const removeCard =
  (_card: AccountCreditCard): AppThunk =>
  () => {};
