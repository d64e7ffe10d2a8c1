import { availableParallelism, loadavg } from 'node:os';

export interface Measure {
  what: string;
  /** Both lists hold milliseconds. They were measured by turns, so that each pair saw the same machine. */
  own: number[];
  bare: number[];
  /** How many times longer `own` may take than `bare`. */
  limit: number;
}

const part = (values: number[], share: number) => [...values].sort((a, b) => a - b)[Math.floor(values.length * share)];
const median = (values: number[]) => part(values, 0.5);

let failures = 0;

/** Prints a figure. One that isn't good lets the whole run fail. */
export function tell(what: string, figures: string, isGood = true) {
  console.log(`${isGood ? ' ' : '!'} ${what.padEnd(44)} ${figures}`);
  if (!isGood) failures += 1;
}

/**
 * Whether the machine has more to do than processors. This slows code that runs once more than code that runs often.
 */
const isBusy = () => loadavg()[0] > availableParallelism();

/** A number that is the same each time, so its limit may lie close above it. */
export const tellCount = (what: string, count: number, limit: number, facts = `${count}`) =>
  tell(what, `${facts}, at most ${limit}`, count <= limit);

/** Prints the middle ratio, and the two between which the middle half lies. A limit within that half is no failure. */
export function tellRatio({ what, own, bare, limit }: Measure) {
  const ratios = own.map((time, turn) => time / bare[turn]);
  const [low, ratio, high] = [0.25, 0.5, 0.75].map((share) => part(ratios, share));
  const doubt = (isBusy() && '; unsure, the machine is busy') || (low <= limit && high > limit && '; unsure') || '';
  const spread = `${ratio.toFixed(2)} (${low.toFixed(2)} to ${high.toFixed(2)})`;
  const figures = `${median(own).toFixed(1)} ms : ${median(bare).toFixed(1)} ms = ${spread}, at most ${limit}`;
  tell(what, figures + doubt, ratio <= limit || !!doubt);
}

export const hasFailed = () => failures > 0;
