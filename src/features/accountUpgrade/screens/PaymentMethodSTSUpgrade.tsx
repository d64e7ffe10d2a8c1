import { useCallback, useState } from 'react';

import { Loaded, useLoading, useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { useAppDispatch } from '../../../store';
import { getUser } from '../../account/userData';
import { keepOnAccount } from '../../payments/card/keepOnAccount';
import { PaymentMethod } from '../../payments/card/PaymentMethod';
import { createAndUpdate } from '../subscriber/steps';

/** The card is on the account: only the server has to hear that the step is done. */
function CardAdded() {
  const dispatch = useAppDispatch();
  const goOn = useCallback(async () => {
    await dispatch(getUser());
    return dispatch(createAndUpdate('STSpaymentMethod'));
  }, [dispatch]);
  return <Loaded loading={useLoading(goOn)}>{null}</Loaded>;
}

/** The card by which a subscriber pays for shared cars. */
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
