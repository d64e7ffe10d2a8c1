import { entry, flag, list, number, text } from '../../core/kinds';
import type { AgeRange, PricePlan } from '../../store/records';
import type { Id, RegistrationCustomer } from '../types';
import { apiHelper } from '../upload';
import { anything, ask, ask200, change, recordOrNothing, withQuery } from './call';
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
  registrationStage?: number;
  registrationSourceTypeId?: number;
  registrationStageTypeId?: number;
}

const plans = list(
  entry<PricePlan>(
    {
      id: number,
      name: text,
      pricePlanImage: text,
      pricePlanDetailedImage: text,
      isCurrent: flag,
      isUpdateEnabled: flag,
    },
    'id',
  ),
);

/** One row for each call about registrations, upgrades and their documents. */
export const RegistrationApi = {
  createRegistration: (form: object) =>
    ask(entry<RegistrationStart>({}, 'customer'), 'POST', '/MagicRegistration/Create', { ...form, deviceTypeId }),
  updateRegistration: (form: RegistrationBody) => change('POST', '/MagicRegistration/Update', form, form.customer),
  finishRegistraion: (form: RegistrationBody) => change('POST', '/MagicRegistration/Finish', form, form.customer),
  createAndUpdateUpgrade: (form: object) => change('POST', '/MagicRegistration/RequestUpgrade', form),
  finishUpgrade: (form: object) => change('POST', '/MagicRegistration/FinishUpgrade', form),
  verifyDocuments: (documentId1: Id, documentId2: Id, customer?: RegistrationCustomer | null) =>
    ask(anything, 'POST', '/MagicRegistration/VerifyDocuments', { documentId1, documentId2 }, customer),
  validatePromoCode: (code: string, customer: RegistrationCustomer) =>
    ask(
      entry<{ validationCodeDescription?: string; codeType?: number }>(),
      'GET',
      withQuery('/MagicRegistration/ValidateCoupon', { code }),
      undefined,
      customer,
    ),
  getPricePlan: ({ customer }: { customer?: RegistrationCustomer | null }, source?: number) =>
    ask(
      plans,
      'GET',
      withQuery('/MagicRegistration/GetPricePlanForRegistration', { source: source || REGISTRATION_SOURCE }),
      undefined,
      source ? null : customer,
    ),
  getUpgradePricePlans: (wantedService?: Id) =>
    ask(
      recordOrNothing(entry<{ pricePlans?: PricePlan[] }>({ pricePlans: plans })),
      'GET',
      withQuery('/MagicRegistration/GetPricePlansForUpgrade', { wantedService: wantedService || undefined }),
    ),
  getRegistrationState: ({ loginToken }: RegistrationCustomer) =>
    ask200(
      entry<{ registrationSourceTypeId?: number; registrationStageTypeId?: number }>(),
      'POST',
      '/MagicRegistration/GetRegistrationState',
      { token: loginToken },
    ),
  getAgeRanges: (customer?: RegistrationCustomer | null) =>
    ask200(
      list(entry<AgeRange>({ id: number, displayText: text }, 'id')),
      'GET',
      '/MagicRegistration/GetAgeRanges/',
      undefined,
      customer,
    ),
  createOnfidoSdkToken: (customer: RegistrationCustomer) =>
    ask200(
      entry<{ sdkToken: string; workflowRunId?: string }>({ sdkToken: text }, 'sdkToken'),
      'POST',
      '/MagicRegistration/OnfidoCreateApplicant',
      {},
      customer,
    ),
  onfidoCreateCheck: (customer: RegistrationCustomer) =>
    ask200<string>(anything, 'POST', '/MagicRegistration/OnfidoCreateCheck', {}, customer),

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
