import { AccountApi } from './accountApi';
import { BillingApi } from './billingApi';
import { CardApi } from './cardApi';
import { GlobalApi } from './globalApi';
import { RegistrationApi } from './registrationApi';
import { SignInApi } from './signInApi';

/** All calls about people and their money: each concern has its rows in a file of its own. */
export const UserApi = {
  ...SignInApi,
  ...AccountApi,
  ...RegistrationApi,
  ...CardApi,
  ...BillingApi,
  ...GlobalApi,
};
