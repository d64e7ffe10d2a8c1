import { useEffect, useRef } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FPS = 30;

export interface Segment {
  first: number;
  last: number;
  speed?: number;
}

/** Runs a number through the frames of a segment, once for each new record of it, and calls `onEnd` at the end. */
export function useFrames(segment: Segment, onEnd: () => void) {
  const frame = useSharedValue(segment.first);
  const ended = useRef(onEnd);
  useEffect(() => {
    ended.current = onEnd;
  });
  useEffect(() => {
    const { first, last, speed = 1 } = segment;
    const tell = () => ended.current();
    const duration = ((last - first + 1) / FPS / speed) * 1000;
    // The clock goes on also where the phone asks for less motion. Otherwise each segment would end at once.
    const timing = { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    frame.set(first);
    frame.set(
      withTiming(last, timing, (isFinished) => {
        if (isFinished) scheduleOnRN(tell);
      }),
    );
    return () => cancelAnimation(frame);
  }, [segment, frame]);
  return frame;
}
