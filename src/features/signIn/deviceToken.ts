import { UserDbController, type UserData } from '../../data';
import type { AppDispatch } from '../../store';
import { silentLogin } from './silentLogin';

/**
 * Makes sure that the server sends push messages to this phone. When it knows another one, a new login tells it about
 * this.
 */
export async function checkDeviceTokenIsCorret(dispatch: AppDispatch, { personal }: UserData) {
  const deviceToken = await UserDbController.getDeviceToken();
  if (!deviceToken || deviceToken !== personal?.deviceToken) dispatch(silentLogin()).catch(console.warn);
}
