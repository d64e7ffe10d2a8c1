import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { customer as newCustomer } from '../sandbox/world/customers';
import { judge, registrations, STATES, type Verdict } from '../sandbox/world/registrations';
import { reservationsOf } from '../sandbox/world/reservations';
import { NEWCOMER, stepsOfNewcomer } from './newcomer';
import { arriveAt, openRoute, openTown } from './phone';
import { pressIn } from './steps';

const CAR = 1156;

const town = openTown();

const registered = () => [...registrations(town.operator.world)];

async function signIn(page: Page) {
  const press = pressIn(page, texts.en);
  await arriveAt(page, 'main');
  await openRoute(page, 'phoneLogin');
  await page.getByLabel(texts.en.phone_verification_phone_number).last().fill(NEWCOMER);
  await press('main_login_main_button');
  await arriveAt(page, 'verifyCodeLogin');
  await page.locator('[autocomplete="one-time-code"]').last().fill(town.operator.world.sms[0].code);
  await press('phone_verification_continue_button');
}

/** The identity kit takes no pictures in browsers: an alert plays it. */
const completeKit = (page: Page) => page.getByRole('button', { name: 'Complete' }).click();

it.each(['en', 'he'] as const)('leads a guest from a car to its reservation: %s', async (language) => {
  const page = await town.phone({ language });
  const press = pressIn(page, texts[language]);
  await arriveAt(page, 'main');
  await page.getByTestId(`a2B ${CAR}`).click();
  await press('reserve_button');
  await arriveAt(page, 'redirectToRegistration');
  await press('onfido_pre_onboarding_main_button');
  for (const { route, does } of stepsOfNewcomer(texts[language])) {
    await arriveAt(page, route);
    await does(page, town);
    if (route === 'howToScanLong') await completeKit(page);
  }
  await page.getByText(texts[language].reservation_a2b_popup_notice_title_v2).waitFor();
  await press('reservation_a2b_popup_notice_approve_v2');
  await arriveAt(page, 'iamHereA2B');

  const [[lia, { handedIn }]] = registered();
  const { personal, accountDetails } = lia.data;
  expect([lia.phones, personal.firstName, personal.lastName, lia.pin]).toEqual([
    ['+972541234567'],
    'Lia',
    'Bar ',
    '0123',
  ]);
  expect([personal.pricePlanId, accountDetails?.creditCardList.length, handedIn]).toEqual([2, 1, 1]);
  expect(reservationsOf(town.operator.world, lia).map(({ vehicle }) => vehicle.id)).toEqual([CAR]);
});

it('finds each page again after the app was closed on it', async () => {
  const page = await town.phone();
  await arriveAt(page, 'main');
  await openRoute(page, 'longReg');
  for (const { route, does } of stepsOfNewcomer(texts.en).slice(0, -1)) {
    await arriveAt(page, route);
    // Before the code is typed nobody has registered yet, and the second PIN is compared with the first.
    if (!/phone|verify|retype/.test(route)) {
      await page.reload();
      await signIn(page);
      await arriveAt(page, route);
    }
    await does(page, town);
    if (route === 'howToScanLong') await completeKit(page);
  }
  await arriveAt(page, 'CustomerQualified');
  expect(registered().map(([, { handedIn }]) => handedIn)).toEqual([1]);
});

/** Brings a newcomer to the page for the PIN. */
function nearlyRegistered() {
  const { world } = town.operator;
  const lia = { firstName: 'Lia', lastName: 'Bar', phones: ['+972541234567'], identityNumber: '300000007' };
  const customer = newCustomer({ ...lia, id: world.nextId(), pin: '', cards: [] });
  world.customers.push(customer);
  registrations(world).set(customer, {
    state: { registrationSource: 11, registrationStage: 9, registrationStageTypeId: STATES.begun },
    form: { firstName: 'Lia', lastName: 'Bar', email: 'lia@example.com' },
  });
}

const becomes = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** What happens to the app while a machine checks the registration. */
const meanwhile = {
  open: async () => undefined,
  closed: (page: Page) => page.reload(),
  /** The phone lies in a pocket, and lets no request through. */
  asleep: async (page: Page) => {
    await becomes(page, 'hidden');
    await town.cutNetwork(true);
    await page.getByRole('button', { name: 'Cancel' }).click();
    await town.cutNetwork(false);
    await becomes(page, 'visible');
  },
};

it.each<[Verdict, Verdict, string, keyof typeof meanwhile]>([
  ['review', 'review', 'CustomerSentToReview', 'open'],
  ['refused', 'refused', 'CustomerRejected', 'open'],
  ['automatic', 'refused', 'CustomerRejected', 'open'],
  ['automatic', 'review', 'CustomerSentToReview', 'asleep'],
  ['automatic', 'accepted', 'CustomerQualified', 'closed'],
])('tells the verdict %s, then %s, by %s; the app is %s meanwhile', async (verdict, then, route, app) => {
  Object.assign(judge(town.operator.world), { verdict, then, seconds: 3 });
  nearlyRegistered();
  const page = await town.phone();
  await signIn(page);
  for (const step of stepsOfNewcomer(texts.en).slice(-3, -1)) {
    await arriveAt(page, step.route);
    await step.does(page, town);
  }
  if (verdict === 'automatic') await arriveAt(page, 'automaticReviewLong');
  await meanwhile[app](page);
  await arriveAt(page, route);
  const press = pressIn(page, texts.en);
  if (route === 'CustomerSentToReview') await press('onfido_manual_review_main_button');
  if (route === 'CustomerQualified') await press('onfido_success_review_main_button');
  if (route !== 'CustomerRejected') await arriveAt(page, 'main');
  if (route === 'CustomerQualified')
    await page.getByText(texts.en.join_login_banner_login).waitFor({ state: 'hidden' });
});
