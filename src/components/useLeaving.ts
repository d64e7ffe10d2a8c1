import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * Whether the customer is leaving the app. A moment later iPhones take the picture that their list of open apps shows:
 * what nobody else may read is hidden by then. Android takes its picture at once, and draws nothing new before.
 */
export function useLeaving() {
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      // Only iPhones know "inactive".
      setLeaving((before) => state === 'inactive' || (before && state !== 'active')),
    );
    return () => subscription.remove();
  }, []);
  return isLeaving;
}
