import { number, record, refuse, text, type Calls } from '../call';
import { addCard } from '../world/cards';
import type { Customer } from '../world/customers';
import { regionsOf } from '../world/editions';
import { takePlan } from '../world/plans';
import { byPhone, isSentCode, sendCode } from './security';

const WRONG_CODE = 4453;
const NOT_YOU = 4100;
const CONVERTED = 5;

/** Lays the sent fields over the stored ones. A field that is null or missing stays as it is. */
export function merge(stored: object, changes: unknown) {
  const fields = stored as Record<string, unknown>;
  for (const [name, value] of Object.entries(record(changes))) {
    if (value === null || value === undefined) continue;
    const old = fields[name];
    if (old && typeof old === 'object' && !Array.isArray(old) && !Array.isArray(value)) merge(old, value);
    else fields[name] = value;
  }
}

/** Changes a known card: makes it the default, or takes it into or out of use. An unknown card is added. */
function changeCard(customer: Customer, change: Record<string, unknown>) {
  const cards = customer.data.accountDetails?.creditCardList ?? [];
  const known = cards.find((card) => card.paymentMethodId === number(change.paymentMethodId));
  if (known) merge(known, change);
  else addCard(customer, change);
  const changed = known ?? cards.at(-1);
  if (change.isDefault) cards.forEach((card) => Object.assign(card, { isDefault: card === changed }));
}

export const calls: Calls = {
  'GET /GetUser/Get': ({ customer, headers }) => {
    const { settings, ...data } = customer.data;
    const regions = regionsOf(headers['x-tavro-device-source']).map(({ id }) => id);
    return { ...data, settings: { ...settings, regions } };
  },

  'PUT /GetUser/Update': ({ customer, body }) => {
    const { data } = customer;
    const { creditCardList, ...account } = record(body.accountDetails);
    if (record(body.personal).customerToken !== customer.token) refuse(NOT_YOU);
    merge(data, { ...body, accountDetails: data.accountDetails && account });
    for (const card of Object.values(record(creditCardList))) changeCard(customer, record(card));
    const plan = number(record(body.personal).pricePlanId);
    if (plan) takePlan(customer, plan);
    return true;
  },

  'POST /GetUser/ConvertToPhoneLogin': ({ world, customer, body }) => {
    const phone = text(body.phoneNumber);
    if (byPhone(world, phone).some((one) => one !== customer)) refuse(4301);
    sendCode(world, phone);
    return true;
  },

  'POST /GetUser/ConvertToPhoneLoginVerify': ({ world, customer, body }) => {
    if (!isSentCode(world, body.phoneNumber, body.verificationCode)) refuse(WRONG_CODE);
    customer.phones.push(text(body.phoneNumber));
    merge(customer.data.personal, { phoneNumber: body.phoneNumber, convertPhoneLoginActionTypeId: CONVERTED });
    return true;
  },
};
