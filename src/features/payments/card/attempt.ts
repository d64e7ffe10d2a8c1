import { showCustomMessage, showToast } from '../../../core/messages';
import { NoAnswerError } from '../../../core/noAnswer';
import { SignedOutError } from '../../../core/signedOut';
import { translation } from '../../../core/texts';
import { UserRepository, type RegistrationCustomer } from '../../../data';
import type { NewCard } from '../../../data/repositories/cardBodies';
import { Actions } from '../../../navigation/service';
import { logEvent } from '../../../platform/analytics';
import { wait } from '../../../platform/wait';
import { dispatch, GeneralActionTypes as General, getState, type StoreAction } from '../../../store';
import { errorPopup, hosts, otherCardPopup, successPopup, type Host, type HostName } from './hosts';
import { readCards } from './readCards';
import { takeCard, type Ask, type Challenge, type Road } from './roads';

/**
 * Stores a new card. Resolves with false when that failed and the customer was told so. With `isAgain` it was tried
 * before, and the card may be there already.
 */
export type Keep = (card: NewCard, isAgain: boolean) => Promise<boolean>;

interface Attempt {
  host: Host;
  keep: Keep;
  /** Both `rivhit` roads lead to one provider. It tells the server itself of a card that the bank has passed. */
  isRivhit: boolean;
  /** The customer who owns the card. After a switch to another member the answers are dropped. */
  customer?: string;
  /** The page on which the card was typed. */
  scene?: string;
  challenge?: Challenge;
  /** When the bank's page was last loaded. */
  since: number;
  timer?: ReturnType<typeof setInterval>;
  isAsking?: boolean;
}

const ASK_EVERY = 2000;
const LONGEST = 5 * 60_000;
const OTHER_CARD = '51';

/** The latest card, on whatever page it was typed. Only its answers count. */
let latest: Attempt | undefined;
let isTaking = false;

/** A card that has passed but isn't stored yet, since the customer had left its page or no answer came. */
let waiting: { attempt: Attempt; card: NewCard; isAgain: boolean } | undefined;

/** The signed-in customer, or the newcomer who is registering. */
function customerNow() {
  const { db, onBoardingReducer } = getState();
  return db.user?.personal?.customerToken ?? onBoardingReducer.customer?.customerToken;
}

const counts = (attempt: Attempt) => attempt === latest && attempt.customer === customerNow();

const isOnItsPage = (attempt: Attempt) => Actions.currentScene() === attempt.scene;

const toast = (type: 'success' | 'error', title: string, text: string) =>
  showToast({ type, text1: translation(title), text2: translation(text), autoHide: true });

/** Tells how it ended: by a popup on the card's page, or by a toast when the customer has left that. */
function tell(attempt: Attempt, popup: StoreAction) {
  if (attempt.customer !== customerNow()) return;
  if (isOnItsPage(attempt)) dispatch(popup);
  else if (popup === successPopup) {
    toast('success', 'contact_us_success_popup_title', 'your_credit_card_has_been_successfully_added');
    dispatch(readCards());
  } else toast('error', 'contact_us_error_message_title', 'failed_to_add_credit_card');
}

let telling = Promise.resolve();

const open = (attempt: Attempt, [popup, after]: [StoreAction, number]) => {
  telling = wait(after).then(() => tell(attempt, popup));
};

/** Resolves when the popup has come, which is a while after the answer. */
export const untilTold = () => telling;

/** Ends the attempt. Later answers of the bank don't count. */
export function endAttempt() {
  clearInterval(latest?.timer);
  latest = undefined;
  waiting = undefined;
}

async function keepCard(attempt: Attempt, card: NewCard, isAgain = false) {
  const { host, isRivhit, keep } = attempt;
  // A registration goes on only from its own page. The others must take presses again: one of them leads back there.
  if (!host.kept && !isOnItsPage(attempt)) {
    waiting = { attempt, card, isAgain };
    dispatch(host.busy(false));
    return;
  }
  dispatch(host.busy(true));
  const isKept = await keep(card, isAgain).catch((failure: unknown) => {
    if (failure instanceof NoAnswerError) showCustomMessage(failure);
    else if (host.notKept && !(failure instanceof SignedOutError)) open(attempt, host.notKept(isRivhit));
    return false;
  });
  if (attempt.customer !== customerNow()) return;
  waiting = isKept ? undefined : { attempt, card, isAgain: true };
  dispatch(host.busy(false));
  if (isKept && host.kept) open(attempt, host.kept(false));
}

