import { createHash } from 'node:crypto';

export interface CreditCard {
  paymentMethodId: number;
  creditCardToken: string;
  creditValidity: string;
  last4Digits: string;
  isDefault: boolean;
  isActive: boolean;
  paymentSource: string;
}

/** The answer of `GET /GetUser/Get`. */
export interface UserData {
  personal: {
    customerToken: string;
    customerId: number;
    firstName: string;
    lastName: string;
    email: string;
    phoneNumber: string;
    identityNumber: string;
    customerStatusId: number;
    businessTypeOrigin: string;
    convertPhoneLoginActionTypeId: number;
    deviceToken: string | null;
    limitedRate: boolean;
    pricePlanId: number;
  };
  drivingSettings: {
    driverLicenseInTimeRangeExpire: boolean;
    driverLicenseStage: number | null;
    enableReservationReason: boolean;
    youngDriver: boolean;
    avatarURL: string | null;
    driverTutorialPreferenceList: { driverTutorialTypeId: number; notToDisplay: boolean }[];
  };
  notification: { notificationViaSMS: boolean; mailNotificationAdvertisement: boolean };
  settings: { languageId: number };
  accountDetails: {
    accountId: number;
    creditCardList: CreditCard[];
    upgradeStatus: number;
    registrationSource: number;
  } | null;
  creditCard: { last4Digits: string; mailNotificationReceipt: boolean; mailNotificationInvoice: boolean } | null;
}

export interface Customer {
  /** The customer's identifier, which requests carry as "x-Customer". */
  token: string;
  /** The MD5 digest of the password. */
  password: string;
  /** The digits that open the doors of a reserved car. */
  pin: string;
  /** The customer's phone numbers, one in each country where the operator works. */
  phones: string[];
  /** "private" or the name of the company that pays. */
  membership: string;
  /** The customer's credit, from which rides are paid first. */
  credit: number;
  /** The highest price for which the card grants a deposit. */
  cardBears: number;
  /** Whether the driving licence has run out. Then no trip can be reserved. */
  hasOldLicence: boolean;
  data: UserData;
}

export const digest = (password: string) => createHash('md5').update(password).digest('hex');

export const PASSWORD = 'Drive2go';

/** All customers whose status is neither "card missing" (4) nor "closed" (5). */
const ACTIVE = 2;
/** The phone number counts as verified. */
const CONVERTED = 5;
const NEEDS_PHONE = 2;
const CARD_MISSING = 4;
const UPGRADE_OFFERED = 1;

interface Person {
  id: number;
  firstName: string;
  lastName: string;
  phones: string[];
  identityNumber: string;
  pin: string;
  cards: [last4: string, validity: string][];
  membership?: string;
  cardBears?: number;
  limitedRate?: boolean;
  hasOldLicence?: boolean;
  /** Whether the company asks what each trip is for. */
  tellsReason?: boolean;
  /** Further fields of this customer's record. */
  personal?: Partial<UserData['personal']>;
  drivingSettings?: Partial<UserData['drivingSettings']>;
  accountDetails?: Partial<NonNullable<UserData['accountDetails']>>;
}

