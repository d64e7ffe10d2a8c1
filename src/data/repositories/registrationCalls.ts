import { RegistrationApi } from '../api/registrationApi';
import { asCustomer } from '../tripState/relogin';
import { NOT_TAKEN } from '../upload';
import { renewing } from './renewing';

export const registrationCalls = {
  ...renewing(RegistrationApi, 'createAndUpdateUpgrade', 'finishUpgrade', 'getUpgradePricePlans'),

  /** Gives the id of the stored document, or nothing when the server didn't take it. Without an answer it fails. */
  uploadDocument(...document: Parameters<typeof RegistrationApi.uploadDocument>) {
    const [, , , , newcomer] = document;
    const send = () => RegistrationApi.uploadDocument(...document);
    return (newcomer ? send() : asCustomer(send)).catch((error: unknown) => {
      if (error !== NOT_TAKEN) throw error;
      return undefined;
    });
  },
};
