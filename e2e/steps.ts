import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';

const words = texts.en;
const HOUR = 3_600_000;

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Presses buttons by the keys of their texts. */
export const pressIn =
  <Key extends string>(page: Page, texts: Record<Key, string>) =>
  (key: Key) =>
    press(page, texts[key]);

/** Waits until the sheet says what the doors did, and closes it. */
export async function closeDoorsSheet(page: Page, outcome: string) {
  await page.getByText(outcome).last().waitFor();
  await press(page, 'Close');
}

/** On the page of a booking, moves its end by an hour. */
export async function addAnHour(page: Page) {
  await press(page, words.a2a_booked_ride_edit_reserv_btn);
  await page.getByRole('button', { name: new RegExp(`^${words.a2a_edit_reserv_end_date_text}`) }).click();
  const field = page.getByLabel('Date and time').locator('input');
  await field.fill(new Date(Date.parse(`${await field.inputValue()}Z`) + HOUR).toISOString().slice(0, 16));
  await press(page, 'Confirm');
  await press(page, words.a2a_booked_ride_save_reserv_btn);
  await page.getByText(words.booked_ride_change_update_reservation_succeed_description).waitFor();
}
