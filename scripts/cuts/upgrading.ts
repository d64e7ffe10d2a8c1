import type { Page } from 'playwright-core';

import { agree } from '../../e2e/newcomer';
import type { Town } from '../../e2e/phone';
import { button, isAt, named, words, type Road, type Step } from './road';

const CAR = 1156;
const STATION = 433;

const noa = ({ people }: Town) => people.noa;
const ella = ({ people }: Town) => people.ella;
const again: Step = { sees: named('Try again') };

/** The plan of today has no round trips. */
export const changingPlan: Road = {
  phone: (town) => ({ customer: noa(town) }),
  steps: [
    { sees: button('success_price_plan_popup_button') },
    { sees: button('fail_price_plan_upgrade_popup_try_again') },
    again,
    { sees: button('upgrade_price_plan_main_button'), waits: 7 },
    { sees: button('wrong_rate_plan_primary_button') },
    { sees: button('reserve_button'), waits: 7 },
    // Where the car isn't free, those around it are.
    { sees: (page) => page.getByTestId(/^offer/).first() },
    { sees: button('check_availability'), waits: 7 },
    { sees: (page) => page.getByTestId(`a2A ${STATION}`), waits: 6 },
  ],
  isDone: (page) => isAt(page, 'preBookingDetailsA2A'),
};

const pin = (which: string): Step => ({
  sees: (page) => page.getByText(words[`${which}_pin_code_subtitle`]).last(),
  async does(page) {
    const cells = page.locator('[maxlength="4"][autocomplete="off"]').last();
    await cells.click();
    await cells.fill('0123');
    await button('phone_verification_continue_button')(page).click();
  },
  waits: 7,
});

const field = (key: string) => (page: Page) => page.getByLabel(words[key], { exact: true });

/** A subscriber of the operator's other business wants a shared car. */
export const joining: Road = {
  phone: (town) => ({ customer: ella(town) }),
  steps: [
    { sees: button('sts_success_button') },
    pin('retype'),
    pin('select'),
    { sees: button('contact_us_success_popup_bt') },
    { sees: button('contact_us_error_message_action') },
    again,
    {
      sees: field('card_number'),
      async does(page) {
        await field('card_number')(page).fill('4580 4580 4580 4580');
        await field('card_cvv')(page).fill('123');
        await field('card_holders_name')(page).fill('Ella Stern');
        await button('onfido_payment_method_main_button')(page).click();
      },
      waits: 14,
    },
    { sees: button('price_plan_button'), waits: 7 },
    {
      sees: button('sts_welcome_button'),
      async does(page) {
        await agree(page);
        await button('sts_welcome_button')(page).click();
      },
      waits: 7,
    },
    { sees: button('reserve_button'), waits: 7 },
    { sees: (page) => page.getByTestId(`a2B ${CAR}`), waits: 6 },
  ],
  isDone: (page) => page.getByText(words.reservation_a2b_popup_notice_title_v2).isVisible(),
};
