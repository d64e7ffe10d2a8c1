import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the phone's screen reader say a text as it comes up. Browsers read such places by themselves. */
export function Spoken({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions?.(text, { queue: true });
  }, [text]);
  return null;
}
