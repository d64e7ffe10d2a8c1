import { callServer, getTavroState, UserRepository, type UserData } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes as General, getState, type AppThunk } from '../../store';
import { readCards } from './card/readCards';

export type AccountCreditCard = NonNullable<NonNullable<UserData['accountDetails']>['creditCardList']>[number];

const accountUser = () => getState().paymentSettings.user;

/** Changes a card on the server. Then all cards are read again, also after a failure. */
const changeCard = (entry: object): AppThunk<Promise<boolean>> => {
  const { personal, accountDetails } = accountUser() ?? {};
  const body = {
    personal: { customerToken: personal?.customerToken },
    accountDetails: { accountId: accountDetails?.accountId, creditCardList: [entry] },
  };
  return async (dispatch) => {
    const done = await dispatch(
      callServer(() => UserRepository.update(body), {
        began: { type: General.TOGGLE_LOADING_PAYMENT_SETTINGS, show: true },
        succeeded: { type: General.UPDATE_CREDITCARDS_DATA },
      }),
    );
    await dispatch(readCards());
    dispatch({ type: General.TOGGLE_LOADING_PAYMENT_SETTINGS, show: false });
    return !!done;
  };
};

/** Makes this card the one that pays. */
export const updateCreditCardData = ({ paymentMethodId }: AccountCreditCard) =>
  changeCard({ paymentMethodId, isDefault: true });

export const toggleActive = (data: AccountCreditCard) => ({ type: General.PAYMENT_TOGGLE_ACTIVE, data });

/** Tells the server whether a card is in use, as the phone shows it already. */
export const updateIfCreditCardIsActive = ({ paymentMethodId, isActive }: AccountCreditCard) =>
  changeCard({ paymentMethodId, isActive });

/**
 * Takes a card into or out of use. The phone shows this at once, and shows the old state again when the server refuses.
 */
export const switchCard =
  (card: AccountCreditCard): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { isActive, paymentMethodId } = card;
    dispatch(toggleActive(card));
    if (await dispatch(updateIfCreditCardIsActive(card))) return;
    const user = accountUser();
    const cards = user?.accountDetails?.creditCardList;
    const shown = cards?.find((one) => one.paymentMethodId === paymentMethodId);
    // Only where the cards couldn't be read again: new records show what the server has.
    if (shown === card) {
      card.isActive = isActive;
      dispatch({ type: General.GET_CREDITCARDS, user: { ...user } });
    }
  };

/** Leaves the page for new cards, and reads all that a new card may have changed. */
export const getUserDataAfterCreditCardUpdate = (): AppThunk => (dispatch) => {
  Actions.pop();
  dispatch(readCards());
  dispatch(getTavroState());
};
