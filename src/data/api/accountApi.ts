import { entry, type Kind } from '../../core/kinds';
import type { Id } from '../types';
import { anything, ask, ask200, change, change200, read, saysDone } from './call';
import { digest } from './senders';

/** What changes in the record of the customer whom `personal` names. Sections that are absent or null stay. */
interface CustomerChanges {
  personal: { customerToken?: string | null; [field: string]: unknown };
  notification?: object | null;
  drivingSettings?: object | null;
  accountDetails?: object | null;
  settings?: object | null;
}

/** Whether a typed code is right. The server refuses a wrong one, or answers with nothing, 0 or `false`. */
const isRight: Kind<boolean> = (body) => (saysDone(body) || body === 0 || body === false ? !!body : undefined);

/** One row for each call about the signed-in customer. */
export const AccountApi = {
  update: (user: CustomerChanges) => change('PUT', '/GetUser/Update', user),
  updateAvatar: (photo: { fileData: string }) => ask(anything, 'PUT', '/GetUser/CreateAvatar', photo),
  referralCode: () => read(entry<{ referralCode?: string }>(), '/GetUser/GetReferralCode'),
  resetPassword: (newPassword: string, oldPassword: string) =>
    change('POST', '/GetUser/ResetPassword/', { newPassword: digest(newPassword), oldPassword: digest(oldPassword) }),
  finishUDL: (licence: object) => change200('POST', '/GetUser/UpdateDriverLicense', licence),
  deleteAccount: (_user?: unknown) => change200('DELETE', '/GetUser/Delete'),
  setSmartCard: (serialNumber: string, reservationId: Id | null = null) =>
    change200('PUT', '/GetUser/AssignSmartCard', { serialNumber, reservationId }),
  sendOTPToVerifyUserPhone: (phoneNumber: string) => change200('POST', '/GetUser/ConvertToPhoneLogin', { phoneNumber }),
  verifyOTPToVerifyUserPhone: (phoneNumber: string, verificationCode: string) =>
    ask200(isRight, 'POST', '/GetUser/ConvertToPhoneLoginVerify', { phoneNumber, verificationCode }),
};
