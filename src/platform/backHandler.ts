import { BackHandler } from 'react-native';

/** True when the press is dealt with; otherwise the next listener hears it. */
export type BackListener = () => boolean;

/**
 * Calls the listener when the phone's back button is pressed, the latest one first. Returns the function that ends
 * this.
 */
export function onBack(listener: BackListener) {
  // A function of its own: the system keeps one that two pages pass only once, and forgets it with the first of them.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener());
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
