/** True when the required version is higher than the installed one; 1.2.0 counts as higher than 1.2. */
export function compareVersion(required: unknown, installed: unknown) {
  if (typeof required !== 'string' || typeof installed !== 'string') return false;
  const wanted = required.split('.');
  const own = installed.split('.');
  for (let position = 0; position < Math.min(wanted.length, own.length); position += 1) {
    const difference = parseInt(wanted[position], 10) - parseInt(own[position], 10);
    if (difference) return difference > 0;
  }
  return wanted.length > own.length;
}
