import { apiLevel } from '../../platform/device';
import { requestNotifications } from '../../platform/permissions';
import { showAlert } from '../../platform/systemAlert';
import type { AppThunk } from '../../store';

const ASKED_SINCE = 33;

const rationale = {
  title: 'Notification Permission',
  message: 'This app needs permission to send you notifications.',
  buttonPositive: 'Allow',
  buttonNegative: 'Deny',
};

/** Asks at the start, which only Android 13 and later do. */
export const requestNotificationPermission = (): AppThunk<Promise<void>> => async () => {
  if (apiLevel < ASKED_SINCE) return;
  try {
    if ((await requestNotifications(rationale)) === 'granted') return;
    showAlert(
      'Permission Denied',
      'You have denied notification permissions. To receive notifications, please enable permissions from settings.',
    );
  } catch (error) {
    console.warn('The notification permission could not be asked for', error);
  }
};
