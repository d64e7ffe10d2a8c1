import { isAxiosError, type AxiosError } from 'axios';

import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { Actions } from '../../navigation/service';
import { SignInApi } from '../api/signInApi';
import { customerHeaders, dropCustomerHeaders, setCustomerHeaders } from '../client';
import { changeIdentity } from '../identity';
import { announceLogin } from '../loginNews';
import { nameMessagingUser } from '../messagingUser';
import { UserDbController } from '../userDb';
import { TavroStateRepository } from './tavroStateRepository';

const UNAUTHORIZED = 401;

/**
 * Logs the stored user in again after the server refused a token, as the customer who was active. When the token has
 * been replaced since, there is nothing to do. Fails only when the login itself does.
 */
const relogin = (refusedToken: unknown) =>
  changeIdentity(async (turn): Promise<void> => {
    const user = await UserDbController.getFirst();
    const deviceToken = await turn(UserDbController.getDeviceToken());
    const { token } = customerHeaders();
    // Requests carry no token where another login has failed since. Then this one shows why.
    if (!user || (token && token !== refusedToken)) return;

    dropCustomerHeaders();
    const { login, entry, loadUser, operator } = await turn(
      user.refreshToken
        ? SignInApi.loginRefresh(user.token, user.refreshToken, deviceToken, user)
        : SignInApi.login(user.userName, user.tokenReLogin ?? '', true, deviceToken, user),
    );
    setCustomerHeaders(entry);
    nameMessagingUser(login[0].customerToken, operator);
    const data = await turn(loadUser());
    // Stored at once: the tokens before them may be used up.
    UserDbController.create({ user: { tokens: login, data } }, user.userName);

    await turn(
      TavroStateRepository.get(1).catch((error: unknown) => console.warn('The trips follow with the next poll', error)),
    );
    announceLogin();
  });

/** Logs in again when the server has refused the tokens of a request. Returns nothing for any other failure. */
export function reloginAfter(error: unknown) {
  if (!isAxiosError(error) || error.response?.status !== UNAUTHORIZED) return undefined;
  return relogin(error.config?.headers.get('x-Token') ?? undefined);
}

/**
 * Whether a login failed because the session is over: the server refused the login itself. A login by refresh token
 * then fails with the bare number.
 */
const isOver = (failure: unknown) =>
  failure === UNAUTHORIZED ||
  (isAxiosError(failure) && failure.response?.status === UNAUTHORIZED && !!failure.config?.url?.includes('/Login'));

function signedOut(error: unknown) {
  if (Actions.currentScene() !== 'newLogin') {
    Actions.newLogin();
    showCustomMessage(UNAUTHORIZED);
  }
  return new SignedOutError((error as AxiosError).response);
}

/**
 * Sends a change for the signed-in customer. When the server refuses the tokens, which run out while a phone lies in
 * a pocket, it has done nothing: the same change goes out once more with new ones. Where there are none to be had, the
 * customer signs in again.
 */
export async function asCustomer<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const before = customerHeaders();
  try {
    return await send();
  } catch (error) {
    const login = reloginAfter(error);
    if (!login) throw error;
    await login.catch((failure: unknown) => {
      if (failure instanceof NoAnswerError) throw failure;
      throw isOver(failure) ? signedOut(error) : error;
    });
    const now = customerHeaders();
    const isSomebodyElse = before.customerToken && before.customerToken !== now.customerToken;
    if (!now.token || now.token === before.token || isSomebodyElse) throw error;
    return send();
  }
}
