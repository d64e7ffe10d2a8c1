const AMEX = /^3[47]/;
const DINERS = /^(30[0-5]|36\d|38\d)/;
const WHOLE_AMEX = /^3[47]\d{13}$/;

const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');

/** Puts a space after each full group. */
function grouped(digits: string, sizes: number[]) {
  let rest = digits;
  let text = '';
  for (const size of sizes) {
    text += rest.slice(0, size) + (rest.length >= size ? ' ' : '');
    rest = rest.slice(size);
  }
  return text + rest;
}

let last: string | null = null;

/** Groups a card's number as it is printed. When the text is too long for any card, it stays as it was. */
export function formatCardNumber(text: string): { formattedValue: string | null; maxLength?: number } {
  const digits = digitsOf(text);
  const form =
    AMEX.test(digits) && digits.length <= 15
      ? { sizes: [4, 6], maxLength: 17 }
      : DINERS.test(digits) && digits.length <= 14
        ? { sizes: [4, 6], maxLength: 16 }
        : { sizes: [4, 4, 4], maxLength: 19 };
  if (digits.length > 16) return { formattedValue: last };
  last = grouped(digits, form.sizes);
  return { formattedValue: last, maxLength: form.maxLength };
}

const ERROR = 'error';
type Verdict = typeof ERROR | null;

/** The Luhn check: from the right, every second digit counts double. */
function isProven(digits: string) {
  const weighted = [...digits].reverse().map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  return weighted.reduce((sum, one) => sum + (one > 9 ? one - 9 : one), 0) % 10 === 0;
}

const SHORTEST = 12;

/** Checks a card's number for typing errors. Which cards are accepted is up to the provider. */
export function validateCard(cardNumber?: string | null): Verdict {
  const digits = digitsOf(cardNumber);
  return !cardNumber || (digits.length >= SHORTEST && isProven(digits)) ? null : ERROR;
}

export function validateCVV(cvv?: string | null, cardNumber?: string | null): Verdict {
  if (!cvv) return null;
  return digitsOf(cvv).length === (WHOLE_AMEX.test(digitsOf(cardNumber)) ? 4 : 3) ? null : ERROR;
}

/** Checks the name on the card, which has two parts at least. */
export const validateName = (name?: string | null): Verdict => (name === null || /\s/.test(name ?? '') ? null : ERROR);

export function isValidDorvianID(value: unknown) {
  const id = String(value).trim();
  return /^\d{9}$/.test(id) && isProven(id);
}
