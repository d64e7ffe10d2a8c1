import { text } from '../call';
import type { Customer } from './customers';
import { stateOf } from './world';

/** What happens to a new card, by its last four digits. All other cards are accepted. */
const ENDS = { '0002': 'bank', '0005': 'refused', '0006': 'notPaid', '0051': 'other', '0000': 'noToken' } as const;

const lastFour = (number: unknown) => text(number).slice(-4);
export const endOf = (number: unknown) => ENDS[lastFour(number) as keyof typeof ENDS];
export const maskOf = (number: string) => `${number.slice(0, 4)} **** **** ${lastFour(number)}`;

/** How the bank's page ends. */
export type End = 'pass' | 'refuse' | 'other';

interface TypedCard {
  number: string;
  validity: string;
}

/** The cards that the gateway was sent, by the key that it returned for each. */
export const typedCards = stateOf(() => new Map<string, TypedCard>());

/** The cards that a bank asks about. */
export const checks = stateOf(() => new Map<string, TypedCard & { end?: End; isKept?: boolean }>());

const withWholeYear = (validity: string) => validity.replace(/^(\d\d)(\d\d)$/, '$120$2');

/**
 * Adds a card to a customer's account, under the names that the operator's records use. Adding the same one again
 * changes nothing.
 */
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
