import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSide, useTexts } from '../../../components';
import { useAppSelector } from '../../../store';
import { CreditTopHeader } from '../CreditTopHeader';
import { CreditDetailsText } from '../vouchers/CreditDetailsText';
import { CreditList } from '../vouchers/CreditList';

/** Lists the customer's credits, and those of the past. */
export default function CreditDetails() {
  const text = useTexts();
  const side = useSide();
  const { bottom } = useSafeAreaInsets();
  const { current, history } = useAppSelector(({ creditReducer }) => creditReducer.vouchers);
  return (
    <>
      <CreditTopHeader isInvert />
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}>
        <CreditDetailsText text={text('credit_active_credit_v2')} style={side} />
        <CreditList data={current} />
        <CreditDetailsText text={text('credit_history_v2')} style={side} />
        <CreditList data={history} isDisabled />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingHorizontal: 20, gap: 14 },
});
