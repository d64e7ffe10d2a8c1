import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState } from '../../store/records';
import { customerHeaders } from '../client';
import { asCustomer } from './relogin';
import { TavroStateRepository } from './tavroStateRepository';

/** Changes that got no answer, each with the trip state from before it and what was wished for. */
const lost = new Map<string, { before: FlowState[]; wish: unknown }>();

const nameOf = (change: string) => `${customerHeaders().customerToken} ${change}`;

type Found<Answer> = Answer | undefined;

/** Finds in the trip state that the server did carry out the change, and gives what its answer would have told. */
export type DoneIn<Answer> = (
  now: FlowState[],
  before: FlowState[],
  lostWish: any,
) => Found<Answer> | Promise<Found<Answer>>;

/**
 * Sends a change of a trip. When the same one got no answer before, the trip state is read first: what the server has
 * done already isn't asked for again.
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
      throw error;
    }
  });

/** For a change that adds up, such as more time: once a poll has shown the lost one, the same press means another. */
export function settleWhenSeen(change: string, isSeen: (now: FlowState[], before: FlowState[]) => unknown) {
  const earlier = lost.get(nameOf(change));
  if (earlier && isSeen(TavroStateRepository.latest(), earlier.before)) lost.delete(nameOf(change));
}
