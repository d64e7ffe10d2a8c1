import { reloadAppAsync } from 'expo';

/** Runs the app's script anew, as if it had just been opened. */
export const restart = () => {
  reloadAppAsync().catch((error) => console.warn('The app could not restart', error));
};
