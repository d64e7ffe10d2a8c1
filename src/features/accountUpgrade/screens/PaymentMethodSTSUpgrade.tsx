import { useCallback, useState } from 'react';

import { Loaded, useLoading, useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { useAppDispatch } from '../../../store';
import { getUser } from '../../account/userData';
import { keepOnAccount } from '../../payments/card/keepOnAccount';
import { PaymentMethod } from '../../payments/card/PaymentMethod';
import { createAndUpdate } from '../subscriber/steps';

/** Shown when the card is on the account but the server doesn't know yet that this step is done. Tells it so. */
function CardAdded() {
  const dispatch = useAppDispatch();
  const goOn = useCallback(async () => {
    await dispatch(getUser());
    return dispatch(createAndUpdate('STSpaymentMethod'));
  }, [dispatch]);
  return <Loaded loading={useLoading(goOn)}>{null}</Loaded>;
}

/** Asks a subscriber for the card that pays for shared cars. */
export default function PaymentMethodSTSUpgrade() {
  const text = useTexts();
  const [isAdded, setAdded] = useState(false);
  return (
    <>
      <Header title={text('sts_add_credit_card_title', 'sts_add_credit_card_title')} />
      {isAdded ? <CardAdded /> : <PaymentMethod host="account" keep={keepOnAccount} onDone={() => setAdded(true)} />}
    </>
  );
}
