import { Animated, Easing, StyleSheet, View } from 'react-native';

import { SvgMarkup } from '../../../components';
import { useLoop } from '../../../components/loaders/useLoop';
import { conf } from '../../../core/editions';
import { pictures } from './pictures';

const ROUND = 1400;

/** A ring that spreads from the picture again and again. */
function Wave() {
  const moment = useLoop(ROUND, 1, Easing.out(Easing.quad));
  const scale = moment.interpolate({ inputRange: [0, 1], outputRange: [0.62, 1.12] });
  const opacity = moment.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 0.9, 0] });
  return <Animated.View style={[styles.wave, { opacity, transform: [{ scale }] }]} />;
}

export function SheetPicture({ name, isAnimation }: { name: keyof typeof pictures; isAnimation?: boolean }) {
  return (
    <View style={styles.box} aria-hidden>
      <SvgMarkup xml={pictures[name]} />
      {isAnimation && <Wave />}
    </View>
  );
}

const SIZE = 124;

const styles = StyleSheet.create({
  box: { height: 140, alignItems: 'center', justifyContent: 'center' },
  wave: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    borderColor: conf.colors.secondary,
  },
});
