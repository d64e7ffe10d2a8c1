import { number, refuse, text, type Ask, type Calls } from '../call';
import type { Customer } from '../world/customers';
import { plans, takePlan } from '../world/plans';
import { stateOf } from '../world/world';
import { planRecord } from './records/plan';

const NOT_OFFERED = 4313;
const INCOMPLETE = 4302;
const OFFERED = 1;
const DONE = 3;

/** The answers so far of subscribers who join car sharing. */
const upgrades = stateOf(() => new Map<Customer, Record<string, unknown>>());

function own({ world, customer }: Ask) {
  const { personal, accountDetails } = customer.data;
  if (personal.businessTypeOrigin !== 'subscription' || accountDetails?.upgradeStatus !== OFFERED) refuse(NOT_OFFERED);
  const form = upgrades(world).get(customer) ?? {};
  upgrades(world).set(customer, form);
  return form;
}

export const calls: Calls = {
  /** The plans to which the customer can change. When a service is wanted, only those that have it. */
  'GET /MagicRegistration/GetPricePlansForUpgrade': (ask) => ({
    pricePlans: plans
      .filter(({ isLimited }) => !ask.query.wantedService || !isLimited)
      .map((plan) => ({
        ...planRecord(ask, plan),
        isCurrent: plan.id === ask.customer.data.personal.pricePlanId,
        isUpdateEnabled: !plan.isOnRequest,
      })),
  }),

  'POST /MagicRegistration/RequestUpgrade': (ask) => {
    const form = own(ask);
    if ('pinCode' in ask.body && !/^\d{4}$/.test(text(ask.body.pinCode))) refuse(INCOMPLETE);
    Object.assign(form, ask.body);
    return true;
  },

  'POST /MagicRegistration/FinishUpgrade': (ask) => {
    const { customer } = ask;
    const form = own(ask);
    const { accountDetails } = customer.data;
    if (!form.pinCode || !form.PricePlanId || !accountDetails?.creditCardList.length) refuse(INCOMPLETE);
    customer.pin = text(form.pinCode);
    takePlan(customer, number(form.PricePlanId));
    accountDetails!.upgradeStatus = DONE;
    return true;
  },
};
