/** Right-to-left texts tend to carry the plus sign to the end: here it comes back to the front. */
export function normalizePhoneNumber(text = '') {
  const number = text.replace(/\+/g, '').trim();
  return number && `+${number}`;
}
