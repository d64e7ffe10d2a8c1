import { useState } from 'react';

/** True as soon as something is for the first time, and from then on. */
export function useEver(isNow: boolean) {
  const [was, setWas] = useState(isNow);
  if (isNow && !was) setWas(true);
  return was;
}
