import { useState } from 'react';

const ROUNDING = 2500;

/**
 * Keeps a moment that has changed only a little. The server counts whole seconds, and without this a running clock
 * would jump at each poll.
 */
export function useSteady(moment?: Date) {
  const [kept, keep] = useState(moment);
  const isSame = moment && kept ? Math.abs(+moment - +kept) < ROUNDING : moment === kept;
  if (!isSame) keep(moment);
  return isSame ? kept : moment;
}
