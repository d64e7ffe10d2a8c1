import type { AxeResults } from 'axe-core';
import { readFileSync } from 'node:fs';

import { storedUsers } from '../scripts/storedUsers';
import { arriveAt, openRoute, openTown } from './phone';

const town = openTown();

it('opens on the tutorial at first, and on the map from then on', async () => {
  const page = await town.phone({ knowsApp: false });
  await arriveAt(page, 'introTutorial');
  const known = await town.phone({ language: 'he' });
  await arriveAt(known, 'main');
});

it('says that it could not start, and starts at the next try', async () => {
  const page = await town.phone({ knowsApp: false });
  await arriveAt(page, 'introTutorial');
  await page.route('**/operator/getAll', (route) => route.abort());
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  const again = page.getByRole('button', { name: 'Try again' });
  await again.waitFor();
  await page.unroute('**/operator/getAll');
  await again.click();
  await arriveAt(page, 'introTutorial');
});

it('follows the link that opened it once, also over restarts', async () => {
  const { maya } = town.people;
  const [{ refreshToken, token }] = JSON.parse(storedUsers(town.operator, maya, 101));
  // A customer whose account is closed is signed out, and the app restarts.
  maya.data.personal.customerStatusId = 5;
  const page = await town.phone({ link: `tavro://login?r=${refreshToken}&t=${token}` });
  let starts = 0;
  page.on('domcontentloaded', () => (starts += 1));
  await page.waitForEvent('domcontentloaded');
  await arriveAt(page, 'main');
  await page.getByTestId(/^a2B/).first().waitFor();
  expect(starts).toBe(1);
  town.operator.reset();
});

it('has pieces that everyone can use', async () => {
  const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
  for (const language of ['en', 'he'] as const) {
    const page = await town.phone({ language });
    await arriveAt(page, 'main');
    await openRoute(page, 'kitGallery');
    await arriveAt(page, 'kitGallery');
    await page.evaluate(axe);
    const { violations }: AxeResults = await page.evaluate(() =>
      // Contrast isn't checked, since the colours are the operator's.
      (window as unknown as { axe: typeof import('axe-core') }).axe.run({
        rules: { 'color-contrast': { enabled: false } },
      } as never),
    );
    const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(serious.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([]);
  }
});
