import { eventBus } from '../../core/eventBus';
import { TripFlowActionTypes as Trip } from '../../store';
import { UserApi } from '../api/userApi';
import { customerHeaders, dropCustomerHeaders } from '../client';
import { changeIdentity } from '../identity';
import { UserDbController } from '../userDb';
import { TavroStateRepository } from './tavroStateRepository';

/**
 * Logs the stored user in again after the server refused a token, as the customer who was active. When the token has
 * been replaced since, there is nothing to do.
 */
export const relogin = (refusedToken: unknown) =>
  changeIdentity(async () => {
    const user = await UserDbController.getFirst();
    if (!user || refusedToken !== customerHeaders().token) return undefined;
    const deviceToken = await UserDbController.getDeviceToken();
    const active = user.personal?.customerToken;

    dropCustomerHeaders();
    const { login, user: data } = user.refreshToken
      ? await UserApi.loginRefresh(user.token, user.refreshToken, deviceToken, active)
      : await UserApi.login(user.userName, user.tokenReLogin ?? '', true, deviceToken, active);
    const state = await TavroStateRepository.get(1);

    // Who has logged out meanwhile stays so.
    if (!(await UserDbController.getFirst())) {
      dropCustomerHeaders();
      return undefined;
    }
    const loginResponse = { user: { tokens: login, data }, state };
    UserDbController.create(loginResponse, user.userName);
    eventBus.emit(Trip.TAVRO_STATE_INIT_INTERVALS);
    return { loginResponse };
  });
