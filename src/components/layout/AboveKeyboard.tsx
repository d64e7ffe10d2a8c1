import { type ReactNode, useContext } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';

import { BelowPages } from './belowPages';

interface AboveKeyboardProps {
  /** How much of the page lies below it while the keyboard is closed. */
  below: number;
  children: ReactNode;
}

/** Rises with the keyboard and stands right on top of it. */
export function AboveKeyboard({ below, children }: AboveKeyboardProps) {
  const belowPages = useContext(BelowPages);
  return <KeyboardStickyView offset={{ opened: below + belowPages }}>{children}</KeyboardStickyView>;
}
