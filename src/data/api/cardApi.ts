import { entry } from '../../core/kinds';
import type { PaymentNotificationResult } from '../../store/records';
import type { RegistrationCustomer } from '../types';
import { ask, ask200, recordOrNothing, withQuery } from './call';

export interface BillingParameters {
  CreateToken?: boolean;
  CreditTerms?: number;
  Currency?: number;
  FirstAmount?: number;
  NumOfPayment?: number;
  ParamJ?: number;
  PreventDuplicates?: boolean;
  TransactionType?: number;
  Amount?: number;
}

export interface ProviderTarget {
  url: string;
  CreditboxToken: string;
}

/** One row for each call about adding a card. */
export const CardApi = {
  getRivhitParms: ({ customerToken, loginToken }: Partial<RegistrationCustomer>) =>
    ask200(
      entry<BillingParameters>(),
      'GET',
      '/Global/GetRivhitRequestDatav2',
      undefined,
      customerToken && loginToken ? { customerToken, loginToken } : null,
    ),
  sendCreditCardAuth: (body: object, { url }: ProviderTarget) =>
    ask(
      entry<{ Status?: string; ThreeDSServerTransID?: string; Token?: string; ChallengeUrl?: string }>(),
      'POST',
      url,
      body,
    ),
  sendCreditCardDetails: (body: object, { url }: ProviderTarget) =>
    ask(entry<{ Token?: string; AuthNum?: string }>(), 'POST', url, body),
  getPaymentNotificationResult: (
    customer: RegistrationCustomer | null | undefined,
    transactionUniqueId: string,
    token?: string,
  ) =>
    ask(
      recordOrNothing(entry<PaymentNotificationResult>()),
      'GET',
      withQuery('/MagicRegistration/getPaymentNotificationResult', { transactionUniqueId, token }),
      undefined,
      customer,
    ),
};
