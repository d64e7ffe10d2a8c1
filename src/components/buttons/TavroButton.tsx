import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { conf } from '../../core/editions';
import { wp } from '../../core/sizes';
import { BusyLabel } from './BusyLabel';

interface TavroButtonProps {
  handleSubmitPress?: () => void;
  buttonText?: string;
  disabledCondition?: boolean;
  isLoading?: boolean;
}

/** The wide button at the foot of forms. It hands on every press, also quick ones. */
export function TavroButton({
  handleSubmitPress,
  buttonText,
  disabledCondition = false,
  isLoading = false,
}: TavroButtonProps) {
  const disabled = isLoading || disabledCondition;
  return (
    <View style={styles.box}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={buttonText}
        aria-busy={isLoading}
        disabled={disabled}
        onPress={handleSubmitPress}
        style={[styles.button, { backgroundColor: conf.colors.button, opacity: disabled ? 0.5 : 1 }]}
      >
        <BusyLabel isLoading={isLoading} text={buttonText} style={styles.label} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', marginTop: 10 },
  button: {
    width: wp(85),
    height: 54,
    borderRadius: 20,
    marginBottom: 20,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 18, color: 'white', textAlign: 'center' },
});
