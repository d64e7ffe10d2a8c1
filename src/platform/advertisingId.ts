import { getAdvertisingId as read, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

const untilInFront = () =>
  new Promise<void>((done) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      done();
    });
  });

/**
 * Null when the customer doesn't allow tracking. iPhones ask for it, but drop that question while another one is open:
 * it is put again when that has closed.
 */
export async function getAdvertisingId(): Promise<string | null> {
  while ((await requestTrackingPermissionsAsync()).status === 'undetermined') await untilInFront();
  return read();
}
