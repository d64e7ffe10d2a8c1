import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SvgMarkup, TavroText, useLanguage, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { androidFlexDirection } from '../../core/rtl';
import { tripIcons } from '../../icons';

const TWO_TURNS = { duration: 2000, easing: Easing.linear };

/** Searches for parkings around the middle of the map. */
export function RefreshPakingButton({ onPress }: { onPress?: () => void }) {
  const text = useTexts();
  const language = useLanguage();
  const turn = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value}deg` }] }));
  const press = () => {
    turn.value = 0;
    turn.value = withTiming(720, TWO_TURNS);
    onPress?.();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={press}
      style={[styles.pill, { flexDirection: androidFlexDirection(language) }]}
    >
      <TavroText style={[styles.text, { color: conf.colors.textColor }]}>{text('refresh_parking_button')}</TavroText>
      <Animated.View style={turning}>
        <SvgMarkup xml={tripIcons.refresh()} />
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 253,
    height: 40,
    gap: 10,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  text: { fontSize: 12 },
});
