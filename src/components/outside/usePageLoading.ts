import { useEffect, useState } from 'react';

/** A page that never ends loading must not lock the customer out of what is there, or in. */
const LONGEST_WAIT = 15_000;

/** Whether a `WebFrame`'s page is still on its way, and what the frame tells of it. */
export function usePageLoading() {
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    if (!isLoading) return undefined;
    const waited = setTimeout(() => setLoading(false), LONGEST_WAIT);
    return () => clearTimeout(waited);
  }, [isLoading]);
  return [isLoading, setLoading] as const;
}
