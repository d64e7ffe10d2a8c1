import { UserRepository } from '../../data';
import type { AppThunk } from '../../store';
import { loginWithRefreshToken } from './loginActions';

/** Signs in anew whoever is signed in, who notices nothing: the phone then knows what the server thinks of him. */
export const silentLogin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const customer = getState().db.user?.personal?.customerToken;
  const users = await UserRepository.getAll();
  const own = users?.find(({ customerToken }) => customerToken === customer);
  if (own?.token)
    await dispatch(loginWithRefreshToken(own.token, own.refreshToken ?? '', null, own.userName, null, 'return'));
};
