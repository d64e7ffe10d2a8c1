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
  /** Stores a card that was taken. */
  keep: Keep;
  /** By which flow somebody registers: "long" or "short". */
  registrationType?: string;
  /** Leaves the page after "The card was added". */
  onDone?: () => void;
}

const noWay = () => undefined;

/** Takes a payment card: its form, then the bank's own page where the bank wants to ask, then how it ended. */
export function PaymentMethod({ host, keep, registrationType, onDone = noWay }: PaymentMethodProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAccount = host === 'account';
  const { threedsAcsUrl, isLoading } = useAppSelector((state) =>
    isAccount ? state.paymentSettings : state.onBoardingReducer,
  );
  const [terms, setTerms] = useState<Terms>();
  // The form is empty from the press on: without a sign of work it seems to have lost the card.
  const [isSubmitting, setSubmitting] = useState(false);
  const isBusy = !!isLoading || isSubmitting;

  useEffect(() => {
    dispatch(closeCardPopups());
    dispatch(loadTerms(host)).then(setTerms, console.warn);
  }, [dispatch, host]);
  // A registration goes on from its own page alone: a card that passed meanwhile waits for it.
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
