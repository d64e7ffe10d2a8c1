import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { type AxiosResponse, isAxiosError } from 'axios';
import dayjs, { type ConfigType } from 'dayjs';

import { platformName } from '../../platform/device';
import { withSpare } from '../../platform/withSpare';
import type { LoginEntry, PaymentNotificationResult, PricePlan, UserData } from '../../store/records';
import { answered, http, setCustomerHeaders, type CustomerTokens } from '../client';
import { nameMessagingUser } from '../messagingUser';
import type { Id, RegistrationCustomer } from '../types';
import { apiHelper } from '../upload';
import { ask, ask200, read, respond, serverDate, withQuery } from './call';

const deviceTypeId = platformName === 'android' ? 1 : 0;

/** Stages in which a registration still waits for its customer. */
const UNFINISHED_STAGES = [1, 2, 4, 5];

/** Asks for the plans of a new customer. */
const REGISTRATION_SOURCE = 11;

/** In milliseconds. */
const PATIENCE = 5000;

const digest = (password: string) => bytesToHex(md5(utf8ToBytes(password)));

export interface LoginPair {
  login: LoginEntry[];
  user: UserData;
}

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

export interface PackagePurchase {
  success?: boolean;
  message?: string;
}

export interface ProviderTarget {
  url: string;
  CreditboxToken: string;
}

/** The last token of each customer. Screens may hold an entry of a login that a later one has replaced. */
const lastTokens = new Map<string | undefined, string | undefined>();

const withLastToken = ({ customerToken, token }: CustomerTokens) => ({
  customerToken,
  token: lastTokens.get(customerToken) ?? token,
});

function checkedEntries(entries: LoginEntry[]) {
  if (!Array.isArray(entries) || !entries.length) throw new Error('The login names no customer');
  entries.forEach(({ customerToken, token }) => lastTokens.set(customerToken, token));
  return entries;
}

/** Signs in as the given customer, where the login offers it, else as the first. */
async function signIn(login: LoginEntry[], customerToken?: string): Promise<LoginPair> {
  const entry = login.find((one) => one.customerToken === customerToken) ?? login[0];
  // The tokens that the login replaced may be used up, so it mustn't get lost for a look-up.
  const { data: user } = await withSpare(PATIENCE, () => answered(UserApi.getUserData(entry)));
  if (!user?.personal) throw new Error('The login brought no user data');
  return { login, user };
}

let platformParams: { EnvironmentName?: string } | undefined;

