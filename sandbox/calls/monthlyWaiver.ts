import { number, refuse, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { DAY, sell } from '../world/books';
import { people, type Customer } from '../world/customers';
import { money } from '../world/prices';
import { stateOf, type World } from '../world/world';

const MONTH = 30 * DAY;
/** The cover can be renewed when it ends within this time. */
const RENEWAL = 7 * DAY;
const OFFER = { waiverId: 31, price: 29.9 };

const [COVERED, OFFERED, ENDING] = [1, 2, 3];

/** The time until which each customer is covered. Noa's cover ends soon. */
const covers = stateOf((world) => new Map([[people(world).noa, world.now() + 5 * DAY]]));

const endOf = (world: World, customer: Customer) => covers(world).get(customer) ?? 0;

export const isCovered = (world: World, customer: Customer) => endOf(world, customer) > world.now();

function stateFor(world: World, customer: Customer) {
  if (!isCovered(world, customer)) return OFFERED;
  return endOf(world, customer) - world.now() > RENEWAL ? COVERED : ENDING;
}

export const calls: Calls = {
  /** Members whose company pays get no such cover. */
  'GET /Billing/GetMonthlyWaiverData': ({ world, customer, region }) => {
    if (customer.membership !== 'private') refuse(REFUSED.noMonthlyCover);
    const isOn = isCovered(world, customer);
    return {
      waiverState: stateFor(world, customer),
      dueDate: isOn ? world.date(endOf(world, customer)) : null,
      monthlyWaiverLogId: isOn ? customer.data.personal.customerId : null,
      price: { waiverId: OFFER.waiverId, price: money(OFFER.price, region) },
      statusCode: 0,
    };
  },

  /** Each call takes money and adds a month. */
  'PUT /Billing/PurchaseMonthlyWaiver': ({ world, customer, body }) => {
    if (number(body.waiverId) !== OFFER.waiverId || stateFor(world, customer) === COVERED) refuse(REFUSED.offerOver);
    sell(world, customer, 'Cover for a month', OFFER.price);
    covers(world).set(customer, Math.max(endOf(world, customer), world.now()) + MONTH);
    return true;
  },

  'PUT /Billing/CancelMonthlyWaiver': ({ world, customer }) => {
    if (!isCovered(world, customer)) refuse(REFUSED.over);
    covers(world).delete(customer);
    return true;
  },
};
