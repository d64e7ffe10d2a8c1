import { record, refuse, text, type Ask, type Calls } from '../call';
import { digest, type Customer } from '../world/customers';
import { registrations } from '../world/registrations';
import { issueTokens, ownerOfReLogin, ownerOfRefresh } from '../world/tokens';
import type { World } from '../world/world';

/** The fields that say that a registration is finished. */
const REGISTERED = { registrationStage: 0, registrationStageTypeId: 3, registrationSource: 1 };

const UNKNOWN_CUSTOMER = 4011;

export const byPhone = (world: World, phone: unknown) =>
  world.customers.filter((customer) => customer.phones.includes(text(phone).replace(/[\s-]/g, '')));

const byName = (world: World, name: string) =>
  world.customers.filter(({ phones, data: { personal } }) =>
    [personal.email, personal.identityNumber, ...phones].includes(name.trim().toLowerCase()),
  );

/** All memberships of one person. A login opens all of them. */
const membershipsOf = (world: World, { data }: Customer) =>
  world.customers.filter((one) => one.data.personal.identityNumber === data.personal.identityNumber);

/** The answer to every login: an entry for each membership. */
export function loginEntries({ world, body }: Ask, customers: Customer[]) {
  const deviceToken = body.deviceToken ?? record(body.meta).deviceToken;
  return customers.map((customer) => {
    const { personal } = customer.data;
    if (deviceToken !== undefined) personal.deviceToken = text(deviceToken) || null;
    return {
      customerToken: customer.token,
      ...issueTokens(world, customer),
      status: personal.customerStatusId,
      firstName: personal.firstName,
      lastName: personal.lastName,
      fullMemberName: `${personal.firstName} ${personal.lastName}, ${customer.membership}`,
      email: personal.email,
      isP2P: false,
      meta: { isP2P: false, memberType: customer.membership === 'private' ? 1 : 2 },
      registrationStageData: registrations(world).get(customer)?.state ?? REGISTERED,
    };
  });
}

const fourDigits = (world: World) => String(1000 + Math.floor(world.random() * 9000));

/** Makes a code of four digits. In place of an SMS, the switches and the terminal show it. */
export function sendCode(world: World, phone: string) {
  const code = fourDigits(world);
  const identity = `v${world.nextId()}`;
  world.sms.unshift({ phone, code, identity, text: `Your code is ${code}`, time: world.now() });
  return { verificationIdentity: identity };
}

const CODE_LIFE = 10 * 60 * 1000;

export const isSentCode = (world: World, phone: unknown, code: unknown, identity?: unknown) =>
  world.sms.some(
    (sms) =>
      sms.phone === text(phone) &&
      sms.code === text(code) &&
      (!identity || sms.identity === identity) &&
      world.now() - sms.time < CODE_LIFE,
  );

export const calls: Calls = {
  'POST /Security/SMSCodeRequest': ({ world, body }) => {
    if (!byPhone(world, body.phoneNumber).length) refuse(UNKNOWN_CUSTOMER);
    return sendCode(world, text(body.phoneNumber));
  },

  'POST /Security/SMSLogin': (ask) => {
    const { world, body } = ask;
    if (!isSentCode(world, body.phoneNumber, body.verificationCode, body.verificationIdentity)) refuse(4010, 401);
    return loginEntries(ask, byPhone(world, body.phoneNumber));
  },

  'POST /Security/Login': (ask) => {
    const { world, body } = ask;
    const known = byName(world, text(body.userName));
    const returning = ownerOfReLogin(world, body.password);
    const customers = returning
      ? membershipsOf(world, returning)
      : known.filter((one) => one.password === body.password);
    return customers.length ? loginEntries(ask, customers) : refuse(UNKNOWN_CUSTOMER);
  },

  'POST /Security/LoginRefresh': (ask) => {
    const customer = ownerOfRefresh(ask.world, ask.body.refreshToken) ?? refuse('The refresh token is not valid', 401);
    return loginEntries(ask, membershipsOf(ask.world, customer));
  },

  'POST /Security/ForgotPassword': ({ world, body }) => byName(world, text(body.userName)).length > 0,

  /** Makes a new password. The old one is invalid from then on. */
  'POST /Security/RequestPassword': ({ world, body }) => {
    const [customer] = byName(world, text(body.identifier1));
    if (!customer) refuse(UNKNOWN_CUSTOMER);
    const password = `Drive${fourDigits(world)}`;
    membershipsOf(world, customer).forEach((one) => Object.assign(one, { password: digest(password) }));
    const message = `Your new password is ${password}`;
    world.sms.unshift({ phone: customer.phones[0], code: password, identity: '', text: message, time: world.now() });
    return true;
  },

  'POST /Security/AuthorizeUser': ({ world, body }) => sendCode(world, text(body.phoneNumber)),
};
