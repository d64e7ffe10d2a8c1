let last: Promise<unknown> = Promise.resolve();

/**
 * A new login in the background and a switch of the member both change for whom requests speak. Each waits for the
 * one before, so that neither undoes the other half-way.
 */
export function changeIdentity<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = last.then(change);
  last = result.catch(() => undefined);
  return result;
}

/** Resolves once it is clear for whom requests speak. */
export const identitySettled = () => last;
