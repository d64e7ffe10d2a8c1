import { useState } from 'react';

/** True from the first time on that `isNow` is true. */
export function useEver(isNow: boolean) {
  const [was, setWas] = useState(isNow);
  if (isNow && !was) setWas(true);
  return was;
}
