import { text } from '../call';
import type { Customer } from './customers';
import { stateOf } from './world';

/** What becomes of a new card, by its last four digits; all others are good. */
const ENDS = { '0002': 'bank', '0005': 'refused', '0006': 'notPaid', '0051': 'other', '0000': 'noToken' } as const;

const lastFour = (number: unknown) => text(number).slice(-4);
export const endOf = (number: unknown) => ENDS[lastFour(number) as keyof typeof ENDS];
export const maskOf = (number: string) => `${number.slice(0, 4)} **** **** ${lastFour(number)}`;

/** How the customer leaves the bank's page. */
export type End = 'pass' | 'refuse' | 'other';

interface TypedCard {
  number: string;
  validity: string;
}

/** What the gateway was given, by the key that it returned. */
export const typedCards = stateOf(() => new Map<string, TypedCard>());

/** The cards that a bank asks about. */
export const checks = stateOf(() => new Map<string, TypedCard & { end?: End; isKept?: boolean }>());

const withWholeYear = (validity: string) => validity.replace(/^(\d\d)(\d\d)$/, '$120$2');

/** A new card comes under the names of those who took it; the same one twice is one. */
export function addCard({ data }: Customer, sent: Record<string, unknown>) {
  const cards = data.accountDetails?.creditCardList ?? [];
  const creditCardToken = text(sent.CreditCardToken ?? sent.creditCardToken);
  if (cards.some((card) => card.creditCardToken === creditCardToken)) return;
  cards.push({
    paymentMethodId: Math.max(0, ...cards.map((card) => card.paymentMethodId)) + 1,
    creditCardToken,
    creditValidity: withWholeYear(text(sent.creditValidity)),
    last4Digits: text(sent.last4Digits),
    isDefault: !cards.length || !!sent.isDefault,
    isActive: true,
    paymentSource: 'Visa',
  });
}
