import { useEffect } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { eventBus } from '../../../core/eventBus';
import { ANIMATION_DURATION_TOGGLE, hp } from '../../../core/sizes';
import { useAppSelector } from '../../../store';
import { useLabels } from '../labels';

const KNOB = 40;
const TRAVEL = 24;
const PADDING = 3;

const OFF_TRACK = 'rgba(31, 31, 104, 0.35)';
const OFF_LETTER = 'rgba(31, 31, 104, 0.3)';

interface ParkingToggleProps {
  value: boolean;
  onPress?: () => void;
  /** The distance from the bottom, as a share of the screen's height. */
  height?: string;
  /** Replaces the usual place at the lower right. */
  positionStyle?: StyleProp<ViewStyle>;
  render?: boolean;
  isVisible?: boolean;
  left?: unknown;
}

/** An upright switch for parkings and zones, which is on at the top. It moves only when `value` changes. */
export function ParkingToggle({
  value,
  onPress,
  height = '14.3%',
  positionStyle = styles.corner,
  render = true,
}: ParkingToggleProps) {
  const letter = useTexts()('p');
  const label = useLabels();
  const areParkingsShown = useAppSelector(({ v2MapReducer }) => v2MapReducer.isParkingAndPolygons);

  useEffect(() => {
    if (!areParkingsShown) eventBus.emit('hideBottomNavigationListener', false);
  }, [areParkingsShown]);

  const timing = { duration: ANIMATION_DURATION_TOGGLE };
  const trackColor = value ? conf.colors.textColor : OFF_TRACK;
  const track = useAnimatedStyle(() => ({ backgroundColor: withTiming(trackColor, timing) }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(value ? 0 : TRAVEL, timing) }] }));

  if (!render) return null;
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={value}
      accessibilityLabel={label('parkings')}
      onPress={onPress}
      style={[{ bottom: hp(height) }, positionStyle]}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.knob, knob]}>
          <TavroText
            fontWeight={700}
            style={[styles.letter, { color: areParkingsShown ? conf.colors.textColor : OFF_LETTER }]}
          >
            {letter}
          </TavroText>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 16 },
  track: { width: KNOB + 2 * PADDING, height: KNOB + TRAVEL + 2 * PADDING, padding: PADDING, borderRadius: KNOB },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
  letter: { fontSize: 22, lineHeight: 30 },
});
