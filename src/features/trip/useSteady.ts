import { useState } from 'react';

const ROUNDING = 2500;

/** The server counts whole seconds, so each of its answers moves a moment a little. The clock must not stumble over it. */
export function useSteady(moment?: Date) {
  const [kept, keep] = useState(moment);
  const isSame = moment && kept ? Math.abs(+moment - +kept) < ROUNDING : moment === kept;
  if (!isSame) keep(moment);
  return isSame ? kept : moment;
}