/** One row for each call about users, registration, billing and what is the same for all. */
export const UserApi = {
  async login(
    userName: string,
    password: string,
    isHashed: boolean,
    deviceToken: string | null = '',
    customerToken?: string,
  ) {
    const login = checkedEntries(
      await ask<LoginEntry[]>('POST', '/Security/Login/', {
        userName,
        password: isHashed ? password : digest(password),
        company: 'string',
        meta: { timeZone: dayjs().format('Z'), deviceTypeId, ...(deviceToken !== '' && { deviceToken }) },
      }),
    );
    const pair = await signIn(login, customerToken);
    nameMessagingUser(login[0].customerToken);
    return pair;
  },

  /** Fails with the bare number 401 when the server doesn't know the tokens any more. */
  async loginRefresh(
    xToken: string | undefined,
    refreshToken: string,
    deviceToken: string | null,
    customerToken?: string,
  ) {
    const body = { xToken, refreshToken, deviceTypeId, deviceToken };
    const login = checkedEntries(
      await ask<LoginEntry[]>('POST', '/Security/LoginRefresh', body).catch((error: unknown) => {
        throw isAxiosError(error) && error.response?.status === 401 ? 401 : error;
      }),
    );
    const pair = await signIn(login, customerToken);
    nameMessagingUser(login[0].customerToken, 'tavroeurope');
    return pair;
  },

  /** Fails with the whole answer when the registration isn't finished, so that it can go on. */
  async phoneLogin(
    phoneNumber: string,
    verificationCode: string,
    verificationIdentity: unknown,
    deviceToken: string | null,
  ) {
    const body = { phoneNumber, verificationCode, verificationIdentity, deviceTypeId, deviceToken };
    const response = await respond<LoginEntry[]>('POST', '/Security/SMSLogin', body);
    const [first] = checkedEntries(response.data);
    nameMessagingUser(first.customerToken);
    if (UNFINISHED_STAGES.includes(first.registrationStageData?.registrationStageTypeId ?? 0)) throw response;
    return signIn(response.data);
  },

  setUserHeaderData: (user: CustomerTokens) => setCustomerHeaders(withLastToken(user)),

  getUserData(user?: CustomerTokens | null): Promise<AxiosResponse<UserData>> {
    if (user) setCustomerHeaders(withLastToken(user));
    return http.get('/GetUser/Get');
  },

  smsCodeRequest: (phoneNumber: string) =>
    ask<{ verificationIdentity?: string }>('POST', '/Security/SMSCodeRequest', { phoneNumber }),
  forgotPassword: (userName: string) => ask('POST', '/Security/ForgotPassword/', { userName }),
  forgotPasswordOtp: (identifier1: string) => ask200('POST', '/Security/RequestPassword/', { identifier1 }),
  phoneAuthentication: (who: string | { phone: string; registrationSourceTypeId?: number; customerToken?: string }) => {
    const { phone, registrationSourceTypeId, customerToken } = typeof who === 'string' ? { phone: who } : who;
    return ask('POST', '/Security/AuthorizeUser/', { phoneNumber: phone, registrationSourceTypeId, customerToken });
  },

  update: (user: object) => ask('PUT', '/GetUser/Update', user),
  updateAvatar: (photo: { fileData: string }) => ask('PUT', '/GetUser/CreateAvatar', photo),
  referralCode: () => read<{ referralCode?: string }>('/GetUser/GetReferralCode'),
  resetPassword: (newPassword: string, oldPassword: string) =>
    ask('POST', '/GetUser/ResetPassword/', { newPassword: digest(newPassword), oldPassword: digest(oldPassword) }),
  finishUDL: (licence: object) => ask200('POST', '/GetUser/UpdateDriverLicense', licence),
  deleteAccount: (_user?: unknown) => ask200('DELETE', '/GetUser/Delete'),
  setSmartCard: (serialNumber: string, reservationId: Id | null = null) =>
    ask200('PUT', '/GetUser/AssignSmartCard', { serialNumber, reservationId }),
  sendOTPToVerifyUserPhone: (phoneNumber: string) => ask200('POST', '/GetUser/ConvertToPhoneLogin', { phoneNumber }),
  verifyOTPToVerifyUserPhone: (phoneNumber: string, verificationCode: string) =>
    ask200('POST', '/GetUser/ConvertToPhoneLoginVerify', { phoneNumber, verificationCode }),

  createRegistration: (form: object) =>
    ask<RegistrationStart>('POST', '/MagicRegistration/Create', { ...form, deviceTypeId }),
  updateRegistration: (form: RegistrationBody) => ask('POST', '/MagicRegistration/Update', form, form.customer),
  finishRegistraion: (form: RegistrationBody) => ask('POST', '/MagicRegistration/Finish', form, form.customer),
  createAndUpdateUpgrade: (form: object) => ask('POST', '/MagicRegistration/RequestUpgrade', form),
  finishUpgrade: (form: object) => ask('POST', '/MagicRegistration/FinishUpgrade', form),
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
    read<{ pricePlans?: PricePlan[] }>(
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
  getPaymentNotificationResult: (
    customer: RegistrationCustomer | null | undefined,
    transactionUniqueId: string,
    token?: string,
  ) =>
    ask<PaymentNotificationResult>(
      'GET',
      withQuery('/MagicRegistration/getPaymentNotificationResult', { transactionUniqueId, token }),
      undefined,
      customer,
    ),

  getInvoices: (from: ConfigType, to: ConfigType) =>
    ask200<{ joinedDate?: string; invoiceList?: any[] }>(
      'GET',
      withQuery('/Billing/GetInvoiceList', { from: serverDate(from), to: serverDate(to) }),
    ),
  getPackages: () => ask200<any[]>('GET', '/Billing/GetCustomerPackages'),
  purchasePackage: (ID: Id) => ask200<PackagePurchase>('POST', withQuery('/Billing/UpdatePackage', { ID })),
  getBrazePackage: (packageID: Id) => ask200<any[]>('GET', withQuery('/Billing/GetCustomerPackages', { packageID })),
  purchaseBrazePackage: (ID: Id) => ask200<PackagePurchase>('POST', withQuery('/Billing/UpdatePackage', { ID })),
  getMonthlyWaiverData: () => ask200<any>('GET', '/Billing/GetMonthlyWaiverData'),
  purchaseMonthlyWaiver: (monthlyWaiverLogId: Id, waiverId: Id) =>
    ask200('PUT', '/Billing/PurchaseMonthlyWaiver', { monthlyWaiverLogId, waiverId }),
  cancelMonthlyWaiver: () => ask200('PUT', '/Billing/CancelMonthlyWaiver'),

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
  contactUs: (subject: string, email: string, cellPhone: string, description: string) =>
    respond('POST', '/Global/ContactUs', { email, subject, cellPhone, description }),
  getRivhitParms: ({ customerToken, loginToken }: Partial<RegistrationCustomer>) =>
    ask200<BillingParameters>(
      'GET',
      '/Global/GetRivhitRequestDatav2',
      undefined,
      customerToken && loginToken ? { customerToken, loginToken } : null,
    ),
  async getPlatformParams() {
    const known = platformParams ?? (await ask200<typeof platformParams>('GET', '/Global/getPlatformParams'));
    if (known?.EnvironmentName) platformParams = known;
    return known;
  },
  getLegalData: async (regionId: Id) => {
    const headers = { Accept: 'text/html, application/json, text/plain, */*' };
    return (await answered(http.get<string>(withQuery('/Global/GetLegalDocuments', { regionId }), { headers }))).data;
  },

  sendCreditCardAuth: (body: object, { url }: ProviderTarget) =>
    ask<{ Status?: string; ThreeDSServerTransID?: string; Token?: string; ChallengeUrl?: string }>('POST', url, body),
  sendCreditCardDetails: (body: object, { url }: ProviderTarget) =>
    ask<{ Token?: string; AuthNum?: string }>('POST', url, body),
};
