import { useEffect } from 'react';

import { SceneHeader } from '../../../components';
import { getState, useAppDispatch } from '../../../store';
import { addCreditCard } from '../addCardPrompt';
import { keepOnAccount } from '../card/keepOnAccount';
import { PaymentMethod } from '../card/PaymentMethod';
import { getUserDataAfterCreditCardUpdate } from '../cardList';
import { shouldShowAddCreditCardPopUp } from '../missingCard';

const UNTIL_SEEN = 500;

/** Adds a payment card to the customer's account. */
export default function AddCreditCard() {
  const dispatch = useAppDispatch();
  const leave = () => dispatch(getUserDataAfterCreditCardUpdate());

  useEffect(() => {
    // This customer has signed in but has no card yet.
    if (!getState().paymentSettings.showAddCreditCardPopupFlag) return undefined;
    let timer = setTimeout(() => {
      timer = dispatch(addCreditCard(true));
    }, UNTIL_SEEN);
    return () => {
      clearTimeout(timer);
      dispatch(shouldShowAddCreditCardPopUp(false));
    };
  }, [dispatch]);

  return (
    <>
      <SceneHeader title="add_credit_card_screen_title" onPress={leave} />
      <PaymentMethod host="account" keep={keepOnAccount} onDone={leave} />
    </>
  );
}
