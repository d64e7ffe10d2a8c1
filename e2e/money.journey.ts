import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { arriveAt, openTown } from './phone';

const town = openTown();

const maya = () => town.people.maya;

const press = (page: Page, name: string | RegExp, exact = false) =>
  page.getByRole('button', { name, exact }).last().click();

it.each(['en', 'he'] as const)('sells credit once, and leaves a map that takes touches: %s', async (language) => {
  const words = texts[language];
  const page = await town.phone({ language, customer: maya() });
  await arriveAt(page, 'main');
  await press(page, '₪40.00');

  const coupon = page.getByPlaceholder(words.credit_enter_coupon_v2);
  for (const [outcome, total] of [
    [words.apply_coupon_promotion_coupon_success_message, '₪60'],
    [words.credit_incorrect_coupon_v2, '₪60'],
  ]) {
    await coupon.fill('welcome');
    await press(page, words.credit_apply_v2);
    await page.getByText(outcome).waitFor();
    await page.getByText(total, { exact: true }).waitFor();
  }

  // The server sells, and its answer gets lost.
  await press(page, words.packages_credits_card_subtitle);
  await page.getByRole('radio', { name: '₪79.90' }).click();
  town.operator.fail({ call: 'UpdatePackage', kind: 'gateway' });
  await press(page, words.packages_buy_button);
  await arriveAt(page, 'creditHome');
  await page.getByText('₪160', { exact: true }).waitFor();
  await press(page, { en: 'Back', he: 'חזרה' }[language], true);
  await arriveAt(page, 'main');
  await page.getByText('₪160.00', { exact: true }).last().waitFor();

  const menu = { en: 'Menu', he: 'תפריט' }[language];
  await press(page, menu);
  await press(page, { en: 'special package', he: 'חבילה מיוחדת' }[language]);
  await press(page, words.braze_package_buy_button);
  await arriveAt(page, 'main');
  await press(page, menu);
  expect(maya().credit).toBe(180);
});

it('covers a customer by the month, bills it, and ends it', async () => {
  const words = texts.en;
  const page = await town.phone({ customer: maya() });
  await arriveAt(page, 'main');
  await press(page, 'Menu');
  await press(page, words.menu_edit_my_info);
  await press(page, words.monthly_waiver_offer_banner_title);
  town.operator.fail({ call: 'PurchaseMonthlyWaiver', kind: 'gateway' });
  await press(page, words.monthly_waiver_offer_buy_button);
  await arriveAt(page, 'editInfo');

  await press(page, words.invoices_button);
  const [invoice] = await Promise.all([page.waitForEvent('download'), press(page, '₪29.90')]);
  expect(invoice.suggestedFilename()).toMatch(/^Invoice-\d+\.pdf$/);
  await press(page, 'Back', true);
  await arriveAt(page, 'editInfo');

  await press(page, words.monthly_waiver_renew_banner_title);
  await press(page, words.monthly_waiver_covered_cancel_button);
  await arriveAt(page, 'editInfo');
  await page.getByText(words.monthly_waiver_offer_banner_title).waitFor();
});
