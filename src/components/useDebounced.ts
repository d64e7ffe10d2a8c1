import { useCallback, useEffect, useRef } from 'react';

/** Calls the latest step once a series of calls has paused. Nothing follows once the screen has gone. */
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
