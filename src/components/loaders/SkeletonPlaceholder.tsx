import { LinearGradient } from 'expo-linear-gradient';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLoop } from './useLoop';

interface SkeletonPlaceholderProps {
  style?: StyleProp<ViewStyle>;
  colorBackground?: string;
  colorTransform?: string;
}

const SHIMMER = 1500;
const LEFT_TO_RIGHT = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Stands in for a card or a line of text until its data arrives. */
export function SkeletonPlaceholder({
  style,
  colorBackground = '#e4e9f2',
  colorTransform = '#dce1e8',
}: SkeletonPlaceholderProps) {
  const translateX = useLoop(SHIMMER, 2).interpolate({ inputRange: [0, 2], outputRange: [0, 300] });
  return (
    <View style={[styles.box, style, { backgroundColor: colorBackground }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          {...LEFT_TO_RIGHT}
          colors={[colorBackground, colorTransform, colorTransform, colorBackground]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
