import { Platform } from 'react-native';

import { sandboxAddress } from './sandboxAddress';
import { showAlert } from './systemAlert';

/** What the kit is started with. It knows its steps from a run of the operator's own plan, or is told them here. */
export interface IdentityConfiguration {
  sdkToken: string;
  localisation: { ios_strings_file_name: string };
  workflowRunId?: string;
  flowSteps?: {
    userConsent: boolean;
    captureDocument: { docType: 'DRIVING_LICENCE'; countryCode: 'ESP' | 'ISR' };
    captureFace: { type: 'PHOTO' };
  };
}

const FLOW_ERROR = 'Onfido.OnfidoFlowError';

/** The message of the kit when it may not use the camera. On Android this message has other reasons too. */
export const CAMERA_REFUSED = Platform.OS === 'android' ? null : FLOW_ERROR;

const played = () =>
  new Promise<void>((done, fail) => {
    const failWith = (message: string) => () => fail(new Error(message));
    showAlert('Identity check', 'The kit takes pictures of the licence and the face here.', [
      { text: 'Cancel', style: 'cancel', onPress: failWith('Cancelled') },
      { text: 'No camera', onPress: failWith(FLOW_ERROR) },
      { text: 'Complete', onPress: done },
    ]);
  });

/**
 * Takes pictures of licence and face, and hands them to the company that judges them. The real kit belongs to the
 * operator's account with it; beside a local operator an alert plays it.
 */
export const startIdentityKit = async (configuration: IdentityConfiguration): Promise<void> => {
  if (!sandboxAddress || !configuration.sdkToken) throw new Error('There is no identity kit in this build');
  await played();
};
