import { isIsland } from '../../../core/editions';
import { callServer, UserRepository, type BillingParameters, type RegistrationCustomer } from '../../../data';
import { CredoraxApi, type Gateway } from '../../../data/api/credoraxApi';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../../store';
import type { HostName } from './hosts';

/** What a provider needs to know beside the card. */
export interface Terms {
  gateway?: Gateway;
  rivhitParms?: BillingParameters;
}

/** Loads these terms from the operator. Without an answer the usual ones are taken, or the next press tries again. */
export const loadTerms =
  (host: HostName): AppThunk<Promise<Terms>> =>
  async (dispatch, getState) => {
    const customer = getState().onBoardingReducer.customer as RegistrationCustomer;
    if (!isIsland) {
      const rivhitParms = await UserRepository.getRivhitParms(customer).catch(() => undefined);
      return rivhitParms?.CreateToken ? { rivhitParms } : {};
    }
    const found = await dispatch(
      callServer(() => CredoraxApi.getCredoraxDetails(host === 'registration' ? customer : null), {
        succeeded: (credoraxObject) => ({ type: Onboarding.SAVE_CREDORAX_OBJECT, credoraxObject }),
        refusals: 'untold',
      }),
    );
    return { gateway: found?.answer };
  };
