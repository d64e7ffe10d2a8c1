import { StyleSheet, TouchableOpacity } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { onPrimary } from '../../../core/ink';
import { creditStyles } from '../creditStyles';

export function CreditCouponApplyButton({ onPress }: { onPress: () => void }) {
  const text = useTexts();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[creditStyles.centered, styles.button]}>
      <TavroText fontWeight="600" style={styles.text}>
        {text('credit_apply_v2')}
      </TavroText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { height: '100%', minWidth: 88, paddingHorizontal: 16, backgroundColor: conf.colors.primary },
  text: { fontSize: 15, color: onPrimary },
});
