import { showCustomMessage, showToast } from '../../../core/messages';
import { NoAnswerError } from '../../../core/noAnswer';
import { translation } from '../../../core/texts';
import { UserRepository, type RegistrationCustomer } from '../../../data';
import type { NewCard } from '../../../data/repositories/cardBodies';
import { Actions } from '../../../navigation/service';
import { logEvent } from '../../../platform/analytics';
import { wait } from '../../../platform/wait';
import { dispatch, GeneralActionTypes as General, getState, type StoreAction } from '../../../store';
import { error, hosts, otherCard, success, type Host, type HostName } from './hosts';
import { readCards } from './readCards';
import { takeCard, type Ask, type Challenge, type Road } from './roads';

/**
 * Stores a card that was taken; false when the customer was told that it couldn't be. `isAgain`: it was tried before, and
 * may be there.
 */
export type Keep = (card: NewCard, isAgain: boolean) => Promise<boolean>;

interface Attempt {
  host: Host;
  keep: Keep;
  byProvider: boolean;
  /** Whose card it is. After a switch to another member the answers are dropped. */
  customer?: string;
  /** The page that took the card. */
  scene?: string;
  challenge?: Challenge;
  /** When the bank's page was loaded last. */
  since: number;
  timer?: ReturnType<typeof setInterval>;
  isAsking?: boolean;
}

const ASK_EVERY = 2000;
const LONGEST = 5 * 60_000;
const OTHER_CARD = '51';

/** One card at a time, whatever page is shown: its answers count as long as it is the latest. */
let latest: Attempt | undefined;
let isTaking = false;

/** A card that was taken and not stored: its page was left, or no answer came. */
let waiting: { attempt: Attempt; card: NewCard; isAgain: boolean } | undefined;

/** Whoever is signed in, else the newcomer who registers. */
function customerNow() {
  const { db, onBoardingReducer } = getState();
  return db.user?.personal?.customerToken ?? onBoardingReducer.customer?.customerToken;
}

const counts = (attempt: Attempt) => attempt === latest && attempt.customer === customerNow();

const isOnItsPage = (attempt: Attempt) => Actions.currentScene() === attempt.scene;

const toast = (type: 'success' | 'error', title: string, text: string) =>
  showToast({ type, text1: translation(title), text2: translation(text), autoHide: true });

/** Tells how it ended: by a popup of the card's page, or by a toast where the customer has left it. */
function tell(attempt: Attempt, popup: StoreAction) {
  if (attempt.customer !== customerNow()) return;
  if (isOnItsPage(attempt)) dispatch(popup);
  else if (popup === success) {
    toast('success', 'contact_us_success_popup_title', 'your_credit_card_has_been_successfully_added');
    dispatch(readCards());
  } else toast('error', 'contact_us_error_message_title', 'failed_to_add_credit_card');
}

let telling = Promise.resolve();

const open = (attempt: Attempt, [popup, after]: [StoreAction, number]) => {
  telling = wait(after).then(() => tell(attempt, popup));
};

/** The popup comes a while after the answer. */
export const untilTold = () => telling;

/** What the bank says from now on is of no interest. */
export function endAttempt() {
  clearInterval(latest?.timer);
  latest = undefined;
  waiting = undefined;
}

async function keepCard(attempt: Attempt, card: NewCard, isAgain = false) {
  const { host, byProvider, keep } = attempt;
  // A registration goes on from its own page alone.
  if (!host.kept && !isOnItsPage(attempt)) {
    waiting = { attempt, card, isAgain };
    return;
  }
  dispatch(host.busy(true));
  const isKept = await keep(card, isAgain).catch((failure: unknown) => {
    if (failure instanceof NoAnswerError) showCustomMessage(failure);
    else if (host.notKept) open(attempt, host.notKept(byProvider));
    return false;
  });
  if (attempt.customer !== customerNow()) return;
  waiting = isKept ? undefined : { attempt, card, isAgain: true };
  dispatch(host.busy(false));
  if (isKept && host.kept) open(attempt, host.kept(false));
}

/** Takes the card of a form. A second press while the first is under way does nothing. */
export async function enterCard(hostName: HostName, road: Road, ask: Ask, keep: Keep) {
  if (isTaking) return;
  endAttempt();
  const host: Host = hosts[hostName];
  const attempt: Attempt = {
    host,
    keep,
    byProvider: road !== 'credorax',
    customer: customerNow(),
    scene: Actions.currentScene(),
    since: Date.now(),
  };
  if (host.hasPlace?.(getState(), attempt.byProvider) === false) {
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

/** Whether a card waits to be stored, so that the button works on an empty form, too. */
export const hasWaitingCard = () => !!waiting && waiting.attempt.customer === customerNow();

/** For the button of an empty form, and when the page of a registration shows again. */
export async function keepWaitingCard() {
  if (!waiting || !hasWaitingCard()) return;
  const { attempt, card, isAgain } = waiting;
  await keepCard({ ...attempt, scene: Actions.currentScene() }, card, isAgain);
}

function passed(attempt: Attempt, { mask = '', token = '', expiration = '', authNum }: Passed) {
  const { id, companyTypeId } = attempt.challenge!;
  const { byProvider, host } = attempt;
  // This provider has told the server of the card: sending it once more would store it twice.
  if (byProvider && host.kept) {
    open(attempt, host.kept(true));
    return;
  }
  const card = { mask, token, validity: expiration, authNum, companyTypeId, isChallenged: true };
  keepCard(attempt, { ...card, transactionId: byProvider ? id : undefined }).catch(console.warn);
}

type Passed = Awaited<ReturnType<typeof UserRepository.getPaymentNotificationResult>>;

/** Asks how the bank's check ended: by itself every two seconds, and when the customer comes back from the bank's app. */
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
  // Without an answer the next tick asks again, however late it is: the bank may have passed the card.
  if (!result || !counts(attempt)) return;

  const { success: hasPassed, errorCode } = result;
  const needsOther = !hasPassed && String(errorCode) === OTHER_CARD;
  const isPending = hasPassed === undefined && !needsOther;
  if (isPending && !isLast) return;
  endAttempt();
  dispatch({ type: General.SAVE_PAYMENT_NOTIFICATION_RESULT, paymentNotificationResult: result });
  logEvent('getPaymentNotificationResult', {
    customer: customer?.customerToken,
    ...(needsOther ? { errorCode: OTHER_CARD } : { challangeStatus: !!hasPassed }),
  });
  dispatch(attempt.host.bankPage(null));
  if (hasPassed) passed(attempt, result);
  // Whoever closed the bank's page and left isn't told of a failure.
  else if (!isPending || isOnItsPage(attempt)) tell(attempt, needsOther ? otherCard : error);
}

/** Each load of the bank's page, redirects included, gives the customer five more minutes. */
export function bankPageLoaded() {
  if (!latest?.challenge) return;
  latest.since = Date.now();
  clearInterval(latest.timer);
  latest.timer = setInterval(askBank, ASK_EVERY);
}

/** The bank's page can't be shown. */
export function bankPageFailed() {
  const attempt = latest;
  if (!attempt) return;
  endAttempt();
  dispatch(attempt.host.bankPage(null));
  dispatch(error);
}

/** Back to the form. The bank may be passed all the same, and then the card counts. */
export const closeBankPage = () => latest && dispatch(latest.host.bankPage(null));
