import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardHidden() {
  const [isHidden, setHidden] = useState(true);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setHidden(false)),
      Keyboard.addListener('keyboardDidHide', () => setHidden(true)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isHidden;
}
