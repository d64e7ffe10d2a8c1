import { give } from './kit';
import { sandboxAddress } from './sandboxAddress';

/** The customer-messaging service. */
export const changeUser = (userId: string) => give('messaging', 'change user', { userId });

export const sendCustomEvent = (name: string, properties?: Record<string, string | number | boolean>) =>
  give('messaging', name, properties);

/** An offer of the service, for this customer. */
export interface ContentCard {
  id: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  url?: string;
  openURLInWebView?: boolean;
  /** The card stays after a tap. */
  pinned?: boolean;
}

const offers = '/sandbox/offers';

/** The local operator plays the service; a release without an account there has no cards. */
export async function getContentCards(): Promise<ContentCard[]> {
  if (!sandboxAddress) return [];
  return (await fetch(sandboxAddress + offers)).json();
}

export const logContentCardClicked = (id: string) => give('messaging', 'card clicked', { id });

/** Takes a card away for good. */
export async function logContentCardDismissed(id: string): Promise<void> {
  give('messaging', 'card dismissed', { id });
  if (sandboxAddress) await fetch(`${sandboxAddress}${offers}/${encodeURIComponent(id)}`, { method: 'DELETE' });
}
