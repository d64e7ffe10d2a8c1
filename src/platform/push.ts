import * as Notifications from 'expo-notifications';

export interface PushMessage {
  title?: string | null;
  body?: string | null;
  data?: Record<string, unknown>;
}

const CHANNEL = 'default';
const ACCENT = '#1F1F68';

const { AUTHORIZED, PROVISIONAL } = Notifications.IosAuthorizationStatus;
const shown = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: false };
const hidden = { shouldShowBanner: false, shouldShowList: false, shouldPlaySound: false, shouldSetBadge: false };

/** Asks the customer to allow notifications. A provisional permission counts. */
export async function requestPermission(): Promise<boolean> {
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  return granted || ios?.status === AUTHORIZED || ios?.status === PROVISIONAL;
}

/** Registers the phone for push messages, and returns the token by which the server reaches it. */
export const getToken = async (): Promise<string | null> => (await Notifications.getDevicePushTokenAsync()).data;

/** Calls the listener with messages that arrive while the app is open. The phone doesn't show them by itself. */
export function onForegroundMessage(listener: (message: PushMessage) => void) {
  Notifications.setNotificationHandler({
    handleNotification: async ({ request: { content, trigger } }) => {
      // Notifications that the app shows itself come here too.
      if (!trigger || !('type' in trigger) || trigger.type !== 'push') return shown;
      const { title, body, data } = content;
      listener({ title, body, data: { ...trigger.payload, ...trigger.remoteMessage?.data, ...data } });
      return hidden;
    },
  });
  return () => Notifications.setNotificationHandler(null);
}

/** Calls the listener with the id of each message that the customer opens, also of the one that started the app. */
export function onOpenedMessage(listener: (id: string) => void) {
  const hear = ({ notification }: Notifications.NotificationResponse) => listener(notification.request.identifier);
  const starter = Notifications.getLastNotificationResponse();
  if (starter) hear(starter);
  const subscription = Notifications.addNotificationResponseReceivedListener(hear);
  return () => subscription.remove();
}

export async function showNotification({ title, body, data }: PushMessage) {
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'Default Channel',
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data, color: ACCENT, sound: true },
    trigger: { channelId: CHANNEL },
  });
}
