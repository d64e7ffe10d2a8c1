import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { hairline } from '../../../core/ink';

interface SliderProps {
  isExpanded: boolean;
  children: ReactNode;
}

const WIDTH = 230;
const duration = 150;

/** The buttons that slide out beside the dots of a card. */
export function Slider({ isExpanded, children }: SliderProps) {
  const style = useAnimatedStyle(() => ({ width: withTiming(isExpanded ? WIDTH : 0, { duration }) }), [isExpanded]);
  return (
    <Animated.View aria-hidden={!isExpanded} style={[styles.panel, isExpanded && styles.open, style]}>
      {isExpanded && <View style={styles.buttons}>{children}</View>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { height: 44, overflow: 'hidden', borderRadius: 12, backgroundColor: 'white' },
  open: { borderWidth: 1, borderColor: hairline },
  buttons: { width: WIDTH, height: '100%', flexDirection: 'row', alignItems: 'center' },
});