/** Sends the card from a form. While that is under way, a second press does nothing. */
export async function enterCard(hostName: HostName, road: Road, ask: Ask, keep: Keep) {
  if (isTaking) return;
  endAttempt();
  const host: Host = hosts[hostName];
  const attempt: Attempt = {
    host,
    keep,
    isRivhit: road === 'rivhit' || road === 'rivhit3Ds',
    customer: customerNow(),
    scene: Actions.currentScene(),
    since: Date.now(),
  };
  if (host.hasPlace?.(getState(), attempt.isRivhit) === false) {
    open(attempt, host.refused.settings);
    return;
  }
  latest = attempt;
  isTaking = true;
  dispatch({ type: General.RESET_PAYMENT_NOTIFICATION_RESULT });
  dispatch(host.busy(true));
  try {
    const outcome = await takeCard(road, ask);
    if (!counts(attempt)) return;
    if ('card' in outcome) {
      await keepCard(attempt, outcome.card);
      return;
    }
    dispatch(host.busy(false));
    if ('challenge' in outcome) {
      attempt.challenge = outcome.challenge;
      dispatch(host.bankPage(outcome.challenge.url));
    } else if (outcome.isLost) showCustomMessage(new NoAnswerError());
    else open(attempt, host.refused[outcome.refused]);
  } finally {
    isTaking = false;
  }
}

/** Whether a card of this customer waits to be stored. Then the button works on an empty form too. */
export const hasWaitingCard = () => !!waiting && waiting.attempt.customer === customerNow();

/**
 * Stores the waiting card. Called by the button of an empty form, and when the page of a registration is shown again.
 */
export async function keepWaitingCard() {
  if (!waiting || !hasWaitingCard()) return;
  const { attempt, card, isAgain } = waiting;
  await keepCard({ ...attempt, scene: Actions.currentScene() }, card, isAgain);
}

function passed(attempt: Attempt, { mask = '', token = '', expiration = '', authNum }: Passed) {
  const { id, companyTypeId } = attempt.challenge!;
  const { isRivhit, host } = attempt;
  // This provider has told the server about the card already. Sending it again would store it twice.
  if (isRivhit && host.kept) {
    open(attempt, host.kept(true));
    return;
  }
  const card = { mask, token, validity: expiration, authNum, companyTypeId, isChallenged: true };
  keepCard(attempt, { ...card, transactionId: isRivhit ? id : undefined }).catch(console.warn);
}

type Passed = Awaited<ReturnType<typeof UserRepository.getPaymentNotificationResult>>;

/** Asks how the bank's check ended: every two seconds, and when the customer comes back from the bank's app. */
export async function askBank() {
  const attempt = latest;
  if (!attempt?.challenge || attempt.isAsking) return;
  // Another member is active by now.
  if (!counts(attempt)) {
    endAttempt();
    return;
  }
  attempt.isAsking = true;
  const isLast = Date.now() - attempt.since >= LONGEST;
  const { id, token } = attempt.challenge;
  const customer = attempt.host.customer(getState()) as RegistrationCustomer | null;
  const result = await UserRepository.getPaymentNotificationResult(customer, id, token).then(
    (answer): Passed => ({ ...answer }),
    () => undefined,
  );
  attempt.isAsking = false;
  // Without an answer the next try follows, however late it is, since the bank may have passed the card.
  if (!result || !counts(attempt)) return;

  const { success: hasPassed, errorCode } = result;
  const needsOther = !hasPassed && String(errorCode) === OTHER_CARD;
  const isPending = hasPassed === undefined && !needsOther;
  if (isPending && !isLast) return;
  endAttempt();
  dispatch({ type: General.SAVE_PAYMENT_NOTIFICATION_RESULT, paymentNotificationResult: result });
  // The reports tell what the bank has decided, and of a passed card only in a registration.
  if (!isPending && !(hasPassed && attempt.host.kept)) {
    logEvent('getPaymentNotificationResult', {
      customer: customer?.customerToken,
      ...(needsOther ? { errorCode: OTHER_CARD } : { challangeStatus: hasPassed }),
    });
  }
  dispatch(attempt.host.bankPage(null));
  if (hasPassed) passed(attempt, result);
  // A failure isn't told to a customer who has closed the bank's page and left.
  else if (!isPending || isOnItsPage(attempt)) tell(attempt, needsOther ? otherCardPopup : errorPopup);
}

/** Called at each load of the bank's page, also at redirects. The customer then has five more minutes. */
export function bankPageLoaded() {
  if (!latest?.challenge) return;
  latest.since = Date.now();
  clearInterval(latest.timer);
  latest.timer = setInterval(askBank, ASK_EVERY);
}

/** Called when the bank's page can't be shown. */
export function bankPageFailed() {
  const attempt = latest;
  if (!attempt) return;
  endAttempt();
  dispatch(attempt.host.bankPage(null));
  dispatch(errorPopup);
}

/** Leads back to the form. The bank may have passed the card all the same, and then it counts. */
export const closeBankPage = () => latest && dispatch(latest.host.bankPage(null));
