import { useCallback, useEffect, useRef } from 'react';

/**
 * Waits until a series of calls has paused, and then runs the latest one. After the screen has gone nothing runs any
 * more.
 */
export function useDebounced<Values extends unknown[]>(step: (...values: Values) => unknown, pause: number) {
  const latest = useRef(step);
  useEffect(() => {
    latest.current = step;
  }, [step]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...values: Values) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...values), pause);
    },
    [pause],
  );
}
