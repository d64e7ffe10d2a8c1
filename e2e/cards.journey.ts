import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { arriveAt, openRoute, openTown } from './phone';

const town = openTown();

const maya = () => town.people.maya;
const cardsOf = () => maya().data.accountDetails!.creditCardList;

async function typeCard(page: Page, words: Record<string, string>, number: string) {
  await page.getByLabel(words.card_number, { exact: true }).fill(number);
  await page.getByLabel(words.card_cvv, { exact: true }).fill('123');
  await page.getByLabel(words.card_holders_name, { exact: true }).fill('Maya Oren');
  await page.getByRole('button', { name: words.onfido_payment_method_main_button, exact: true }).click();
}

it.each(['en', 'he'] as const)('adds a card that the bank asks about, and pays with it: %s', async (language) => {
  const words = texts[language];
  const page = await town.phone({ language, customer: maya() });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await arriveAt(page, 'main');
  await openRoute(page, 'paymentSettings');
  await press(words.add_new_credit_card);
  await arriveAt(page, 'addCreditCard');

  // The company that takes the cards refuses this one.
  await typeCard(page, words, '4580 4580 4585 0005');
  await page.getByText(words.failed_to_add_credit_card).waitFor();
  await press(words.contact_us_error_message_action);

  await typeCard(page, words, '4580 4580 4588 0002');
  await page.frameLocator('iframe').getByRole('button', { name: 'Approve' }).click();
  await page.getByText(words.your_credit_card_has_been_successfully_added).waitFor();
  await press(words.contact_us_success_popup_bt);
  await arriveAt(page, 'paymentSettings');

  await press(/ 0002$/);
  const update = page.waitForResponse('**/GetUser/Update');
  await press(words.credit_card_primary_text);
  await update;
  expect(cardsOf().map(({ last4Digits, isDefault }) => [last4Digits, isDefault])).toEqual([
    ['4242', false],
    ['1881', false],
    ['0002', true],
  ]);

  // The server refuses: the card stays in use, on the phone as well.
  town.operator.fail({ call: '/GetUser/Update', kind: 'refuse' });
  await press(/ 1881$/);
  await press(words.credit_card_inactive_text);
  await page.getByText(words.error_customMessage_0).waitFor();
  await page.getByText(words.credit_card_Inactive, { exact: true }).waitFor({ state: 'detached' });
});
