import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { button, isAt, maya, named, words, type Road, type Step } from './road';

const phone = (town: Town) => ({ customer: maya(town) });

const called = (key: string) => (page: Page) => page.getByRole('button', { name: words[key] }).last();

/** The credit stands in the map's header. */
const toCredit: Step = { sees: (page) => page.getByRole('button', { name: /^Your credit/ }).last() };
const toAccount: Step[] = [{ sees: button('menu_edit_my_info') }, { sees: named('Menu') }];
const again: Step = { sees: named('Try again') };

const coupon = (page: Page) => page.getByPlaceholder(words.credit_enter_coupon_v2);

/** What a customer pays for outside of a ride. */
export const buying: Record<string, Road> = {
  package: {
    phone,
    steps: [
      { sees: button('packages_popup_main_button'), waits: 30 },
      { sees: (page) => page.locator('[role=radio]:first-child[aria-checked=false]') },
      { sees: button('packages_buy_button'), waits: 30 },
      again,
      { sees: called('packages_credits_card_subtitle') },
      toCredit,
    ],
    isDone: async (page, town) => maya(town).credit >= 70 && (await isAt(page, 'creditHome')),
  },
  coupon: {
    phone,
    steps: [
      {
        sees: coupon,
        async does(page) {
          await coupon(page).fill('welcome');
          await button('credit_apply_v2')(page).click();
        },
        waits: 10,
      },
      toCredit,
    ],
    isDone: (page) => page.getByText('₪60', { exact: true }).isVisible(),
  },
  cover: {
    phone,
    steps: [
      { sees: button('monthly_waiver_offer_buy_button'), waits: 30 },
      { sees: called('monthly_waiver_offer_banner_title') },
      again,
      ...toAccount,
      {
        sees: named('Back'),
        // The offer comes a moment after its page, which asks anew when it is opened again.
        does: (page) =>
          called('monthly_waiver_offer_banner_title')(page)
            .waitFor()
            .catch(() => named('Back')(page).click()),
      },
    ],
    isDone: async (page) =>
      (await isAt(page, 'editInfo')) && called('monthly_waiver_renew_banner_title')(page).isVisible(),
  },
};
