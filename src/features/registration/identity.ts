import { isIsland } from '../../core/editions';
import { callServer, UserRepository } from '../../data';
import type { IdentityConfiguration } from '../../platform/identityKit';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../store';
import { asNewcomer, isStillAsking, newcomer } from './road';

/** Lets the newcomer into the kit. */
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

/** What the kit is started with. */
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
