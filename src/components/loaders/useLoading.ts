import { useEffect, useState } from 'react';

export interface Loading {
  state: 'loading' | 'loaded' | 'failed';
  again: () => void;
}

/**
 * Loads what a page shows, when it opens and when the customer tries again. `load` resolves with false where nothing
 * came. Keep it the same function for as long as it would load the same thing.
 */
export function useLoading(load: () => Promise<unknown>): Loading {
  const [tries, setTries] = useState(0);
  const [last, setLast] = useState<{ load: unknown; tries: number; hasCome: boolean }>();
  useEffect(() => {
    let isWanted = true;
    load()
      .catch(console.warn)
      .then((answer) => isWanted && setLast({ load, tries, hasCome: !!answer }));
    return () => {
      isWanted = false;
    };
  }, [load, tries]);

  const again = () => setTries(tries + 1);
  if (last?.load !== load || last.tries !== tries) return { state: 'loading', again };
  return { state: last.hasCome ? 'loaded' : 'failed', again };
}
