import { StyleSheet, View } from 'react-native';

import { registrationCard } from '../../../data/repositories/cardBodies';
import { PaymentMethod } from '../../payments/card/PaymentMethod';
import { SHORT } from '../flows';
import { useStep, type StepParams } from '../useStep';

/** The card that the newcomer will pay with. */
export default function Card({ params }: { params?: StepParams }) {
  const { source, goOn } = useStep('card', params);
  return (
    <View style={styles.page}>
      <PaymentMethod
        host="registration"
        registrationType={source === SHORT ? 'short' : 'long'}
        keep={(card, isAgain) => goOn(registrationCard(card), isAgain)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#ffffff' } });
