import { reloadAppAsync } from 'expo';

import { keepLaunchLink } from './launchLink';

/** Runs the app's script anew, as if it had just been opened. */
export const restart = () => {
  keepLaunchLink()
    .catch(console.warn)
    .then(() => reloadAppAsync())
    .catch((error) => console.warn('The app could not restart', error));
};
