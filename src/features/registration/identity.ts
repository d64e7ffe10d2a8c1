import { isIsland } from '../../core/editions';
import { callServer, UserRepository } from '../../data';
import type { IdentityConfiguration } from '../../platform/identityKit';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../store';
import { asNewcomer, isStillAsking, newcomer } from './road';

/** Gets the token with which the newcomer may use the identity kit. */
export const createOnfidoSdkToken = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const ask = () => asNewcomer(UserRepository.createOnfidoSdkToken(newcomer(getState())));
  return dispatch(
    callServer(ask, {
      isWanted: isStillAsking(getState),
      succeeded:
        ({ sdkToken, workflowRunId = null }) =>
        (next) => {
          next({ type: Onboarding.SAVE_ONFIDO_SDK_TOKEN, sdkToken });
          next({ type: Onboarding.SAVE_ONFIDO_WORKFLOW_RUN_ID, workflowRunId });
        },
    }),
  );
};

/** The settings with which the kit starts. */
export function kitConfiguration(sdkToken: string, workflowRunId: string | null): IdentityConfiguration {
  const always = { sdkToken, localisation: { ios_strings_file_name: 'Localizable' } };
  if (workflowRunId) return { ...always, workflowRunId };
  return {
    ...always,
    flowSteps: {
      userConsent: true,
      captureDocument: { docType: 'DRIVING_LICENCE', countryCode: isIsland ? 'ESP' : 'ISR' },
      captureFace: { type: 'PHOTO' },
    },
  };
}
