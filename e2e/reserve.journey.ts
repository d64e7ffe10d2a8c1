import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { isLive, reservationsOf } from '../sandbox/world/reservations';
import { arriveAt, openTown } from './phone';
import { pressIn } from './steps';

const CAR = 1156;

const town = openTown();

const held = () => {
  const { world } = town.operator;
  return reservationsOf(world, town.people.maya)
    .filter((one) => isLive(world, one))
    .map(({ vehicle }) => vehicle.id);
};

/** Signs in a guest with an account, and opens the last question before a reservation. */
async function chooseCar(page: Page, words: Record<string, string>) {
  const press = pressIn(page, words);
  await arriveAt(page, 'main');
  // The menu has an entry with the same text.
  await page.getByText(words.join_login_banner_login).filter({ visible: true }).click();
  await press('main_login_phone_button');
  await page.getByLabel(words.phone_verification_phone_number).fill('0501234567');
  await press('main_login_main_button');
  await arriveAt(page, 'verifyCodeLogin');
  await page.locator('[autocomplete="one-time-code"]').fill(town.operator.world.sms[0].code);
  await press('phone_verification_continue_button');
  await arriveAt(page, 'main');
  await page.getByTestId(`a2B ${CAR}`).click();
  await press('reserve_button');
  await page.getByText(words.reservation_a2b_popup_notice_title_v2).waitFor();
  return press;
}

it.each(['en', 'he'] as const)('leads a guest from the map to a reserved car: %s', async (language) => {
  const page = await town.phone({ language });
  const press = await chooseCar(page, texts[language]);
  expect(held()).toEqual([]);
  await press('reservation_a2b_popup_notice_approve_v2');
  await arriveAt(page, 'iamHereA2B');
  expect(held()).toEqual([CAR]);
});

it('reserves once when the answer gets lost, and says no more than it knows', async () => {
  const page = await town.phone();
  const press = await chooseCar(page, texts.en);
  let wishes = 0;
  await page.route('**/Reservations/Create', async (route) => {
    wishes += 1;
    await route.fetch();
    await page.context().setOffline(true);
    await route.abort();
  });
  await press('reservation_a2b_popup_notice_approve_v2');
  await page.getByRole('heading', { name: 'No Internet Connection' }).waitFor();
  expect(await page.evaluate(() => location.hash)).toBe('#/main');

  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await press('reserve_button');
  await press('reservation_a2b_popup_notice_approve_v2');
  await arriveAt(page, 'iamHereA2B');
  expect([wishes, held()]).toEqual([1, [CAR]]);
});
