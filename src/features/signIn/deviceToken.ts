import { UserDbController, type UserData } from '../../data';
import type { AppDispatch } from '../../store';
import { silentLogin } from './silentLogin';

/** The server pushes to the phone it knows; when that is another one, a new login tells it this one. */
export async function checkDeviceTokenIsCorret(dispatch: AppDispatch, { personal }: UserData) {
  const deviceToken = await UserDbController.getDeviceToken();
  if (!deviceToken || deviceToken !== personal?.deviceToken) dispatch(silentLogin()).catch(console.warn);
}
