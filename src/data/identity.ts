import { customerHeaders, setCustomerHeaders } from './client';

/** Hands on how a step has ended. It waits while somebody signs in by hand, and fails once she is in. */
export type Turn = <Answer>(step: Promise<Answer>) => Promise<Answer>;

let last: Promise<unknown> = Promise.resolve();
let byHand = Promise.resolve();
let takeovers = 0;

/** The turn of what the phone does by itself from now on. */
export function beginTurn(): Turn {
  const before = takeovers;
  return async (step) => {
    await step.catch(() => undefined);
    await byHand;
    if (takeovers !== before) throw new Error('Somebody has signed in meanwhile');
    return step;
  };
}

/**
 * A login in the background and a switch of the member both change whose tokens requests carry. Each waits for the one
 * before, so that neither undoes the other half-way, and takes its turn for each step after which it changes something.
 */
export function changeIdentity<Result>(change: (turn: Turn) => Promise<Result>): Promise<Result> {
  const turn = beginTurn();
  const result = turn(last).then(() => change(turn));
  last = result.catch(() => undefined);
  return result;
}

/**
 * Who signs in or out by hand goes first, and ends the turns that began before. When that fails, those go on, and
 * requests speak for the same customer again.
 */
export function takeOver<Result>(change: (turn: Turn) => Promise<Result>): Promise<Result> {
  let before = {};
  const result = byHand.then(() => {
    before = customerHeaders();
    return change((step) => step);
  });
  const succeeded = () => {
    takeovers += 1;
    last = Promise.resolve();
  };
  byHand = result.then(succeeded, () => setCustomerHeaders(before));
  return byHand.then(() => result);
}

/** Resolves once it is settled whose tokens requests carry. */
export const identitySettled = () => Promise.all([last, byHand]);
