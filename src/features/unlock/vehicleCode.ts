/** Longer than any number on a vehicle. */
const LONGEST = 40;

/**
 * The number that a code on a vehicle carries: what stands between its first "=" and the next "&", or the whole text.
 * Undefined for what can't be one.
 */
export function vehicleCodeIn(text: string) {
  const rest = text.slice(text.indexOf('=') + 1);
  const end = rest.indexOf('&');
  const code = (end < 0 ? rest : rest.slice(0, end)).trim();
  return code && code.length <= LONGEST ? code : undefined;
}

/** Whether the number is the one painted on the vehicle's board. */
export const isBoardNumber = (text: string) => text.includes('boardNo');
