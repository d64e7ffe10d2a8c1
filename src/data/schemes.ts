import type { LoginResponse, UserRecord } from './types';

/** How far a customer's registration is. A login's answer tells this in a section that stored users lack. */
export const registrationStageOf = (entry: LoginResponse['user']['tokens'][number]) =>
  entry.registrationStageData?.registrationStage ?? entry.registrationStage ?? 0;

const CreditCard = {
  name: 'CreditCard',
  primaryKey: 'id',
  properties: {
    id: 'int',
    company: 'string',
    lastDigits: 'string',
    expirationDateMonth: 'string',
    expirationDateYear: 'string',
  },
} as const;

const User = {
  name: 'User1',
  primaryKey: 'customerToken',
  properties: {
    customerToken: 'string',
    userName: 'string',
    firstName: 'string',
    lastName: 'string',
    pinCode: 'string?',
    memberTypeId: 'int?',
    credentialTypeId: 'int?',
    token: 'string',
    tokenReLogin: 'string',
    refreshToken: 'string',
    status: 'int',
    creditCards: 'CreditCard[]',
    registrationStage: 'int?',
    isP2P: 'boolean',
    meta: { isP2P: 'boolean' },
  },

  /** The users to store after a login: one record for each customer, all with the data of the active one. */
  parse: ({ user: { tokens, data } }: LoginResponse, userName: string): UserRecord[] =>
    tokens.map((entry) => ({
      customerToken: entry.customerToken,
      userName,
      firstName: entry.firstName,
      lastName: entry.lastName,
      token: entry.token,
      tokenReLogin: entry.tokenReLogin,
      refreshToken: entry.refreshToken,
      status: entry.status,
      creditCard: data.creditCard,
      registrationStage: registrationStageOf(entry),
      isP2P: entry.isP2P,
      meta: entry.meta,
      fullMemberName: entry.fullMemberName,
      personal: data.personal,
      drivingSettings: data.drivingSettings,
      notification: data.notification,
      settings: data.settings,
      accountDetails: data.accountDetails,
    })),
} as const;

const Address = {
  name: 'Address',
  maxItems: 3,
  properties: {
    fullAddress: 'string',
    address: 'string',
    city: 'string',
    number: 'string',
    country: 'string',
    lat: 'number',
    lng: 'number',
  },
} as const;

const Admin = { name: 'Admin', maxItems: 1, properties: { language: 'string', version: 'float' } } as const;

// In these three the property's value is the name of the stored field.
const DeviceToken = { name: 'Token', primaryKey: 'deviceToken', properties: { deviceToken: 'deviceToken' } } as const;
const Settings = { name: 'Settings', properties: { isFirstTime: 'isFirstTime' } } as const;
const SettingsLanguage = { name: 'SettingsLanguage', properties: { language: 'language' } } as const;

const RideInfo = {
  name: 'RideInfo',
  primaryKey: 'rideID',
  properties: { rideID: 'string', didUserSawPincodePopup: 'bool' },
} as const;

/** Where the phone keeps purchases whose answer got lost, by customer. */
export const UNHEARD_PURCHASES = 'UnheardPurchases';

/** The keys of the phone's memory that several parts of the app share, and what lies under them. */
export const schemes = { CreditCard, User, Address, Admin, DeviceToken, Settings, SettingsLanguage, RideInfo };
