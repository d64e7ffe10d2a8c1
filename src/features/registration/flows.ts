import type { RouteName } from '../../navigation/service';

/** The kinds of registration, by the server's numbers: with all steps, by invitation, and with a card alone. */
export const LONG = 11;
export const INVITED = 12;
export const SHORT = 2;
export type Source = typeof LONG | typeof INVITED | typeof SHORT;

export type Step =
  | ('phone' | 'code' | 'details' | 'address' | 'age' | 'identity' | 'plan' | 'card' | 'coupon' | 'pin' | 'pinAgain')
  | ('qualified' | 'review' | 'rejected' | 'automatic');

type Pages = Partial<Record<Step, `${RouteName}.${RouteName}`>>;

const verdicts = {
  qualified: 'longReg.CustomerQualified',
  review: 'longReg.CustomerSentToReview',
  rejected: 'longReg.CustomerRejected',
  automatic: 'longReg.automaticReviewLong',
} satisfies Pages;

/** The page of each step, in the order in which the customer meets them. */
export const pages: Record<Source, Pages> = {
  [LONG]: {
    phone: 'longReg.phoneVerificationLong',
    code: 'longReg.verifyCodeLong',
    details: 'longReg.personalDetailsLong',
    address: 'longReg.addressDetailsLong',
    age: 'longReg.youngDriverLong',
    identity: 'longReg.howToScanLong',
    plan: 'longReg.selectPricePlanLong',
    card: 'longReg.paymentMethodLong',
    coupon: 'longReg.reedemCouponLong',
    pin: 'longReg.selectPinCodeLong',
    pinAgain: 'longReg.retypePinCodeLong',
    ...verdicts,
  },
  [INVITED]: {
    phone: 'secondaryDriverReg.secondaryRegPhoneVerificationLong',
    code: 'secondaryDriverReg.secondaryRegVerifyCodeLong',
    details: 'secondaryDriverReg.secondaryRegPersonalDetailsLong',
    address: 'secondaryDriverReg.secondaryRegAddressDetailsLong',
    identity: 'secondaryDriverReg.secondaryRegHowToScanLong',
    pin: 'secondaryDriverReg.secondaryRegSelectPinCodeLong',
    pinAgain: 'secondaryDriverReg.secondaryRegRetypePinCodeLong',
    ...verdicts,
    age: 'secondaryDriverReg.secondaryRegYoungDriverLong',
    plan: 'secondaryDriverReg.secondaryRegSelectPricePlanLong',
    card: 'secondaryDriverReg.secondaryRegPaymentMethodLong',
    coupon: 'secondaryDriverReg.secondaryRegReedemCouponLong',
  },
  [SHORT]: {
    phone: 'shortRegistration.phoneVerificationShort',
    code: 'shortRegistration.verifyCodeShort',
    details: 'shortRegistration.personalDetailsShort',
    card: 'shortRegistration.paymentMethodShort',
    qualified: 'shortRegistration.thankYouShort',
    review: 'shortRegistration.whatsNextShort',
    rejected: verdicts.rejected,
    // The short registration doesn't wait for the automatic verdict. Its page says that the registration is being
    // reviewed.
    automatic: 'shortRegistration.whatsNextShort',
  },
};

/**
 * Invited drivers skip these steps. One who gets to such a step all the same goes on in the order of the long
 * registration.
 */
const notInvited: Step[] = ['age', 'plan', 'card', 'coupon'];

export function stepAfter(source: Source, step: Step, hasOneAge: boolean) {
  const order = source === INVITED && notInvited.includes(step) ? LONG : source;
  const steps = Object.keys(pages[order]) as Step[];
  const next = steps[steps.indexOf(step) + 1];
  return next === 'age' && hasOneAge ? 'identity' : next;
}

/** The server keeps the stage at which a registration goes on, so each step sends the stage of the next one. */
export const stages: Partial<Record<Step, [stage: number, name: string]>> = {
  address: [20, 'Address'],
  age: [3, 'Young driver question'],
  identity: [4, 'Before DL scan'],
  plan: [6, 'Price Plan Selection'],
  card: [7, 'Payment method'],
  coupon: [8, 'Redeem coupon'],
  pin: [9, 'Pincode'],
  pinAgain: [9, 'Pincode'],
};

const common = { 1: 'details', 20: 'address', 4: 'identity', 5: 'identity', 9: 'pin', 10: 'automatic' } as const;

/**
 * The step at which each stage resumes, by registration source. Source 3 is an older app, which counted differently.
 */
const kept: Record<number, [Source, Record<number, Step>]> = {
  [LONG]: [LONG, { ...common, 3: 'age', 6: 'plan', 7: 'card', 8: 'coupon' }],
  [INVITED]: [INVITED, { ...common, 3: 'identity' }],
  [SHORT]: [SHORT, { 1: 'details', 2: 'card', 3: 'review', 4: 'review' }],
  3: [LONG, { 1: 'details', 2: 'plan', 3: 'card', 4: 'identity', 5: 'identity', 6: 'pin', 7: 'pin', 8: 'review' }],
};

/** How a registration was judged, by `registrationStageTypeId`. */
export const judged: Record<number, keyof typeof verdicts> = {
  2: 'review',
  3: 'qualified',
  4: 'rejected',
  5: 'automatic',
};

/** The page on which a registration resumes; undefined for a stage that the app doesn't know. */
export function resumePath(source = 0, stage = 0, type = 0) {
  if (judged[type] && judged[type] !== 'qualified') return verdicts[judged[type]];
  const [flow, steps] = kept[source] ?? [LONG, {}];
  return pages[flow][steps[stage]];
}
