import { useEffect, useReducer } from 'react';
import { Keyboard } from 'react-native';

const OPENED_AND_CLOSED = 2;

const useCounter = () => useReducer((count: number) => count + 1, 0);

/**
 * Whether the customer has typed and closed the keyboard. In browsers, and with a real keyboard, only the focus tells
 * this.
 */
export function useKeyboardClosed() {
  const [keyboard, countKeyboard] = useCounter();
  const [focus, countFocus] = useCounter();
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', countKeyboard),
      Keyboard.addListener('keyboardDidHide', countKeyboard),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [countKeyboard]);
  return { isClosed: Math.max(keyboard, focus) >= OPENED_AND_CLOSED, countFocus };
}
