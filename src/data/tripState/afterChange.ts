import { isCancel } from 'axios';

import { showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { translation } from '../../core/texts';
import { reset } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { within } from '../../platform/within';
import type { FlowState } from '../../store/records';
import { saysDone } from '../api/call';
import { TavroStateRepository } from './tavroStateRepository';

/** How long a change waits for the trip state after it, and how often a new reservation looks for its place there. */
const PATIENCE = 10_000;
const PAUSE = 1000;

/** Fetches the trip state after a change. Gives nothing when that fails: then the next poll brings it. */
async function news(): Promise<FlowState[] | undefined> {
  try {
    return await within(PATIENCE, TavroStateRepository.get(1));
  } catch (error) {
    console.warn('The trip state follows with the next poll', error);
    TavroStateRepository.forgetDetails();
    return undefined;
  }
}

/** The trip state after a change, or the last known one when it can't be had. The change counts as done either way. */
export const refresh = async () => (await news()) ?? TavroStateRepository.latest();

/**
 * Sends a change that shows in the trip state, which counts for more than the answer: a ride that is still in there
 * hasn't ended. Since it may lag behind, it is asked twice. `isDone` returns nothing where it can't tell.
 */
export async function sendUntilSeen<Answer>(
  send: () => Promise<Answer>,
  isDone: (now: FlowState[]) => boolean | undefined,
): Promise<Answer> {
  const answer = await send();
  // Answers from before would lead back to what is over. After other changes they still count: on a slow line, whoever
  // opens and locks a car in turn would be shown an old state all the while.
  TavroStateRepository.dropEarlier(isDone);
  const look = async () => {
    const now = await news();
    return (now && isDone(now)) ?? saysDone(answer);
  };
  if ((await look()) || (saysDone(answer) && (await wait(PAUSE), await look()))) return answer;
  throw new NoAnswerError();
}

function tellReserved() {
  showToast({
    type: 'success',
    text1: translation('a2a_green_toster_title') || 'Success',
    text2: translation('a2a_green_toster_description') || 'Reservation created successfully',
    autoHide: true,
  });
}

/**
 * The trip state after a new reservation. Only its entry there leads to its screen, so this tries again and again. In
 * the end the customer reads that the vehicle is reserved, and gets to its screen by the map's ride banner. With `isHere`
 * the map opens only if that is true by then.
 */
export async function stateWithNewReservation(isHere = () => true): Promise<FlowState[] | null> {
  const end = Date.now() + PATIENCE;
  while (Date.now() < end) {
    try {
      return await within(end - Date.now(), TavroStateRepository.get(1));
    } catch (error) {
      if (isCancel(error)) return null;
      await wait(Math.min(PAUSE, Math.max(end - Date.now(), 0)));
    }
  }
  tellReserved();
  if (isHere()) reset();
  return null;
}
