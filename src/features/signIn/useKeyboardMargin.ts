import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, type KeyboardEvent, type View } from 'react-native';

const HIDE_TIME = 50;

/** Keeps the foot of a page above the keyboard: the page's frame takes `frame`, what stands in it `marginBottom`. */
export function useKeyboardMargin(atRest = 0) {
  const frame = useRef<View>(null);
  const [marginBottom] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(marginBottom, { toValue, duration, useNativeDriver: false }).start();
    // Some phones make room for the keyboard by themselves, so what counts is how much of the page it covers.
    const makeRoom = ({ endCoordinates, duration }: KeyboardEvent) =>
      frame.current?.measureInWindow((_x, y, _width, height) =>
        moveTo(Math.max(y + height - endCoordinates.screenY, 0), duration),
      );
    const shown = Keyboard.addListener('keyboardDidShow', makeRoom);
    const hidden = Keyboard.addListener('keyboardDidHide', () => moveTo(atRest, HIDE_TIME));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [atRest, marginBottom]);

  return { frame, marginBottom };
}
