import { Answer, number, refuse, type Ask, type Calls, type Language } from '../call';
import { REFUSED } from '../refusals';
import { conditions } from '../world/conditions';
import { money } from '../world/prices';
import { reservationById } from '../world/reservations';
import { ROUND_TRIP } from '../world/vehicles';

const WAIVER = { id: 12, price: 9, timeout: 120_000 };

const GIFT: Record<Language, string> = {
  en: 'A gift for new drivers',
  he: 'מתנה לנהגים חדשים',
  es: 'Un regalo para nuevos',
};
const BONUS: Record<Language, string> = {
  en: 'Thanks for refuelling',
  he: 'תודה על התדלוק',
  es: 'Gracias por repostar',
};

const MONTH = 30;
const DAY = 24 * 3600_000;

function vouchers({ world, customer, language, region }: Ask) {
  const voucher = (reason: string, amount: number, daysLeft: number) => ({
    vType: 1,
    fleettype: 5,
    reason,
    toDate: world.date(world.now() + daysLeft * DAY),
    balanceWithSymbol: money(amount, region),
    progress: Math.round((Math.max(daysLeft, 0) / MONTH) * 100),
    daysLeft: Math.max(daysLeft, 0),
    creditTypes: [1],
  });
  return {
    current: customer.credit ? [voucher(GIFT[language], customer.credit, 21)] : [],
    history: [voucher(BONUS[language], 0, -40)],
  };
}

export const calls: Calls = {
  /** The offer to pay less for a damage, once for each ride. */
  'GET /Billing/GetWaiverOffer': ({ world, customer, query, region }) => {
    const ride = reservationById(world, customer, query.ReservationID);
    if (!ride || ride.waiver) return new Answer(204);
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
    totalBalance: customer.credit,
    balance: [{ vtype: 1, fleettype: 5, value: customer.credit }],
  }),
  'GET /GetUser/GetPunchCardDetails': ({ customer }) => ({
    punchCardMaxValue: 10,
    punchCardCounter: customer.credit % 10,
  }),
  'GET /GetUser/GetUpgrade': ({ customer }) => (customer ? { upgradeType: 0, upgradeStatusTypeId: 0 } : undefined),
};
