import { NoAnswerError } from '../../../core/noAnswer';
import { answered, UserRepository, type UserData } from '../../../data';
import { accountCard, type NewCard } from '../../../data/repositories/cardBodies';
import { getState } from '../../../store';

const cardsOf = (user?: UserData | null) => user?.accountDetails?.creditCardList ?? [];

/** The month and the year in four digits. The server may send the whole year. */
const until = (validity?: string | null) => `${validity?.slice(0, 2)}${validity?.slice(-2)}`;

/** Whether the account has this card now, beside those that it had before. */
async function isThere({ last4Digits, creditValidity }: ReturnType<typeof accountCard>, before: unknown[]) {
  const { data } = await answered(UserRepository.getUserData());
  return cardsOf(data).some(
    (one) =>
      !before.includes(one.paymentMethodId) &&
      one.last4Digits === last4Digits &&
      until(one.creditValidity) === until(creditValidity),
  );
}

/**
 * The last card whose answer got lost, and the cards that the account had before. The customer finds the form empty, and
 * may type the card again, also after the phone has read all cards anew.
 */
let unheard: { name: string; before: unknown[] } | undefined;

/**
 * Adds a new card to the account. After a lost answer this first looks whether the card is there, since sending it
 * again would add it twice.
 */
export async function keepOnAccount(card: NewCard, isAgain = false) {
  const { user } = getState().paymentSettings;
  const { personal, accountDetails } = user ?? {};
  const entry = accountCard(card);
  const name = [personal?.customerToken, entry.last4Digits, until(entry.creditValidity)].join();
  const beforeLoss = unheard?.name === name ? unheard.before : undefined;
  const before = beforeLoss ?? cardsOf(user).map(({ paymentMethodId }) => paymentMethodId);
  if ((isAgain || beforeLoss) && (await isThere(entry, before))) {
    unheard = undefined;
    return true;
  }
  try {
    await UserRepository.update({
      personal: { customerToken: personal?.customerToken },
      accountDetails: { accountId: accountDetails?.accountId, creditCardList: [entry] },
    });
  } catch (error) {
    if (!(error instanceof NoAnswerError)) throw error;
    unheard = { name, before };
    if (!(await isThere(entry, before))) throw error;
  }
  unheard = undefined;
  return true;
}
