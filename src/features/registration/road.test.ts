import { judge, registrations, type Verdict } from '../../../sandbox/world/registrations';
import { UserDbController } from '../../data';
import { errorToast, LOST, scriptedApp } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, getState, OnboardingActionTypes } from '../../store';
import { getPhoneLoginAuthenticationCode, phoneLoginPressed } from '../signIn/loginActions';
import { INVITED, LONG, pages, SHORT, type Source, type Step } from './flows';
import { getRegistrationState } from './reviewPoll';
import { create, finish, goOn, newcomer } from './road';

const PHONE = '+972541234567';
const app = scriptedApp();
const { told } = app;
const last = () => told[told.length - 1];

beforeEach(() => app.configure({ registrationFlags: { continue: true } }));

async function begin(source: Source = LONG, phone = PHONE) {
  const { world } = app.operator;
  world.sms.unshift({ phone, code: '1111', identity: 'v1', text: '', time: world.now() });
  await dispatch(create(source, { username: phone, SMSVerificationCode: '1111' }));
}

const answers = { firstName: 'Lia', lastName: 'Bar', email: 'lia@example.com', pinCode: '0123' };
const answer = (source: Source, step: Step) => dispatch(goOn(source, step, answers));

async function handIn(verdict: Verdict, seconds = 15) {
  await begin();
  await answer(LONG, 'details');
  await answer(LONG, 'pin');
  Object.assign(judge(app.operator.world), { verdict, then: 'refused', seconds });
}

it.each<[Source, Step[], number[]]>([
  [LONG, ['details', 'address', 'age', 'identity', 'plan', 'card', 'coupon', 'pin'], [20, 3, 4, 6, 7, 8, 9, 9]],
  [INVITED, ['details', 'address', 'identity', 'pin'], [20, 3, 9, 9]],
  [SHORT, ['details'], [2]],
])(
  'goes on with a registration of kind %i where it stopped, by its code and by a login',
  async (source, steps, stages) => {
    await begin(source);
    for (const [index, step] of steps.entries()) {
      await answer(source, step);
      const next = last();
      expect([...registrations(app.operator.world).values()][0].state.registrationStage).toBe(stages[index]);
      await begin(source);
      const resumed = next === pages[source].pinAgain ? pages[source].pin : next;
      await dispatch(getPhoneLoginAuthenticationCode(PHONE));
      const [{ code, identity }] = app.operator.world.sms;
      await dispatch(phoneLoginPressed(PHONE, code, identity));
      expect(told.slice(-3)).toEqual([resumed, 'verifyCodeLogin', resumed]);
    }
  },
);

it('tells who comes back at a step that the app lacks, by the code and by a login', async () => {
  await begin();
  [...registrations(app.operator.world).values()][0].state.registrationStage = 2;
  await begin();
  const unfinished = errorToast('error_customMessage_4014');
  expect(last()).toBe(unfinished);
  await dispatch(getPhoneLoginAuthenticationCode(PHONE));
  const [{ code, identity }] = app.operator.world.sms;
  await dispatch(phoneLoginPressed(PHONE, code, identity));
  expect(told.slice(-2)).toEqual(['verifyCodeLogin', unfinished]);
});

it.each<[Verdict, string]>([
  ['accepted', 'longReg.CustomerQualified'],
  ['review', 'longReg.CustomerSentToReview'],
  ['refused', 'longReg.CustomerRejected'],
  ['automatic', 'longReg.automaticReviewLong'],
])('hands a registration in once, whatever gets lost, and finds it %s', async (verdict, page) => {
  app.operator.fail({ call: 'Create', kind: 'cutAfter' });
  await begin();
  expect([told, getState().onBoardingReducer.wrongCode]).toEqual([[LOST], false]);
  await handIn(verdict);
  app.operator.fail({ call: 'Finish', kind: 'cutAfter' });
  await dispatch(finish(LONG));
  expect(last()).toBe(LOST);
  await dispatch(finish(LONG));
  expect(told.slice(-2)).toEqual(['only main', page]);
  expect([app.count('Finish'), registrations(app.operator.world).size]).toEqual([1, 1]);
  expect(scripted.secrets.has('RegistrationStateObj')).toBe(verdict === 'automatic');
});

it('awaits a review through a lost answer, and opens nothing over somebody who has signed in', async () => {
  await handIn('automatic', 0);
  await dispatch(finish(LONG));
  app.operator.fail({ call: 'GetRegistrationState', kind: 'cutBefore' });
  await dispatch(getRegistrationState(false));
  expect(scripted.secrets.has('RegistrationStateObj')).toBe(true);
  await dispatch(getRegistrationState(false));
  expect(last()).toBe('longReg.CustomerRejected');
  await app.enter(app.maya);
  told.length = 0;
  await dispatch(getRegistrationState(true));
  expect(told).toEqual([]);
});

it('signs in the newcomer whom a verdict after a restart is about, though another one has begun meanwhile', async () => {
  await handIn('automatic', 0);
  judge(app.operator.world).then = 'accepted';
  await dispatch(finish(LONG));
  const { loginToken } = newcomer(getState());
  await begin(LONG, '+972541234568');
  dispatch({ type: OnboardingActionTypes.STORE_CUSTOMER_OBEJCT, customer: {} });
  await dispatch(getRegistrationState(true));
  expect([last(), await UserDbController.getUserTokens()]).toEqual([
    'longReg.CustomerQualified',
    expect.objectContaining({ loginToken }),
  ]);
});

it('hands in a short registration that was closed after its card with the next code', async () => {
  await begin(SHORT);
  await answer(SHORT, 'details');
  app.operator.fail({ call: 'Finish', kind: 'cutBefore' });
  await dispatch(goOn(SHORT, 'card', { ccToken: 'a card', registrationStage: 8 }));
  expect(last()).toBe(LOST);
  await begin(SHORT);
  expect(told.slice(-2)).toEqual(['only main', 'shortRegistration.thankYouShort']);
});

it('ends a short registration whose end got lost at the next press, and tells nothing twice', async () => {
  await begin(SHORT);
  await answer(SHORT, 'details');
  app.operator.fail({ call: 'Finish', kind: 'cutAfter' });
  const send = (isAgain?: boolean) =>
    dispatch(goOn(SHORT, 'card', { ccToken: 'a card', registrationStage: 8 }, isAgain));
  // The page keeps the card until it hears that the card is stored.
  expect([await send(), await send(true)]).toEqual([false, true]);
  expect(told.slice(-3)).toEqual([LOST, 'only main', 'shortRegistration.thankYouShort']);
  expect([app.count('Update'), app.count('Finish')]).toEqual([2, 1]);
  expect(getState().onBoardingReducer.disableBtn).toBe(false);
});
