/** An amount as the server words it, without cents where there are none. */
export const priceText = (amount = '') => amount.replace(/\.0{1,2}(?!\d)/, '');

const THOUSANDS = /[.,](?=\d{3}(?!\d))/g;

/** The number in such a text; 0 where there is none. */
export const amountIn = (amount = '') =>
  Number(/\d+(\.\d+)?/.exec(amount.replace(THOUSANDS, '').replace(',', '.'))?.[0] ?? 0);
