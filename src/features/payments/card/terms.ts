import { isIsland } from '../../../core/editions';
import { callServer, UserRepository, type BillingParameters, type RegistrationCustomer } from '../../../data';
import { CredoraxApi, type Gateway } from '../../../data/api/credoraxApi';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../../store';
import type { HostName } from './hosts';

/** What the company that takes the cards needs beside a card. */
export interface Terms {
  gateway?: Gateway;
  rivhitParms?: BillingParameters;
}

/** Asks the operator for them. Without an answer the usual ones hold, or the next press asks again. */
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
