import { type ReactNode, useContext } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';

import { BelowPages } from './belowPages';

interface AboveKeyboardProps {
  /** How much of the page lies under it while no keyboard is there. */
  below: number;
  children: ReactNode;
}

/** Rises with the keyboard, and stands right on it. */
export function AboveKeyboard({ below, children }: AboveKeyboardProps) {
  const belowPages = useContext(BelowPages);
  return <KeyboardStickyView offset={{ opened: below + belowPages }}>{children}</KeyboardStickyView>;
}
