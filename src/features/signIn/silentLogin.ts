import { UserRepository } from '../../data';
import type { AppThunk } from '../../store';
import { loginWithRefreshToken } from './loginActions';

/** Signs the customer in again in the background, to update what the server says about the account. */
export const silentLogin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const customer = getState().db.user?.personal?.customerToken;
  const users = await UserRepository.getAll();
  const own = users?.find(({ customerToken }) => customerToken === customer);
  if (own?.token)
    await dispatch(loginWithRefreshToken(own.token, own.refreshToken ?? '', null, own.userName, null, 'return'));
};
