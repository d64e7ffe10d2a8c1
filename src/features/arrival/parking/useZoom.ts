import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const NEAR = 2.5;

/** Limits how far an enlarged picture moves, so that its edge stays out of view. */
function within(away: number, size: number) {
  'worklet';
  const most = (size * (NEAR - 1)) / 2;
  return clamp(away, -most, most);
}

/** A double tap enlarges a picture around the tapped place. Another one takes it back to its size. */
export function useZoom(width: number, height: number) {
  const [isNear, setNear] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((tap, isDone) => {
      if (!isDone) return;
      const comes = !isNear;
      scale.set(withTiming(comes ? NEAR : 1));
      x.set(withTiming(comes ? within((width / 2 - tap.x) * (NEAR - 1), width) : 0));
      y.set(withTiming(comes ? within((height / 2 - tap.y) * (NEAR - 1), height) : 0));
      scheduleOnRN(setNear, comes);
    });
  const move = Gesture.Pan().onChange(({ changeX, changeY }) => {
    x.set(within(x.get() + changeX, width));
    y.set(within(y.get() + changeY, height));
  });
  const look = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { isNear, doubleTap, move, look };
}
