import { registrationCard } from '../../../data/repositories/cardBodies';
import { PaymentMethod } from '../../payments/card/PaymentMethod';
import { SHORT } from '../flows';
import { useStep, type StepParams } from '../useStep';

/** Asks for the payment card of the newcomer. */
export default function Card({ params }: { params?: StepParams }) {
  const { source, goOn } = useStep('card', params);
  return (
    <PaymentMethod
      host="registration"
      registrationType={source === SHORT ? 'short' : 'long'}
      keep={(card, isAgain) => goOn(registrationCard(card), isAgain)}
    />
  );
}
