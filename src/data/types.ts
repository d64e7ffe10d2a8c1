import type { FlowState } from '../store/records';

/** Server ids come as numbers and go back as they came. */
export type Id = number | string;

export interface Point {
  lat: number;
  lng: number;
}

/** The tokens of a registration in progress, before the customer has signed in. */
export interface RegistrationCustomer {
  customerToken: string;
  loginToken: string;
  refreshToken?: string;
}

/** One customer that a person may act as; a login answers with a list of them. */
export interface LoginEntry {
  customerToken: string;
  token: string;
  tokenReLogin?: string;
  refreshToken?: string;
  status?: number;
  firstName?: string;
  lastName?: string;
  fullMemberName?: string;
  isP2P?: boolean;
  meta?: { isP2P?: boolean };
  email?: string;
  registrationStageData?: {
    registrationStage?: number;
    registrationStageTypeId?: number;
    registrationSource?: number;
  } | null;
  /** A stored record carries the stage itself. */
  registrationStage?: number;
}

/** A part of the user data; the server sends more fields than are named here. */
type Section<Known> = Known & { [field: string]: any };

export interface UserSections {
  personal: Section<{
    customerToken: string;
    identityNumber?: string;
    firstName?: string;
    lastName?: string;
    email?: string;
    phoneNumber?: string;
    limitedRate?: boolean;
    customerStatusId?: number;
    convertPhoneLoginActionTypeId?: number;
  }>;
  drivingSettings?: Section<object>;
  notification?: Section<{ mailNotificationAdvertisement?: boolean; notificationViaSMS?: boolean }>;
  settings?: Section<object>;
  accountDetails?: Section<object>;
}

/** What the server knows of the signed-in customer. */
export interface UserData extends UserSections {
  creditCard?: unknown;
}

/** One stored user. All records of the list share the sections of the active customer. */
export interface UserRecord extends LoginEntry, UserData {
  userName: string;
}

export interface LoginResponse {
  user: { tokens: LoginEntry[]; data: UserData };
  state?: FlowState[];
}
