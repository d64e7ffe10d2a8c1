import { StyleSheet } from 'react-native';

import { BusyLabel } from '../../components/buttons/BusyLabel';
import { OncePressable } from '../../components/buttons/touchables';
import { conf } from '../../core/editions';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  isPale?: boolean;
  isLoading?: boolean;
}

/** What leads on from a login page. */
export const MainButton = ({ text, onPress, disabled = false, isPale = false, isLoading = false }: MainButtonProps) => (
  <OncePressable
    accessibilityRole="button"
    accessibilityLabel={text}
    accessibilityState={{ disabled, busy: isLoading }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, { backgroundColor: conf.colors.button, opacity: isPale ? 0.5 : 1 }]}
  >
    <BusyLabel isLoading={isLoading} text={text} style={styles.label} />
  </OncePressable>
);

const styles = StyleSheet.create({
  button: { height: 54, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 18, color: '#ffffff', textAlign: 'center' },
});
