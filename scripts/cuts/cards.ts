import type { Page } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { button, isAt, maya, named, words, type Road } from './road';

/** The bank asks about it on a page of its own. */
const CARD = '4580 4580 4588 0002';

export const cardsOf = (town: Town) => maya(town).data.accountDetails?.creditCardList ?? [];
const isNew = (town: Town) => !cardsOf(town).some(({ last4Digits }) => CARD.endsWith(last4Digits));

const field = (key: string) => (page: Page) => page.getByLabel(words[key], { exact: true });

async function typeCard(page: Page) {
  await field('card_number')(page).fill(CARD);
  await field('card_cvv')(page).fill('123');
  await field('card_holders_name')(page).fill('Maya Oren');
  await button('onfido_payment_method_main_button')(page).click();
}

/** Another card for the account. */
export const addingCard: Road = {
  phone: (town) => ({ customer: maya(town) }),
  steps: [
    { sees: button('contact_us_success_popup_bt') },
    { sees: button('contact_us_error_message_action') },
    { sees: (page) => page.frameLocator('iframe').getByRole('button', { name: 'Approve' }), waits: 10 },
    { sees: field('card_number'), does: typeCard, waits: 14 },
    { sees: button('add_new_credit_card'), when: isNew },
    { sees: button('menu_payment_settings') },
    { sees: named('Menu') },
  ],
  isDone: async (page, town) =>
    (await isAt(page, 'paymentSettings')) &&
    !isNew(town) &&
    (await page.getByRole('button', { name: / 0002$/ }).isVisible()),
};
