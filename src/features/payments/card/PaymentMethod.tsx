import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Loader, PopupsOfTable } from '../../../components';
import { isIsland } from '../../../core/editions';
import type { CardFormData } from '../../../data';
import { useAppDispatch, useAppSelector } from '../../../store';
import { hasWaitingCard, keepWaitingCard, untilTold, type Keep } from './attempt';
import { BankPage } from './BankPage';
import { Credorax } from './Credorax';
import type { HostName } from './hosts';
import { cardPopups, closeCardPopups } from './popups';
import { submitCard } from './submitCard';
import { loadTerms, type Terms } from './terms';

interface PaymentMethodProps {
  host: HostName;
  /** Stores a new card. */
  keep: Keep;
  /** The flow of the registration: "long" or "short". */
  registrationType?: string;
  /** Called when the customer has read that the card was added. */
  onDone?: () => void;
}

const noWay = () => undefined;

/**
 * Asks for a payment card: by its form, then by the bank's own page where the bank wants that. A popup tells how it
 * ended.
 */
export function PaymentMethod({ host, keep, registrationType, onDone = noWay }: PaymentMethodProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAccount = host === 'account';
  const { threedsAcsUrl, isLoading } = useAppSelector((state) =>
    isAccount ? state.paymentSettings : state.onBoardingReducer,
  );
  const [terms, setTerms] = useState<Terms>();
  // The form is emptied at the press, so without a spinner the card would seem lost.
  const [isSubmitting, setSubmitting] = useState(false);
  const isBusy = !!isLoading || isSubmitting;

  useEffect(() => {
    dispatch(closeCardPopups());
    dispatch(loadTerms(host)).then(setTerms, console.warn);
  }, [dispatch, host]);
  // In a registration the next step opens only from this page, so a card that passed meanwhile waits for the customer
  // to return.
  useEffect(() => {
    if (isFocused && !isAccount) keepWaitingCard().catch(console.warn);
  }, [isFocused, isAccount]);

  const submit = async (card: CardFormData) => {
    setSubmitting(true);
    try {
      const known = isIsland && !terms?.gateway ? await dispatch(loadTerms(host)) : terms;
      setTerms(known);
      await dispatch(submitCard({ host, keep, registrationType, card, ...known }));
      await untilTold();
    } finally {
      setSubmitting(false);
    }
  };

  return (
    <>
      {threedsAcsUrl ? (
        <BankPage address={threedsAcsUrl} />
      ) : (
        <Credorax isLoading={isBusy || (isIsland && !terms)} hasWaiting={hasWaitingCard()} onSubmitPress={submit} />
      )}
      {isAccount && <Loader visible={isBusy} />}
      <PopupsOfTable popups={cardPopups} known={onDone} />
    </>
  );
}
