import { useEffect } from 'react';

import { onOpenedMessage } from '../../../platform/push';

/** The ids of handled messages: the phone may report the same one several times, also to a later map. */
const handled = new Set<string>();

function log(id: string) {
  if (handled.has(id)) return;
  handled.add(id);
  // eslint-disable-next-line no-console
  console.log('Opened by notification', id);
}

/** For developers: which notifications open the app. */
export function useOpenedNotifications() {
  useEffect(() => onOpenedMessage(log), []);
}
