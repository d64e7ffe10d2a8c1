import { overRideBundleId } from '../../../core/editions';
import type { CardFormData } from '../../../data';
import type { AppThunk } from '../../../store';
import { enterCard, hasWaitingCard, keepWaitingCard, type Keep } from './attempt';
import type { HostName } from './hosts';
import { readMissingCards } from './readCards';
import { cardRoad } from './roads';
import type { Terms } from './terms';

interface Submitted extends Terms {
  host: HostName;
  keep: Keep;
  registrationType?: string;
  card: CardFormData;
}

/** Sends a typed card to the provider for this edition and region, if there is one. */
export const submitCard =
  ({ host, keep, registrationType, card, gateway, rivhitParms }: Submitted): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!card.cc && hasWaitingCard()) {
      await keepWaitingCard();
      return;
    }
    if (host === 'account') await dispatch(readMissingCards());
    const { admin, mainReducer, onBoardingReducer, paymentSettings } = getState();
    const { rivhit, rivhit3DsFlag } = admin.settings ?? {};
    const road = cardRoad(overRideBundleId, mainReducer.selectedRegion, rivhit3DsFlag, registrationType === 'short');
    if (!road) return;
    const { customerToken = '', email } = (paymentSettings.user?.personal ?? {}) as Record<string, string>;
    const payer =
      host === 'account'
        ? { customerToken, email }
        : {
            customerToken: onBoardingReducer.customer?.customerToken ?? '',
            email: onBoardingReducer.email || onBoardingReducer.form.email,
          };
    await enterCard(
      host,
      road,
      {
        card: { ...card, rivhitParms },
        payer: { cardholdersName: card.cardholdersName ?? '', ...payer },
        gateway,
        rivhit,
        registrationType,
      },
      keep,
    );
  };
