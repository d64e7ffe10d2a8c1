import type { Locator, Page } from 'playwright-core';

import type { Town } from './phone';

export const NEWCOMER = '054-123 4567';

type Words = Record<string, string>;

export interface StepOfNewcomer {
  route: string;
  /** Finds something that only this page shows, not those below it. */
  sees: (page: Page) => Locator;
  does: (page: Page, town: Town) => Promise<unknown>;
}

export async function agree(page: Page) {
  for (const one of await page.getByRole('switch').all())
    if ((await one.isVisible()) && (await one.getAttribute('aria-checked')) !== 'true') await one.click();
}

/** What a newcomer does on each page of a registration, in order. */
export function stepsOfNewcomer(words: Words, phone = NEWCOMER): StepOfNewcomer[] {
  const field = (key: string) => (page: Page) => page.getByLabel(words[key], { exact: true }).last();
  const button = (key: string) => (page: Page) => page.getByRole('button', { name: words[key], exact: true }).last();
  const type = async (page: Page, texts: Words) => {
    for (const [key, text] of Object.entries(texts)) await field(key)(page).fill(text);
  };
  const street = (page: Page) => page.getByPlaceholder(words.onfido_address_details_street_placeholder).last();
  const text = (key: string) => (page: Page) => page.getByText(words[key]).last();
  const pressing = (route: string, key: string): StepOfNewcomer => ({
    route,
    sees: button(key),
    does: (page) => button(key)(page).click(),
  });
  const pin = (route: string, which: string): StepOfNewcomer => ({
    route,
    sees: text(`onfido_${which}_pin_code_subtitle`),
    async does(page) {
      await page.locator('[maxlength="4"][autocomplete="off"]').last().fill('0123');
      await button(`onfido_${which}_pin_code_main_button`)(page).click();
    },
  });

  return [
    {
      route: 'phoneVerificationLong',
      sees: field('phone_verification_phone_number'),
      async does(page) {
        await type(page, { phone_verification_phone_number: phone });
        await agree(page);
        await button('phone_verification_continue_button')(page).click();
      },
    },
    {
      route: 'verifyCodeLong',
      sees: (page) => page.locator('[autocomplete="one-time-code"]').last(),
      async does(page, { operator }) {
        await page.locator('[autocomplete="one-time-code"]').last().fill(operator.world.sms[0].code);
        await button('phone_verification_continue_button')(page).click();
      },
    },
    {
      route: 'personalDetailsLong',
      sees: field('personal_details_reg_firstname'),
      async does(page) {
        await type(page, {
          personal_details_reg_firstname: 'Lia',
          personal_details_reg_lastname: 'Bar 🚗',
          onfido_personal_details_reg_email: 'lia@example.com',
        });
        await button('phone_verification_continue_button')(page).click();
      },
    },
    {
      route: 'addressDetailsLong',
      sees: street,
      async does(page) {
        // The operator doesn't know this street, and the other boxes open all the same.
        await street(page).fill('Own Street');
        await street(page).blur();
        await type(page, {
          onfido_address_details_house_number: '1',
          onfido_address_details_flat_number: '2',
          onfido_address_details_city: 'Old Town',
          onfido_address_details_postcode: '67890',
          onfido_address_details_country: 'Dorvia',
        });
        await button('onfido_address_details_main_button')(page).click();
      },
    },
    {
      route: 'youngDriverLong',
      sees: text('onfido_young_driver_question_title'),
      async does(page) {
        const age = page.getByRole('radio').nth(1);
        if ((await age.getAttribute('aria-checked')) !== 'true') await age.click();
        await agree(page);
        await button('onfido_young_driver_main_button')(page).click();
      },
    },
    pressing('howToScanLong', 'onfido_how_to_scan_button'),
    pressing('selectPricePlanLong', 'price_plan_button'),
    {
      route: 'paymentMethodLong',
      sees: field('card_number'),
      async does(page) {
        await type(page, { card_number: '4580 4580 4580 4580', card_cvv: '123', card_holders_name: 'Lia Bar' });
        await button('onfido_payment_method_main_button')(page).click();
      },
    },
    pressing('reedemCouponLong', 'onfido_coupon_continue_button'),
    pin('selectPinCodeLong', 'select'),
    pin('retypePinCodeLong', 'retype'),
    pressing('CustomerQualified', 'onfido_success_review_main_button'),
  ];
}
