/** One customer account that a login may act as. */
export interface LoginEntry {
  customerToken: string;
  token?: string;
  tokenReLogin?: string;
  refreshToken?: string;
  status?: number;
  email?: string;
  firstName?: string;
  lastName?: string;
  fullMemberName?: string;
  isP2P?: boolean;
  meta?: { isP2P?: boolean; memberType?: string | number } | null;
  registrationStageData?: {
    registrationStage?: number;
    registrationStageTypeId?: number;
    registrationSource?: number;
  } | null;
  index?: number;
}

export interface AccountCreditCard {
  paymentMethodId: number;
  creditCardToken: string;
  /** Two digits of the month, then the year. */
  creditValidity: string;
  last4Digits: string;
  isDefault: boolean;
  isActive: boolean;
  paymentSource?: string;
}

/** The section that only a paying customer has. */
export interface AccountDetails {
  accountId: number;
  creditCardList?: AccountCreditCard[] | null;
  registrationSource?: number;
  upgradeStatus?: number;
}

/** What the operator knows of a customer: the fields that the app reads. Further ones of the answer travel along. */
export interface UserData {
  personal?: {
    customerToken: string;
    customerStatusId?: number;
    convertPhoneLoginActionTypeId?: number;
    deviceToken?: string | null;
    firstName?: string;
    lastName?: string;
    email?: string;
    phoneNumber?: string;
    identityNumber?: string;
    businessTypeOrigin?: string;
    limitedRate?: boolean;
  };
  drivingSettings?: {
    reasonType?: string | null;
    reasonDescription?: string | null;
    enableReservationReason?: boolean;
    youngDriver?: boolean;
    driverLicenseStage?: number;
    driverLicenseInTimeRangeExpire?: boolean;
    avatarURL?: string;
  } | null;
  notification?: {
    notificationViaSMS?: boolean;
    mailNotificationAdvertisement?: boolean;
  } | null;
  settings?: { regions?: number[] } | null;
  accountDetails?: AccountDetails | null;
  creditCard?: { mailNotificationReceipt?: boolean; mailNotificationInvoice?: boolean } | null;
  registrationStage?: number;
  userPhoneIsVerifiedObj?: PhoneVerification;
  /** This field and the next three exist only on the phone. The server names the customer in `personal`. */
  customerToken?: string;
  token?: string;
  refreshToken?: string;
  userName?: string;
}

export interface PhoneVerification {
  force?: boolean;
  isPopupOpen?: boolean;
  status?: 'pending' | 'finished' | 'faild';
}

export interface PricePlan {
  id: number;
  name: string;
  pricePlanImage?: string;
  pricePlanDetailedImage?: string;
  isCurrent?: boolean;
  isUpdateEnabled?: boolean;
}

/** How the bank's check of a new card ended. */
export interface PaymentNotificationResult {
  success?: boolean;
  errorCode?: number | string;
  mask?: string;
  authNum?: string;
  token?: string;
  expiration?: string;
}

/** The tokens of a registration in progress, before the customer has signed in. */
export interface RegistrationCustomer {
  customerToken: string;
  loginToken: string;
  refreshToken?: string;
}
