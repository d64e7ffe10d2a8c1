import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Circle, type CircleProps, Svg } from 'react-native-svg';

import { SvgMarkup, useLabels } from '../../../components';
import { legacyIcons } from '../../../icons';

/** The animation library gives its circles a property "collapsable", which browsers don't know. */
const AnimatedCircle = Animated.createAnimatedComponent(
  ({ collapsable: _, ...props }: CircleProps & { collapsable?: boolean }) => <Circle {...props} />,
);

const LINE = 2;
const ROOM = 10;
const FULL = 100;

interface CloseProgressButtonProps {
  /** The percentage at which the countdown ends. */
  progress?: number;
  state?: 'showAnimation' | 'hideAnimation';
  duration?: number;
  size?: number;
  bgColor?: string;
  color?: string;
  handlePress?: () => void;
}

const nothing = () => {};

/** A close mark. With a countdown ring around it, it presses itself when the ring is full. */
export const CloseProgressButton = memo(function CloseProgressButton({
  progress = 75,
  state = 'showAnimation',
  duration = 10_000,
  size = 33,
  bgColor = '#e0e0e0',
  color = '#333',
  handlePress = nothing,
}: CloseProgressButtonProps) {
  const label = useLabels();
  const [done] = useState(() => new Animated.Value(0));
  const press = useRef(handlePress);
  useEffect(() => {
    press.current = handlePress;
  }, [handlePress]);

  const isCounting = state === 'showAnimation';
  useEffect(() => {
    if (!isCounting) return undefined;
    done.setValue(0);
    const count = Animated.timing(done, { toValue: progress, duration, easing: Easing.linear, useNativeDriver: false });
    count.start(({ finished }) => {
      if (finished) press.current();
    });
    return () => count.stop();
  }, [done, isCounting, progress, duration]);

  const radius = size / 2 - ROOM;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: LINE };
  const rest = done.interpolate({ inputRange: [0, FULL], outputRange: [length, 0] });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label('close')}
      activeOpacity={0.8}
      onPress={handlePress}
      style={[styles.button, { width: size, height: size }]}
    >
      {isCounting && (
        <Svg width={size} height={size} style={styles.ring}>
          <Circle {...ring} stroke={bgColor} />
          <AnimatedCircle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={rest}
          />
        </Svg>
      )}
      <View style={styles.mark}>
        <SvgMarkup xml={legacyIcons.close(color)} />
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  // Turned, so that the countdown begins at the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  mark: { transform: [{ scale: 0.65 }] },
});
