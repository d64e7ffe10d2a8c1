import { CardApi, type ProviderTarget } from '../api/cardApi';
import { authorisationBody, tokenBody, type CardFormData } from './cardBodies';

export const cardCalls = {
  ...CardApi,

  sendCreditCardAuth: (card: CardFormData, target: ProviderTarget) =>
    CardApi.sendCreditCardAuth(authorisationBody(card, target), target),

  sendCreditCardDetails: (card: CardFormData, target: ProviderTarget) =>
    CardApi.sendCreditCardDetails(tokenBody(card, target), target),
};
