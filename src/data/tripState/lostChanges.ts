import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState } from '../../store/records';
import { customerHeaders } from '../client';
import { refusalCode } from '../refusals';
import { asCustomer } from './relogin';
import { TavroStateRepository } from './tavroStateRepository';

/** Changes that got no answer, each with the trip state from before it and what was wished for. */
const lost = new Map<string, { before: FlowState[]; wish: unknown }>();

const nameOf = (change: string) => `${customerHeaders().customerToken} ${change}`;

type Found<Answer> = Answer | undefined;

/** Looks in the trip state whether the server did carry out the change, and returns what its answer would have said. */
export type DoneIn<Answer> = (
  now: FlowState[],
  before: FlowState[],
  lostWish: any,
) => Found<Answer> | Promise<Found<Answer>>;

/**
 * Sends a change of a trip. When the last try got no answer, this first reads the trip state: what the server has done
 * already isn't asked for again.
 */
export const sendChange = <Answer>(
  change: string,
  send: () => Promise<Answer>,
  doneIn?: DoneIn<Answer>,
  wish?: unknown,
) =>
  asCustomer(async () => {
    const name = nameOf(change);
    const earlier = lost.get(name);
    if (earlier) {
      const now = await TavroStateRepository.get(1, TavroStateRepository.latest());
      const answer = await doneIn?.(now, earlier.before, earlier.wish);
      lost.delete(name);
      if (answer !== undefined) return answer;
    }
    const known = TavroStateRepository.latest();
    try {
      return await send();
    } catch (error) {
      if (error instanceof NoAnswerError) lost.set(name, { before: known, wish });
      else if (doneIn && refusalCode(error) > 0) {
        // Phones and proxies may repeat a request: then the answer refuses what the server has just done.
        // Where the trip state doesn't come, the refusal counts.
        const answer = await TavroStateRepository.get(1, known)
          .then((now) => doneIn(now, known, wish))
          .catch(() => undefined);
        if (answer !== undefined) return answer;
      }
      throw error;
    }
  });

/**
 * For a change that adds up, such as more time. Once a poll has shown that the lost one was done, the next press asks
 * for more.
 */
export function settleWhenSeen(change: string, isSeen: (now: FlowState[], before: FlowState[]) => unknown) {
  const earlier = lost.get(nameOf(change));
  if (earlier && isSeen(TavroStateRepository.latest(), earlier.before)) lost.delete(nameOf(change));
}
