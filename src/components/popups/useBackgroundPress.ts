import { useEffect, useRef } from 'react';

/**
 * Presses beside a popup count only after this time. The second tap of a double tap isn't meant for the popup that has
 * just come up under the finger.
 */
const SETTLED_AFTER = 500;

/** Handles a press beside a popup, once the customer can have seen the popup. */
export function useBackgroundPress(visible: boolean, onPress?: () => void) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  return () => {
    if (Date.now() - openedAt.current >= SETTLED_AFTER) onPress?.();
  };
}
