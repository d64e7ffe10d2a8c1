import { Linking } from 'react-native';

/** The link that opened the app, or null. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Calls the listener with links that arrive while the app runs. Returns the function that ends this. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
