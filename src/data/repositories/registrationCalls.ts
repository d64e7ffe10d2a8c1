import { RegistrationApi } from '../api/registrationApi';
import { asCustomer } from '../tripState/relogin';
import { renewing } from './renewing';

export const registrationCalls = {
  ...renewing(RegistrationApi, 'createAndUpdateUpgrade', 'finishUpgrade', 'getUpgradePricePlans'),

  /** Gives the id of the stored document, or nothing when the upload failed. */
  uploadDocument(...document: Parameters<typeof RegistrationApi.uploadDocument>) {
    const [, , , , newcomer] = document;
    const send = () => RegistrationApi.uploadDocument(...document);
    return (newcomer ? send() : asCustomer(send)).catch(() => undefined);
  },
};
