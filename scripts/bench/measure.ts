export interface Measure {
  what: string;
  /** Both in milliseconds, from one run. */
  own: number;
  bare: number;
  /** How often `bare` may fit into `own`. */
  limit: number;
}

export function median(values: number[]) {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)];
}

let failures = 0;

/** Prints a figure; one beyond its limit fails the whole run. */
export function tell(what: string, figures: string, isGood = true) {
  console.log(`${isGood ? ' ' : '!'} ${what.padEnd(44)} ${figures}`);
  if (!isGood) failures += 1;
}

export function tellRatio({ what, own, bare, limit }: Measure) {
  const ratio = own / bare;
  tell(what, `${own.toFixed(1)} ms : ${bare.toFixed(1)} ms = ${ratio.toFixed(2)}, at most ${limit}`, ratio <= limit);
}

export const hasFailed = () => failures > 0;
