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

/** Asks the customer; a provisional permission counts. */
export async function requestPermission(): Promise<boolean> {
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  return granted || ios?.status === AUTHORIZED || ios?.status === PROVISIONAL;
}

/** Registers the phone for remote messages and answers the token by which the server reaches it. */
export const getToken = async (): Promise<string | null> => (await Notifications.getDevicePushTokenAsync()).data;

/** Hears messages that arrive while the app is open; the phone shows none of them by itself. */
export function onForegroundMessage(listener: (message: PushMessage) => void) {
  Notifications.setNotificationHandler({
    handleNotification: async ({ request: { content, trigger } }) => {
      // What the app shows itself comes along here too.
      if (!trigger || !('type' in trigger) || trigger.type !== 'push') return shown;
      const { title, body, data } = content;
      listener({ title, body, data: { ...trigger.payload, ...trigger.remoteMessage?.data, ...data } });
      return hidden;
    },
  });
  return () => Notifications.setNotificationHandler(null);
}

/** Hears by its id of each message that the customer opens, also of the one that started the app. */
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
