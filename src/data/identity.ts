let last: Promise<unknown> = Promise.resolve();

/**
 * A new login in the background and a switch of the member both change whose tokens requests carry. Each waits for the
 * one before, so that neither undoes the other half-way.
 */
export function changeIdentity<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = last.then(change);
  last = result.catch(() => undefined);
  return result;
}

/** Resolves once it is settled whose tokens requests carry. */
export const identitySettled = () => last;
