/** Takes the cents off the server's text for an amount, where there are none. */
export const priceText = (amount = '') => amount.replace(/\.0{1,2}(?!\d)/, '');

const THOUSANDS = /[.,](?=\d{3}(?!\d))/g;

/** The number in such a text, or 0 when it holds none. */
export const amountIn = (amount = '') =>
  Number(/\d+(\.\d+)?/.exec(amount.replace(THOUSANDS, '').replace(',', '.'))?.[0] ?? 0);
