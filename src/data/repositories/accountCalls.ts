import { AccountApi } from '../api/accountApi';
import { renewing } from './renewing';

export const accountCalls = renewing(
  AccountApi,
  'update',
  'updateAvatar',
  'referralCode',
  'resetPassword',
  'finishUDL',
  'setSmartCard',
  'sendOTPToVerifyUserPhone',
  'verifyOTPToVerifyUserPhone',
);
