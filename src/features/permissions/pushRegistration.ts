import { UserRepository } from '../../data';
import * as push from '../../platform/push';

/** Asks for push messages. Resolves with the token by which the server reaches this phone, or null. */
export async function requestPermission(): Promise<string | null> {
  try {
    if (!(await push.requestPermission())) return null;
    const token = await push.getToken();
    if (token) UserRepository.setDeviceToken(token);
    return token;
  } catch (error) {
    console.warn('No push messages:', error instanceof Error ? error.message : error);
    return null;
  }
}
