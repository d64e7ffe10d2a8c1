import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf, isCity } from '../../../core/editions';
import { eventBus } from '../../../core/eventBus';
import { IS_IOS } from '../../../core/rtl';
import { ANIMATION_DURATION } from '../../../core/sizes';
import { useAppSelector } from '../../../store';
import { TabButton } from './TabButton';

const MAP = 'main';
const WITHOUT_BAR = ['planMyTripShowResultMap', 'midTermMapView', 'midTermCarsResult'];
const WAY_OUT = 50;
const HEIGHT = 90;

/** The bar slides out of the way when a screen asks for it, and slides in when it first appears. */
function useSlide() {
  const [hidden, setHidden] = useState(false);
  const out = useSharedValue(1);
  useEffect(() => eventBus.on('hideBottomNavigationListener', setHidden), []);
  useEffect(() => {
    out.value = withTiming(hidden ? 1 : 0, { duration: ANIMATION_DURATION });
  }, [hidden, out]);
  const style = useAnimatedStyle(() => ({
    opacity: 1 - out.value,
    transform: [{ translateY: WAY_OUT * out.value }],
  }));
  return { hidden, style };
}

export function TabBar({ state }: BottomTabBarProps) {
  const { hidden, style } = useSlide();
  const scene = useAppSelector(({ navigator }) => navigator.scene);
  // Where a page reaches under Android's buttons, the bar keeps its tabs above them.
  const { bottom } = useSafeAreaInsets();
  const room = IS_IOS ? 0 : bottom;
  const offersMidTerm = useAppSelector(({ admin }) => !!admin.settings?.midTermNavFlag);
  const focused = state.routes[state.index].name;

  if (WITHOUT_BAR.includes(scene)) return null;
  if (isCity && focused === MAP) return null;
  const liesOver = IS_IOS || focused === MAP;
  return (
    <Animated.View
      role="tablist"
      aria-hidden={hidden}
      // A bar that is out of sight must not catch the presses meant for the card in its place.
      pointerEvents={hidden ? 'none' : 'auto'}
      style={[styles.bar, { height: HEIGHT + room, paddingBottom: room }, liesOver && styles.over, style]}
    >
      {state.routes
        .filter(({ name }) => name !== 'midTerm' || offersMidTerm)
        .map(({ key, name }) => (
          <TabButton key={key} route={name} selected={name === focused} focusable={!hidden} />
        ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: 'white',
    shadowColor: conf.colors.primary,
    shadowOffset: { width: 0, height: -1 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
    elevation: 10,
  },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
