import { StatusBar } from 'react-native';

export interface StatusBarLook {
  /** Colour of the clock and the signs. */
  content: 'dark' | 'light';
  /** Phones draw the app behind the bar: the app itself paints a strip of this colour there. */
  background: string;
  /** The screen begins behind the bar instead of below it. */
  isTranslucent: boolean;
}

let look: StatusBarLook = { content: 'dark', background: '#ffffff', isTranslucent: false };
const listeners = new Set<() => void>();

export const getStatusBar = () => look;

/** Calls the listener at each change. Returns the function that ends this. */
export function onStatusBar(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Changes what is given, and leaves the rest as it is. */
export function setStatusBar(change: Partial<StatusBarLook>) {
  look = { ...look, ...change };
  StatusBar.setBarStyle(`${look.content}-content`, true);
  listeners.forEach((listener) => listener());
}