export function customer({ membership = 'private', cardBears = Infinity, limitedRate = false, ...person }: Person): Customer {
  const { id, firstName, lastName, phones, identityNumber, pin, cards, tellsReason = false } = person;
  const { hasOldLicence = false } = person;
  const token = `c${id}-${digest(`${id}`).slice(0, 12)}`;
  const creditCardList = cards.map(([last4Digits, creditValidity], index) => ({
    paymentMethodId: id * 10 + index,
    creditCardToken: digest(last4Digits).slice(0, 16),
    creditValidity,
    last4Digits,
    isDefault: index === 0,
    isActive: true,
    paymentSource: 'Visa',
  }));
  return {
    token,
    password: digest(PASSWORD),
    pin,
    phones,
    membership,
    credit: membership === 'private' ? 40 : 0,
    cardBears,
    hasOldLicence,
    data: {
      personal: {
        customerToken: token,
        customerId: id,
        firstName,
        lastName,
        email: `${firstName}.${lastName}@example.com`.toLowerCase(),
        phoneNumber: phones[0],
        identityNumber,
        customerStatusId: ACTIVE,
        businessTypeOrigin: 'sharing',
        convertPhoneLoginActionTypeId: CONVERTED,
        deviceToken: null,
        limitedRate,
        pricePlanId: limitedRate ? 1 : 2,
        ...person.personal,
      },
      drivingSettings: {
        driverLicenseInTimeRangeExpire: hasOldLicence,
        driverLicenseStage: null,
        enableReservationReason: tellsReason,
        youngDriver: false,
        avatarURL: null,
        driverTutorialPreferenceList: [{ driverTutorialTypeId: 1, notToDisplay: true }],
        ...person.drivingSettings,
      },
      notification: { notificationViaSMS: false, mailNotificationAdvertisement: true },
      settings: { languageId: 1 },
      accountDetails: { accountId: 5000 + id, creditCardList, upgradeStatus: 0, registrationSource: 1, ...person.accountDetails },
      creditCard: cards.length ? { last4Digits: cards[0][0], mailNotificationReceipt: true, mailNotificationInvoice: false } : null,
    },
  };
}

/** The customers at each start. The second and the third are two memberships of one person. */
export const firstCustomers = (): Customer[] => {
  const dan = {
    firstName: 'Dan',
    lastName: 'Arbel',
    phones: ['+972521234568', '+34612345679', '+35679123457', '+4915112345679'],
    identityNumber: '200000016',
    pin: '2580',
  };
  return [
    customer({
      id: 1,
      firstName: 'Maya',
      lastName: 'Oren',
      phones: ['+972501234567', '+34612345678', '+35679123456', '+4915112345678'],
      identityNumber: '200000008',
      pin: '1234',
      cards: [
        ['4242', '1230'],
        ['1881', '0529'],
      ],
    }),
    customer({ ...dan, id: 2, cards: [['0005', '0831']], cardBears: 500 }),
    customer({ ...dan, id: 3, cards: [['0077', '0332']], membership: 'Harbour Bakery', tellsReason: true }),
    // Her plan has no round trips.
    customer({
      id: 4,
      firstName: 'Noa',
      lastName: 'Lev',
      phones: ['+972531234569', '+34612345670', '+35679123458', '+4915112345670'],
      identityNumber: '200000024',
      pin: '7410',
      cards: [['0110', '0932']],
      limitedRate: true,
    }),
    // Asked for a card after each login.
    customer({
      id: 5,
      firstName: 'Lior',
      lastName: 'Paz',
      phones: ['+972541234560'],
      identityNumber: '200000032',
      pin: '3691',
      cards: [],
      personal: { customerStatusId: CARD_MISSING },
    }),
    // Drives as a subscriber of the operator's other business, and is offered to join this one.
    customer({
      id: 6,
      firstName: 'Ella',
      lastName: 'Stern',
      phones: ['+972541234561'],
      identityNumber: '200000040',
      pin: '1472',
      cards: [],
      personal: { businessTypeOrigin: 'subscription' },
      accountDetails: { upgradeStatus: UPGRADE_OFFERED },
    }),
    // Registered by e-mail long ago; his licence runs out soon.
    customer({
      id: 7,
      firstName: 'Gil',
      lastName: 'Amir',
      phones: ['+972541234562'],
      identityNumber: '200000057',
      pin: '9630',
      cards: [['0990', '0133']],
      personal: { convertPhoneLoginActionTypeId: NEEDS_PHONE },
      drivingSettings: { driverLicenseInTimeRangeExpire: true },
    }),
    customer({
      id: 8,
      firstName: 'Tamar',
      lastName: 'Gal',
      phones: ['+972541234563'],
      identityNumber: '200000065',
      pin: '8520',
      cards: [['0440', '0634']],
      hasOldLicence: true,
    }),
  ];
};

/** The first customers by name. The two memberships of Dan follow each other. */
export function people({ customers }: { customers: Customer[] }) {
  const [maya, dan, danAtWork, noa, lior, ella, gil, tamar] = customers;
  return { maya, dan, danAtWork, noa, lior, ella, gil, tamar };
}
