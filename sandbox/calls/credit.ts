import { Answer, number, refuse, text, type Ask, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { addCredit, DAY, vouchersOf, type Voucher } from '../world/books';
import { conditions } from '../world/conditions';
import type { Customer } from '../world/customers';
import { money } from '../world/prices';
import { reservationById, reservationsOf } from '../world/reservations';
import { ROUND_TRIP } from '../world/vehicles';
import { stateOf } from '../world/world';
import { isCovered } from './monthlyWaiver';

const WAIVER = { id: 12, price: 9, timeout: 120_000 };

function voucher({ world, language, region }: Ask, { reason, amount, left, until, vType, fleettype }: Voucher) {
  const daysLeft = Math.max(Math.round((until - world.now()) / DAY), 0);
  return {
    vType,
    fleettype,
    reason: reason[language],
    toDate: world.date(until),
    balanceWithSymbol: money(left || amount, region),
    progress: Math.round((left / amount) * 100),
    daysLeft,
    creditTypes: [vType],
  };
}

function vouchers(ask: Ask) {
  const all = vouchersOf(ask.world, ask.customer);
  const isCurrent = ({ left }: Voucher) => left > 0;
  return {
    current: all.filter(isCurrent).map((one) => voucher(ask, one)),
    history: all.filter((one) => !isCurrent(one)).map((one) => voucher(ask, one)),
  };
}

/** How many rides lead to a free one, which is among them. The main edition has fewer. */
const HOME_REGION = 101;
const fullCard = (region: number) => (region === HOME_REGION ? 5 : 9);

const COUPON = 'WELCOME';
const COUPON_WORTH = 20;
const COUPON_WORDS = { en: 'A coupon', he: 'קופון', es: 'Un cupón' };

const usedCoupons = stateOf(() => new Set<string>());

/** The code by which a friend joins or gets credit. */
const codeOf = ({ data: { personal } }: Customer) =>
  `${personal.firstName.toUpperCase()}${1000 + personal.customerId * 37}`;

export const calls: Calls = {
  /** Offers to pay less for a damage: once for each ride, and to no customer with cover by the month. */
  'GET /Billing/GetWaiverOffer': ({ world, customer, query, region }) => {
    const ride = reservationById(world, customer, query.ReservationID);
    if (!ride || ride.waiver || isCovered(world, customer)) return new Answer(204);
    const price = money(WAIVER.price, region);
    const dayAmount = ride.project === ROUND_TRIP ? 2 : 1;
    return [{ waiverId: WAIVER.id, price, dailyPrice: price, dayAmount, popupTimeoutInMili: WAIVER.timeout }];
  },

  'PUT /Billing/PurchaseWaiver': ({ world, customer, body }) => {
    const ride = reservationById(world, customer, body.reservationId);
    const isOver = conditions(world).waiverWithdrawn || number(body.waiverId) !== WAIVER.id;
    if (!ride || ride.waiver || isOver) refuse(REFUSED.offerOver);
    else ride.waiver = WAIVER.price;
    return 'ok';
  },

  'GET /GetUser/GetCustomerDCLines': vouchers,
  'GET /GetUser/GetCustomerDC': ({ customer }) => ({
    totalBalance: customer.credit || null,
    balance: [{ vtype: 1, fleettype: 5, value: customer.credit }],
  }),
  'GET /GetUser/GetPunchCardDetails': ({ world, customer, region }) => ({
    punchCardMaxValue: fullCard(region),
    punchCardCounter:
      reservationsOf(world, customer).filter(({ stage }) => stage === 'ended').length % fullCard(region),
  }),
  'GET /GetUser/GetUpgrade': ({ customer }) => (customer ? { upgradeType: 0, upgradeStatusTypeId: 0 } : undefined),

  'GET /GetUser/GetReferralCode': ({ customer }) => ({ referralCode: codeOf(customer) }),

  /** Each coupon, and each friend's code, can be used once by each customer. */
  'GET /GetUser/CheckCoupon': ({ world, customer, query }) => {
    const code = text(query.couponCode).trim().toUpperCase();
    const friend = world.customers.find((one) => one !== customer && codeOf(one) === code);
    const use = `${customer.token} ${code}`;
    if ((code !== COUPON && !friend) || usedCoupons(world).has(use)) refuse(REFUSED.noCoupon);
    usedCoupons(world).add(use);
    addCredit(world, customer, { reason: COUPON_WORDS, amount: COUPON_WORTH, until: world.now() + 90 * DAY, vType: 0 });
    return { message: 'ok' };
  },
};
