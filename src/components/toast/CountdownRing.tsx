import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity } from 'react-native';
import { Circle, type CircleProps, Svg } from 'react-native-svg';

import { useLabels } from '../text/labels';

/** The animation library gives its circles a property "collapsable", which browsers don't know. */
const AnimatedCircle = Animated.createAnimatedComponent(
  ({ collapsable: _, ...props }: CircleProps & { collapsable?: boolean }) => <Circle {...props} />,
);

const DIAMETER = 32;
const LINE = 1.5;
const RADIUS = (DIAMETER - LINE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const ring = { cx: DIAMETER / 2, cy: DIAMETER / 2, r: RADIUS, fill: 'none', strokeWidth: LINE };

interface CountdownRingProps {
  duration: number;
  isVisible: boolean;
  onPress: () => void;
}

/** Fills from empty to full while the toast is shown. */
export function CountdownRing({ duration, isVisible, onPress }: CountdownRingProps) {
  const label = useLabels();
  const [rest] = useState(() => new Animated.Value(LENGTH));

  useEffect(() => {
    if (!isVisible) return undefined;
    rest.setValue(LENGTH);
    const filling = Animated.timing(rest, {
      toValue: 0,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [rest, duration, isVisible]);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label('close')}
      onPress={onPress}
      style={styles.area}
    >
      <Svg width={DIAMETER} height={DIAMETER} style={styles.fromTop}>
        <Circle {...ring} stroke="rgba(255, 255, 255,0.3)" />
        <AnimatedCircle
          {...ring}
          stroke="rgba(255, 255, 255, 1)"
          strokeDasharray={[LENGTH, LENGTH]}
          strokeDashoffset={rest}
        />
      </Svg>
    </TouchableOpacity>
  );
}

const ROOM = 6;

const styles = StyleSheet.create({
  area: { padding: ROOM, margin: -ROOM },
  fromTop: { transform: [{ rotate: '-90deg' }] },
});
