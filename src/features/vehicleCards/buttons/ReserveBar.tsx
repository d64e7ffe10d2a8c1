import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BusyLabel } from '../../../components/buttons/BusyLabel';
import { conf } from '../../../core/editions';
import { hp, TOUCHABLE_SIZE, wp } from '../../../core/sizes';
import { CARD_SLIDE } from '../motion';

const FADE = 100;

/** Comes once the card stands, and leaves before it is gone. */
const entering = FadeIn.delay(CARD_SLIDE).duration(FADE);
const exiting = FadeOut.duration(FADE);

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
    <Animated.View entering={entering} exiting={exiting} style={styles.place}>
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
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { paddingTop: hp(3), alignItems: 'center' },
  button: {
    width: wp(85),
    height: Math.max(hp(6.6), TOUCHABLE_SIZE),
    borderRadius: 20,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 18, color: 'white', textAlign: 'center' },
});
