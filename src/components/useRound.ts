import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TURNING = { duration: 300 };
/** A touch that moves less than this is a press. */
const SLACK = 10;
/** A swipe turns the page when it has moved this share of a slide. */
const ENOUGH = 0.25;

/**
 * Slides in an endless round. Places are counted on in both directions, and each shows the slide on which the round
 * falls.
 */
export function useRound(count: number, width: number, first = 0) {
  const position = useSharedValue(first);
  const start = useSharedValue(0);
  const [place, setPlace] = useState(first);

  const turnTo = (next: number) => {
    'worklet';
    position.set(
      withTiming(next, TURNING, (isAtRest) => {
        if (isAtRest) scheduleOnRN(setPlace, next);
      }),
    );
  };

  const swipe = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-SLACK, SLACK])
    .onStart(() => start.set(Math.round(position.get())))
    .onUpdate(({ translationX }) => position.set(start.get() - translationX / width))
    .onEnd(() => {
      const way = position.get() - start.get();
      turnTo(start.get() + (Math.abs(way) > ENOUGH ? Math.sign(way) : 0));
    });

  const slideAt = (index: number) => ((index % count) + count) % count;
  const slide = count ? slideAt(place) : 0;
  return {
    place,
    slide,
    slideAt,
    position,
    swipe,
    turn: (step: number) => turnTo(place + step),
    /** Jumps there, since the slides in between aren't drawn. */
    goTo(wanted: number) {
      position.set(place + wanted - slide);
      setPlace(place + wanted - slide);
    },
  };
}
