import type { Page } from 'playwright-core';

import { registrations, STATES } from '../../sandbox/world/registrations';
import { button, isAt, words, type Road, type Step } from './road';
import { signingIn } from './signingIn';

const PHONE = '054-123 4567';
const CAR = 1156;

const field = (key: string) => (page: Page) => page.getByLabel(words[key], { exact: true }).last();

async function agree(page: Page) {
  for (const one of await page.getByRole('switch').all())
    if ((await one.isVisible()) && (await one.getAttribute('aria-checked')) !== 'true') await one.click();
}

/** A page to fill in: it is known by its first field, and ends with its button. */
const form = (first: Step['sees'], end: string, fill: (page: Page) => Promise<unknown>): Step => ({
  sees: first,
  async does(page) {
    await fill(page);
    await button(end)(page).click();
  },
  waits: 7,
});

const typed = (texts: Record<string, string>) => async (page: Page) => {
  for (const [key, text] of Object.entries(texts)) await field(key)(page).fill(text);
};

const pin = (which: 'select' | 'retype'): Step =>
  form(
    (page) => page.getByText(words[`onfido_${which}_pin_code_subtitle`]).last(),
    `onfido_${which}_pin_code_main_button`,
    (page) => page.locator('[maxlength="4"][autocomplete="off"]').last().fill('0123'),
  );

const street = (page: Page) => page.getByPlaceholder(words.onfido_address_details_street_placeholder).last();

const steps: Step[] = [
  { sees: button('onfido_success_review_main_button'), waits: 7 },
  pin('retype'),
  pin('select'),
  { sees: button('onfido_coupon_continue_button'), waits: 7 },
  {
    // The emptied form is ready where a card was taken that the operator hasn't heard of.
    sees: (page) =>
      page.getByRole('button', { name: words.onfido_payment_method_main_button, exact: true, disabled: false }).last(),
    waits: 7,
  },
  form(
    field('card_number'),
    'onfido_payment_method_main_button',
    typed({ card_number: '4580 4580 4580 4580', card_cvv: '123', card_holders_name: 'Lia Bar' }),
  ),
  { sees: button('price_plan_button'), waits: 7 },
  { sees: button('onfido_how_to_scan_button'), waits: 7 },
  form(
    (page) => page.getByText(words.onfido_young_driver_question_title),
    'onfido_young_driver_main_button',
    async (page) => {
      const age = page.getByRole('radio').nth(1);
      if ((await age.getAttribute('aria-checked')) !== 'true') await age.click();
      await agree(page);
    },
  ),
  form(street, 'onfido_address_details_main_button', async (page) => {
    await street(page).fill('Own Street');
    await street(page).blur();
    await typed({
      onfido_address_details_house_number: '1',
      onfido_address_details_flat_number: '2',
      onfido_address_details_city: 'Old Town',
      onfido_address_details_postcode: '67890',
      onfido_address_details_country: 'Dorvia',
    })(page);
  }),
  form(
    field('personal_details_reg_firstname'),
    'phone_verification_continue_button',
    typed({
      personal_details_reg_firstname: 'Lia',
      personal_details_reg_lastname: 'Bar',
      onfido_personal_details_reg_email: 'lia@example.com',
    }),
  ),
  ...signingIn(() => PHONE),
  form(field('phone_verification_phone_number'), 'phone_verification_continue_button', async (page) => {
    await field('phone_verification_phone_number')(page).fill(PHONE);
    await agree(page);
  }),
  { sees: button('onfido_pre_onboarding_main_button') },
  { sees: button('reserve_button'), waits: 7 },
  { sees: (page) => page.getByTestId(`a2B ${CAR}`), waits: 6 },
];

/** From a guest's wish for a car to the first login. */
export const registering: Road = {
  steps,
  async isDone(page, { operator }) {
    const all = [...registrations(operator.world).values()];
    if (!all.some(({ state }) => state.registrationStageTypeId === STATES.accepted)) return false;
    return (await isAt(page, 'main')) && !(await page.getByText(words.join_login_banner_login).isVisible());
  },
};
