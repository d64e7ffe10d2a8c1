import { number, record, refuse, text, type Ask, type Calls } from '../call';
import { addCard } from '../world/cards';
import { customer as newCustomer } from '../world/customers';
import { plans, takePlan } from '../world/plans';
import { ages, judge, registrations, STATES } from '../world/registrations';
import { issueTokens, ownerOfAccess } from '../world/tokens';
import { planRecord } from './records/plan';
import { byPhone, isSentCode } from './security';
import { merge } from './user';

const WRONG_CODE = 4010;
const KNOWN = 4301;
const INCOMPLETE = 4302;
const SHORT = 2;
const INVITED = 12;
const NO_COUPON = 4320;
const COUPONS: Record<string, number> = { WELCOME: 3 };
/** The first stage: the newcomer's name is asked next. */
const BEGUN = 1;
/** The refusals by which all verdicts but "accepted" are told. */
const TOLD_BY: Record<string, number> = { review: 4307, refused: 4433, automatic: 4435 };

const own = ({ world, customer }: Ask) => registrations(world).get(customer) ?? refuse(KNOWN);

export const calls: Calls = {
  'POST /MagicRegistration/Create': ({ world, body }) => {
    const phone = text(body.username);
    if (!isSentCode(world, phone, body.SMSVerificationCode)) refuse(WRONG_CODE);
    let [customer] = byPhone(world, phone);
    if (customer && registrations(world).get(customer)?.state.registrationStageTypeId !== STATES.begun) refuse(KNOWN);
    if (!customer) {
      const id = world.nextId();
      const person = {
        id,
        firstName: '',
        lastName: '',
        phones: [phone],
        identityNumber: `${300000000 + id}`,
        pin: '',
        cards: [],
      };
      world.customers.push((customer = newCustomer(person)));
      const registrationSource = number(body.RegistrationSourceTypeId);
      const state = { registrationSource, registrationStage: BEGUN, registrationStageTypeId: STATES.begun };
      registrations(world).set(customer, { state, form: record(body.Customer) });
    }
    const { token: loginToken, refreshToken } = issueTokens(world, customer);
    const { registrationSource: registrationSourceTypeId, ...state } = registrations(world).get(customer)!.state;
    const names = { customerToken: customer.token, loginToken, refreshToken };
    return { customer: names, username: phone, registrationSourceTypeId, ...state };
  },

  'POST /MagicRegistration/Update': (ask) => {
    const { state, form } = own(ask);
    const { customer: _, registrationStage, ...fields } = ask.body;
    if ('pinCode' in fields && !/^\d{4}$/.test(text(fields.pinCode))) refuse(INCOMPLETE);
    Object.assign(form, fields);
    state.registrationStage = number(registrationStage);
    return true;
  },

  'POST /MagicRegistration/Finish': (ask) => {
    const { world, customer } = ask;
    const registration = own(ask);
    const { state, form } = registration;
    registration.handedIn = (registration.handedIn ?? 0) + 1;
    if (!form.firstName || !form.email || !(state.registrationSource === SHORT ? form.ccToken : form.pinCode))
      refuse(INCOMPLETE);
    const { firstName, lastName, email } = form;
    merge(customer.data.personal, { firstName, lastName, email });
    const plan = number(form.PricePlanId ?? form.pricePlanId);
    if (plan) takePlan(customer, plan);
    customer.pin = text(form.pinCode);
    if (form.ccToken)
      addCard(customer, {
        creditCardToken: form.ccToken,
        creditValidity: form.ccValidityDate,
        last4Digits: text(form.ccMask).slice(-4),
      });
    if (state.registrationSource === INVITED) customer.data.accountDetails = null;
    const { verdict, seconds } = judge(world);
    Object.assign(state, { registrationStage: 10, registrationStageTypeId: STATES[verdict] });
    registration.judgedAt = world.now() + seconds * 1000;
    return TOLD_BY[verdict] ? refuse(TOLD_BY[verdict]) : true;
  },

  'GET /MagicRegistration/GetAgeRanges': ({ world }) => ages(world),

  'GET /MagicRegistration/GetPricePlanForRegistration': (ask) => plans.map((plan) => planRecord(ask, plan)),

  'GET /MagicRegistration/ValidateCoupon': ({ query }) => ({
    codeType: COUPONS[text(query.code).trim().toUpperCase()] ?? refuse(NO_COUPON),
    validationCodeDescription: 'Valid',
  }),

  'POST /MagicRegistration/OnfidoCreateApplicant': (ask) => {
    const sdkToken = `applicant-${ask.customer.token}`;
    const registration = registrations(ask.world).get(ask.customer);
    if (registration) registration.form.applicant = sdkToken;
    return {
      sdkToken,
      ...(judge(ask.world).hasWorkflow && { workflowRunId: `run-${ask.world.nextId()}` }),
    };
  },

  'POST /MagicRegistration/OnfidoCreateCheck': (ask) =>
    own(ask).form.applicant ? judge(ask.world).check : refuse(INCOMPLETE),

  'POST /MagicRegistration/GetRegistrationState': ({ world, body }) => {
    const customer = ownerOfAccess(world, body.token) ?? refuse('The tokens are not valid', 401);
    const { state, judgedAt = 0 } = registrations(world).get(customer) ?? refuse(KNOWN);
    const isDone = state.registrationStageTypeId === STATES.automatic && judgedAt <= world.now();
    if (isDone) state.registrationStageTypeId = STATES[judge(world).then];
    return {
      registrationSourceTypeId: state.registrationSource,
      registrationStageTypeId: state.registrationStageTypeId,
    };
  },
};
