import { callServer, getTavroState, UserRepository, type UserData } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes as General, getState, type AppThunk } from '../../store';
import { readCards } from './card/readCards';

export type AccountCreditCard = NonNullable<NonNullable<UserData['accountDetails']>['creditCardList']>[number];

const accountUser = () => getState().paymentSettings.user;

/** Changes one card on the server; all of them are read anew, whatever became of it. */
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

/** Pays from now on with this card. */
export const updateCreditCardData = ({ paymentMethodId }: AccountCreditCard) =>
  changeCard({ paymentMethodId, isDefault: true });

export const toggleActive = (data: AccountCreditCard) => ({ type: General.PAYMENT_TOGGLE_ACTIVE, data });

/** Tells the server whether a card is in use, as the phone shows it by now. */
export const updateIfCreditCardIsActive = ({ paymentMethodId, isActive }: AccountCreditCard) =>
  changeCard({ paymentMethodId, isActive });

/** Takes a card in or out of use; the phone shows it at once, and takes it back when the server refuses. */
export const switchCard =
  (card: AccountCreditCard): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { isActive, paymentMethodId } = card;
    dispatch(toggleActive(card));
    if (await dispatch(updateIfCreditCardIsActive(card))) return;
    const user = accountUser();
    const cards = user?.accountDetails?.creditCardList;
    const shown = cards?.find((one) => one.paymentMethodId === paymentMethodId);
    // What the server has been asked for since then counts more.
    if (shown === card) {
      card.isActive = isActive;
      dispatch({ type: General.GET_CREDITCARDS, user: { ...user } });
    }
  };

/** Back from the page for new cards; behind the customer's back all that a card can change is read anew. */
export const getUserDataAfterCreditCardUpdate = (): AppThunk => (dispatch) => {
  Actions.pop();
  dispatch(readCards());
  dispatch(getTavroState());
};
