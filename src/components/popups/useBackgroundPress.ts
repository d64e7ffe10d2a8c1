import { useEffect, useRef } from 'react';

/** Who taps a button twice doesn't mean the popup that comes up under the finger. */
const SETTLED_AFTER = 500;

/** What a press beside a popup does, once the popup has been seen. */
export function useBackgroundPress(visible: boolean, onPress?: () => void) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  return () => {
    if (Date.now() - openedAt.current >= SETTLED_AFTER) onPress?.();
  };
}
