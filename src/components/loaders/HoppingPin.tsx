import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Ellipse, Path, Svg } from 'react-native-svg';

import { conf } from '../../core/editions';
import { useLoop } from './useLoop';

const HOP = 1000;
const MOMENTS = [0, 0.15, 0.3, 0.5, 0.7, 0.85, 1];

/** A map pin with a steering wheel in it hops on the spot. */
export function HoppingPin() {
  const moment = useLoop(HOP, 1, Easing.linear);
  const translateY = moment.interpolate({ inputRange: MOMENTS, outputRange: [0, -13, -22, -26, -22, -13, 0] });
  const shrink = moment.interpolate({ inputRange: MOMENTS, outputRange: [1, 0.8, 0.66, 0.6, 0.66, 0.8, 1] });
  const rotate = moment.interpolate({
    inputRange: [0, 0.25, 0.75, 1],
    outputRange: ['0deg', '-35deg', '35deg', '0deg'],
  });

  return (
    <View style={styles.scene}>
      <Animated.View style={[styles.shadow, { transform: [{ scaleX: shrink }] }]}>
        <Svg width={44} height={10}>
          <Ellipse cx={22} cy={5} rx={22} ry={5} fill="#1f1f68" fillOpacity={0.14} />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.pin, { transform: [{ translateY }] }]}>
        <Svg width={56} height={70}>
          <Path d="M28 0a28 28 0 0 1 28 28c0 18-28 42-28 42S0 46 0 28A28 28 0 0 1 28 0z" fill={conf.colors.primary} />
          <Circle cx={28} cy={28} r={20} fill="white" />
        </Svg>
        <Animated.View style={[styles.wheel, { transform: [{ rotate }] }]}>
          <Svg width={32} height={32}>
            <Circle cx={16} cy={16} r={13.5} fill="none" stroke={conf.colors.secondary} strokeWidth={4} />
            <Path d="M4 14h24M16 16v12" stroke={conf.colors.secondary} strokeWidth={4} />
            <Circle cx={16} cy={16} r={4.5} fill={conf.colors.secondary} />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { width: 120, height: 150 },
  shadow: { position: 'absolute', left: 38, top: 116 },
  pin: { position: 'absolute', left: 32, top: 50 },
  wheel: { position: 'absolute', left: 12, top: 12 },
});
