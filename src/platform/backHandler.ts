import { BackHandler } from 'react-native';

/** True when the press is dealt with; otherwise the next listener hears it. */
export type BackListener = () => boolean;

/** Hears the phone's back button; the latest listener first. Returns the function that ends the listening. */
export function onBack(listener: BackListener) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
