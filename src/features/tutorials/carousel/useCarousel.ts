import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useIsHeb } from '../useIsHeb';

const TURNING = { duration: 350 };
/** A touch that moves less than this is a press. */
const SLACK = 10;
/** How many seconds of its speed are added to a swipe when the finger leaves. */
const SWING = 0.2;

/** Pages as wide as the window that follow swipes, in reading order. */
export function useCarousel(count: number) {
  const { width } = useWindowDimensions();
  const side = useIsHeb() ? -1 : 1;
  const position = useSharedValue(0);
  const start = useSharedValue(0);
  /** The slide at rest. While the pages turn, it is the one that leaves. */
  const [slide, setSlide] = useState(0);
  /** The slide of which most can be seen. */
  const [live, setLive] = useState(0);

  useAnimatedReaction(
    () => Math.round(position.get()),
    (now, before) => {
      if (now !== before) scheduleOnRN(setLive, now);
    },
  );

  const turnTo = (next: number) => {
    'worklet';
    position.set(
      withTiming(next, TURNING, (isAtRest) => {
        if (isAtRest) scheduleOnRN(setSlide, next);
      }),
    );
  };

  const swipe = Gesture.Pan()
    .activeOffsetX([-SLACK, SLACK])
    .onStart(() => start.set(position.get()))
    .onUpdate(({ translationX }) => position.set(clamp(start.get() - (side * translationX) / width, 0, count - 1)))
    .onEnd(({ velocityX }) => {
      const from = Math.round(start.get());
      const aim = Math.round(position.get() - (side * velocityX * SWING) / width);
      turnTo(clamp(clamp(aim, from - 1, from + 1), 0, count - 1));
    });

  return { count, width, side, position, swipe, slide, live, isLast: slide === count - 1, onPressPagination: turnTo };
}

export type CarouselState = ReturnType<typeof useCarousel>;
