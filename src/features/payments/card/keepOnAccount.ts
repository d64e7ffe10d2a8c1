import { NoAnswerError } from '../../../core/noAnswer';
import { answered, UserRepository, type UserData } from '../../../data';
import { accountCard, type NewCard } from '../../../data/repositories/cardBodies';
import { getState } from '../../../store';

const cardsOf = (user?: UserData | null) => user?.accountDetails?.creditCardList ?? [];

/** The month and the year in four digits. The server may send the whole year. */
const until = (validity?: string | null) => `${validity?.slice(0, 2)}${validity?.slice(-2)}`;

/** Whether the server has a card that this phone doesn't know of yet. */
async function isThere({ last4Digits, creditValidity }: ReturnType<typeof accountCard>) {
  const known = cardsOf(getState().paymentSettings.user).map(({ paymentMethodId }) => paymentMethodId);
  const { data } = await answered(UserRepository.getUserData());
  return cardsOf(data).some(
    (one) =>
      !known.includes(one.paymentMethodId) &&
      one.last4Digits === last4Digits &&
      until(one.creditValidity) === until(creditValidity),
  );
}

/** The last card whose answer got lost. The customer finds the form empty, and may type it again. */
let unheard: string | undefined;

/**
 * Adds a new card to the account. After a lost answer this first looks whether the card is there, since sending it
 * again would add it twice.
 */
export async function keepOnAccount(card: NewCard, isAgain = false) {
  const { personal, accountDetails } = getState().paymentSettings.user ?? {};
  const entry = accountCard(card);
  const name = [personal?.customerToken, entry.last4Digits, until(entry.creditValidity)].join();
  if ((isAgain || name === unheard) && (await isThere(entry))) {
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
    unheard = name;
    if (!(await isThere(entry))) throw error;
  }
  unheard = undefined;
  return true;
}
