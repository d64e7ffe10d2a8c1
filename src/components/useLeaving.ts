import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * Whether the customer is leaving the app. A moment later an iPhone takes the picture that it shows in its list of open
 * apps, so secrets have to be hidden by then. Android takes its picture at once, before anything could be hidden.
 */
export function useLeaving() {
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      // Only iPhones have the state "inactive".
      setLeaving((before) => state === 'inactive' || (before && state !== 'active')),
    );
    return () => subscription.remove();
  }, []);
  return isLeaving;
}
