import { useEffect, useState } from 'react';

/**
 * After this time the page counts as loaded. One that loads for ever mustn't keep the customer from using it, or from
 * leaving.
 */
const LONGEST_WAIT = 15_000;

/** Whether the page of a `WebFrame` is still loading, with the handlers that the frame needs for this. */
export function usePageLoading() {
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    if (!isLoading) return undefined;
    const waited = setTimeout(() => setLoading(false), LONGEST_WAIT);
    return () => clearTimeout(waited);
  }, [isLoading]);
  return [isLoading, setLoading] as const;
}
