/**
 * Moves the plus sign to the front of a phone number. In texts that run from right to left it often ends up at the end.
 */
export function normalizePhoneNumber(text = '') {
  const number = text.replace(/\+/g, '').trim();
  return number && `+${number}`;
}
