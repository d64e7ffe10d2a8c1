/** The licence as the customer gives it; dates and numbers that were scanned are marked. */
export interface LicenceForm {
  address?: string;
  Birthday?: string | Date;
  LicenseValidity?: string | Date;
  DriverLicenseNumber?: string;
  IdentityNumber?: string;
  DriverLicenseTypes?: string;
  isYoungDriver?: boolean;
  driverLicenseCountry?: string;
  /** The ids of the stored pictures. */
  driverLicenseFrontImgLink?: string | number;
  driverLicenseBackImgLink?: string | number;
  /** The face on the licence, and the one of the customer. */
  IDBackImgLink?: string | number;
  IDFrontImgLink?: string | number;
  faceId?: string | number;
  IdScanned?: boolean;
  DateOfBirthScanned?: boolean;
  LicenseExpiryScanned?: boolean;
  LicenseTypesScanned?: boolean;
  DocumentNumberScanned?: boolean;
}

/** What a newcomer has entered so far, by the names of the server. */
export interface RegistrationForm extends LicenceForm {
  phoneNumber?: string;
  countryPrefix?: string;
  SMSVerificationCode?: string;
  registrationSourceTypeId?: number;
  firstName?: string;
  lastName?: string;
  email?: string;
  receiveSpecialOffers?: boolean;
  youngDriver?: boolean;
  Address?: string;
  HouseNumber?: string;
  ApartmentNumber?: string;
  City?: string;
  ZipCode?: string;
  Country?: string;
  ageRangeId?: number;
  PricePlanId?: number;
  pricePlanId?: number;
  couponCode?: string;
  /** The kind of the coupon; empty when it was refused. */
  codeType?: number | '';
  pinCode?: string;
  selfieId?: string | number;
}

export interface AgeRange {
  id: number;
  displayText: string;
}
