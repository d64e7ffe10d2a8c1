import type { Browser } from 'playwright-core';

import { countedIn, countWork } from './countWork';
import { tell } from './measure';
import { openPage, showMap, usedPhone } from './pages';

const SETTLE = 4000;
/** The most components that may be drawn. The rows near the window take some 1,500. */
const LIMIT = 2500;

/**
 * Measures the longest list. If its rows were drawn again with each batch after them, the figure would be many times
 * higher.
 */
export async function measureList(browser: Browser, app: string) {
  const phone = await usedPhone(browser);
  await countWork(phone);
  const { page, close } = await openPage(phone);
  const drawn = async () => (await countedIn(page)).components;
  await showMap(page, app);
  await page.evaluate(() => dispatchEvent(new CustomEvent('openroute', { detail: { name: 'phoneLogin' } })));
  const countries = page.getByRole('button', { name: 'Choose a country' });
  await countries.waitFor();
  await page.waitForTimeout(SETTLE);
  const before = await drawn();
  await countries.click();
  await page.waitForTimeout(SETTLE);
  const count = (await drawn()) - before;
  tell('Components drawn by the list of countries', `${count}, at most ${LIMIT}`, count > 0 && count <= LIMIT);
  await close();
}
