import { getLaunchLink } from './links';
import * as storage from './storage';

/** Stored before a restart when the link has been followed, so that the next run leaves it alone. */
const FOLLOWED = 'launchLinkFollowed';

let isFollowed = false;

/** The link that opened the app. The toolkit hands it out again after a restart, but it is followed only once. */
export async function takeLaunchLink() {
  isFollowed = (await storage.getItem(FOLLOWED)) === 'true';
  if (isFollowed) await storage.removeItem(FOLLOWED);
  return isFollowed ? null : getLaunchLink();
}

export function launchLinkFollowed() {
  isFollowed = true;
}

/** Has to be called before the app restarts. */
export async function keepLaunchLink() {
  if (isFollowed) await storage.setItem(FOLLOWED, 'true');
}
