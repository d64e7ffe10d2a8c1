import { record, refuse, text, type Calls } from '../call';
import { byPhone, isSentCode, sendCode } from './security';

const WRONG_CODE = 4453;
const CONVERTED = 5;

/** Lays the sent fields over the stored ones; a field sent as null, or not at all, stays. */
export function merge(stored: object, changes: unknown) {
  const fields = stored as Record<string, unknown>;
  for (const [name, value] of Object.entries(record(changes))) {
    if (value === null || value === undefined) continue;
    const old = fields[name];
    if (old && typeof old === 'object' && !Array.isArray(old) && !Array.isArray(value)) merge(old, value);
    else fields[name] = value;
  }
}

export const calls: Calls = {
  'GET /GetUser/Get': ({ customer }) => customer.data,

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
