/** An amount as figures: with cents only where it has some. */
export function figures(amount?: number | string | null) {
  const value = Number(amount) || 0;
  return Number.isInteger(value) ? `${value}` : value.toFixed(2);
}
