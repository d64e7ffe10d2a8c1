import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BusyLabel } from '../../../components/buttons/BusyLabel';
import { conf } from '../../../core/editions';
import { hp, TOUCHABLE_SIZE, wp } from '../../../core/sizes';

interface ReserveBarProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  isBusy?: boolean;
}

/** The one wide button under a vehicle card, over a white fade. */
export function ReserveBar({ label, onPress, disabled = false, isBusy = false }: ReserveBarProps) {
  const { bottom } = useSafeAreaInsets();
  const isOff = disabled || isBusy;
  return (
    <LinearGradient colors={['#ffffff00', '#ffffff', '#ffffff']} style={[styles.bar, { paddingBottom: bottom + hp(2) }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={isBusy}
        disabled={isOff}
        onPress={onPress}
        style={[styles.button, { backgroundColor: conf.colors.primary, opacity: isOff ? 0.5 : 1 }]}
      >
        <BusyLabel isLoading={isBusy} text={label} style={styles.label} />
      </TouchableOpacity>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: hp(3), alignItems: 'center' },
  button: {
    width: wp(85),
    height: Math.max(hp(6.6), TOUCHABLE_SIZE),
    borderRadius: 20,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 18, color: 'white', textAlign: 'center' },
});
