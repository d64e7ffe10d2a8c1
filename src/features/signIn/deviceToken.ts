import { UserDbController, UserRepository, type UserData } from '../../data';
import type { AppDispatch } from '../../store';
import { loginWithRefreshToken } from './loginActions';

/** The server pushes to the phone it knows; when that is another one, a new login tells it this one. */
export async function checkDeviceTokenIsCorret(dispatch: AppDispatch, { personal }: UserData) {
  const deviceToken = await UserDbController.getDeviceToken();
  if (deviceToken && deviceToken === personal?.deviceToken) return;
  const users = await UserRepository.getAll();
  const own = users?.find(({ customerToken }) => customerToken === personal?.customerToken);
  if (!own?.token) return;
  dispatch(loginWithRefreshToken(own.token, own.refreshToken ?? '', null, own.userName, null, 'return'));
}
