import type { Town } from '../../e2e/phone';
import { button, words, type Step } from './road';

/** From the first page of a login to the end of it. */
export const signingIn = (phoneOf: (town: Town) => string): Step[] => [
  { sees: button('main_login_phone_button') },
  {
    sees: (page) => page.locator('[autocomplete="one-time-code"]').last(),
    async does(page, { operator }) {
      await page.locator('[autocomplete="one-time-code"]').last().fill(operator.world.sms[0].code);
      await button('phone_verification_continue_button')(page).click();
    },
    waits: 7,
  },
  {
    sees: button('main_login_main_button'),
    async does(page, town) {
      await page.getByLabel(words.phone_verification_phone_number).last().fill(phoneOf(town));
      await button('main_login_main_button')(page).click();
    },
    waits: 7,
  },
];
