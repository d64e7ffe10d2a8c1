import { onForegroundMessage, showNotification, type PushMessage } from '../platform/push';

/** The customer-messaging service shows its own messages. */
const isShownElsewhere = ({ data }: PushMessage) => typeof data?.ab_nc === 'string' && data.ab_nc.includes('appboy');

/** Messages without words only wake the app up. */
const hasWords = ({ title, body }: PushMessage) => !!(title || body);

/** Shows what arrives while the app is open. Returns the function that ends it. */
export const showForegroundPush = () =>
  onForegroundMessage((message) => {
    if (hasWords(message) && !isShownElsewhere(message)) showNotification(message).catch(console.warn);
  });
