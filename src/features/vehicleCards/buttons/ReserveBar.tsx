import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { hp, TOUCHABLE_SIZE } from '../../../core/sizes';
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
export function ReserveBar({ label, onPress, disabled, isBusy }: ReserveBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View entering={entering} exiting={exiting} style={styles.place}>
      <LinearGradient
        colors={['#ffffff00', '#ffffff', '#ffffff']}
        style={[styles.bar, { paddingBottom: bottom + hp(2) }]}
      >
        <WideButton
          text={label}
          color={conf.colors.primary}
          onPress={onPress}
          disabled={disabled}
          isLoading={isBusy}
          style={styles.button}
        />
      </LinearGradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { paddingTop: hp(3), alignItems: 'center' },
  button: { height: Math.max(hp(6.6), TOUCHABLE_SIZE) },
});
