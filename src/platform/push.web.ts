import type { PushMessage } from './push';
import { showAlert } from './systemAlert.web';

export const requestPermission = async () => true;

/** No server can send push messages to this page. */
export const getToken = async () => null;

/** `dispatchEvent(new CustomEvent('apppush', { detail: { title, body, data } }))` plays a message. */
export function onForegroundMessage(listener: (message: PushMessage) => void) {
  const hear = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  addEventListener('apppush', hear);
  return () => removeEventListener('apppush', hear);
}

/** `dispatchEvent(new CustomEvent('apppushopened', { detail: id }))` plays the opening of one. */
export function onOpenedMessage(listener: (id: string) => void) {
  const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
  addEventListener('apppushopened', hear);
  return () => removeEventListener('apppushopened', hear);
}

export const showNotification = async ({ title, body }: PushMessage) => showAlert(title ?? '', body ?? '');
