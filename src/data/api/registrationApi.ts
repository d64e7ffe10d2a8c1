import type { PricePlan } from '../../store/records';
import type { Id, RegistrationCustomer } from '../types';
import { apiHelper } from '../upload';
import { ask, ask200, change, withQuery } from './call';
import { deviceTypeId } from './senders';

/** Asks for the plans of a new customer. */
const REGISTRATION_SOURCE = 11;

/** What a registration form has gathered so far, with whose it is. */
export interface RegistrationBody {
  customer: RegistrationCustomer;
  [field: string]: any;
}

/** A new registration, or the one that the same phone number has already. */
export interface RegistrationStart {
  customer: RegistrationCustomer;
  username?: string;
  email?: string;
  registrationStage?: number | null;
  registrationSourceTypeId?: number;
  registrationStageTypeId?: number;
}

/** One row for each call about registrations, upgrades and their documents. */
export const RegistrationApi = {
  createRegistration: (form: object) =>
    ask<RegistrationStart>('POST', '/MagicRegistration/Create', { ...form, deviceTypeId }),
  updateRegistration: (form: RegistrationBody) => change('POST', '/MagicRegistration/Update', form, form.customer),
  finishRegistraion: (form: RegistrationBody) => change('POST', '/MagicRegistration/Finish', form, form.customer),
  createAndUpdateUpgrade: (form: object) => change('POST', '/MagicRegistration/RequestUpgrade', form),
  finishUpgrade: (form: object) => change('POST', '/MagicRegistration/FinishUpgrade', form),
  verifyDocuments: (documentId1: Id, documentId2: Id, customer?: RegistrationCustomer | null) =>
    ask('POST', '/MagicRegistration/VerifyDocuments', { documentId1, documentId2 }, customer),
  validatePromoCode: (code: string, customer: RegistrationCustomer) =>
    ask<{ validationCodeDescription?: string; codeType?: number }>(
      'GET',
      withQuery('/MagicRegistration/ValidateCoupon', { code }),
      undefined,
      customer,
    ),
  getPricePlan: ({ customer }: { customer?: RegistrationCustomer | null }, source?: number) =>
    ask<PricePlan[]>(
      'GET',
      withQuery('/MagicRegistration/GetPricePlanForRegistration', { source: source || REGISTRATION_SOURCE }),
      undefined,
      source ? null : customer,
    ),
  getUpgradePricePlans: (wantedService?: Id) =>
    ask<{ pricePlans?: PricePlan[] }>(
      'GET',
      withQuery('/MagicRegistration/GetPricePlansForUpgrade', { wantedService: wantedService || undefined }),
    ),
  getRegistrationState: ({ loginToken }: RegistrationCustomer) =>
    ask200<{ registrationSourceTypeId?: number; registrationStageTypeId?: number }>(
      'POST',
      '/MagicRegistration/GetRegistrationState',
      { token: loginToken },
    ),
  getAgeRanges: (customer?: RegistrationCustomer | null) =>
    ask200<any[]>('GET', '/MagicRegistration/GetAgeRanges/', undefined, customer),
  createOnfidoSdkToken: (customer: RegistrationCustomer) =>
    ask200<{ sdkToken: string; workflowRunId: string }>(
      'POST',
      '/MagicRegistration/OnfidoCreateApplicant',
      {},
      customer,
    ),
  onfidoCreateCheck: (customer: RegistrationCustomer) =>
    ask200<string>('POST', '/MagicRegistration/OnfidoCreateCheck', {}, customer),

  /** Gives the id of the stored document. */
  uploadDocument: (
    data: string,
    imageType: number,
    mineType: string,
    documentType: number,
    customer?: RegistrationCustomer | false | null,
  ) =>
    apiHelper({
      action: 'POST',
      prefixUrl: '/Global/Document',
      data: { data, imageType, mineType, documentType },
      customer,
    }),
};
