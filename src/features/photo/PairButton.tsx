import { StyleSheet } from 'react-native';

import { BusyLabel } from '../../components/buttons/BusyLabel';
import { OncePressable } from '../../components/buttons/touchables';
import { conf } from '../../core/editions';
import { wp } from '../../core/sizes';

interface PairButtonProps {
  text: string;
  onPress: () => void;
  isOutlined?: boolean;
  isLoading?: boolean;
}

/** One of two buttons that stand side by side. */
export const PairButton = ({ text, onPress, isOutlined = false, isLoading = false }: PairButtonProps) => (
  <OncePressable
    accessibilityRole="button"
    accessibilityLabel={text}
    aria-busy={isLoading}
    disabled={isLoading}
    onPress={onPress}
    style={[
      styles.button,
      { borderColor: conf.colors.button, backgroundColor: isOutlined ? 'white' : conf.colors.button },
      isLoading && styles.busy,
    ]}
  >
    <BusyLabel
      isLoading={isLoading}
      text={text}
      style={[styles.text, { color: isOutlined ? conf.colors.button : 'white' }]}
    />
  </OncePressable>
);

const styles = StyleSheet.create({
  button: { flex: 1, height: 54, borderWidth: 1, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.5 },
  text: { fontSize: wp(100) < 350 ? 14 : 16, textAlign: 'center' },
});
