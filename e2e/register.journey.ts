import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { registrations } from '../sandbox/world/registrations';
import { arriveAt, openRoute, Town } from './phone';

const CAR = 1156;
const PHONE = '054-123 4567';

let town: Town;
beforeAll(async () => {
  town = await Town.open();
});
beforeEach(() => {
  town.operator.reset();
  town.operator.world.settings.registrationFlags = { long: true, shortDL: false, continue: true };
});
afterAll(() => town.close());

const code = () => town.operator.world.sms[0].code;

/** By the names of its texts, in the language of the phone. */
const handsOf = (page: Page, words: Record<string, string>) => ({
  press: (key: string) => page.getByRole('button', { name: words[key], exact: true }).last().click(),
  typeNumber: () => page.getByLabel(words.phone_verification_phone_number).last().fill(PHONE),
  typeCode: () => page.locator('[autocomplete="one-time-code"]').last().fill(code()),
});

it.each(['en', 'he'] as const)(
  'begins with a guest who wants a car, and goes on after a login: %s',
  async (language) => {
    const page = await town.phone({ language });
    const { press, typeNumber, typeCode } = handsOf(page, texts[language]);
    await arriveAt(page, 'main');
    await page.getByTestId(`a2B ${CAR}`).click();
    await press('reserve_button');
    await arriveAt(page, 'redirectToRegistration');
    await press('onfido_pre_onboarding_main_button');
    await arriveAt(page, 'phoneVerificationLong');
    await typeNumber();
    for (const consent of await page.getByRole('switch').all()) await consent.click();
    await press('phone_verification_continue_button');
    await arriveAt(page, 'verifyCodeLong');
    await typeCode();
    await press('phone_verification_continue_button');
    await arriveAt(page, 'personalDetailsLong');
    expect([...registrations(town.operator.world).keys()].map(({ phones }) => phones)).toEqual([['+972541234567']]);

    await page.reload();
    await arriveAt(page, 'main');
    await openRoute(page, 'phoneLogin');
    await typeNumber();
    await press('main_login_main_button');
    await arriveAt(page, 'verifyCodeLogin');
    await typeCode();
    await press('phone_verification_continue_button');
    await arriveAt(page, 'personalDetailsLong');
  },
);
