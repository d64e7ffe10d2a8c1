import { Linking } from 'react-native';

/** The link that opened the app, or null. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Hears links that arrive while the app runs. Returns the function that ends the listening. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
