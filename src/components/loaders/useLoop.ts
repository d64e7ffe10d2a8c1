import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { NATIVE_DRIVER } from '../nativeDriver';

/** A value that runs from 0 to `end` again and again for as long as its component is shown. */
export function useLoop(duration: number, end = 1, easing?: EasingFunction) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(value, { toValue: end, duration, easing, useNativeDriver: NATIVE_DRIVER });
    const loop = Animated.loop(run);
    loop.start();
    return () => loop.stop();
  }, [value, duration, end, easing]);
  return value;
}
