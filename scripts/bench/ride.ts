import type { Browser } from 'playwright-core';

import type { Operator } from '../../sandbox/server';
import { drive, reserve } from '../../sandbox/world/reservations';
import { fleet, ONE_WAY } from '../../sandbox/world/vehicles';
import { PHONE } from '../browser';
import { storedUsers } from '../storedUsers';
import { tell, tellRatio } from './measure';
import { metricsOf } from './pages';

const HOME_REGION = 101;
const SETTLE = 12_000;
const STANDING = 60_000;

/** Everything but the clock that changes in the page. */
function watchDrawing() {
  const changed = new Set<Node>();
  new MutationObserver((changes) => {
    for (const { target } of changes) if (!target.parentElement?.closest('[role="timer"]')) changed.add(target);
  }).observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
  Object.assign(window, { changed });
}

/** Opens the app of a customer with a one-way car, held or driven, on the given route. */
async function openWithCar(browser: Browser, operator: Operator, person: number, route: 'main' | 'drivingA2B') {
  const { world } = operator;
  const customer = world.customers[person];
  const cars = fleet(world).vehicles.filter(({ project, vType }) => project === ONE_WAY && vType === 1);
  const ride = reserve(world, { customer, vehicle: cars[person] });
  if (route === 'drivingA2B') drive(world, ride);
  const context = await browser.newContext({ viewport: PHONE });
  const memory = { Admin: '{}', isFirstInstall: 'false', User1: storedUsers(operator, customer, HOME_REGION) };
  await context.addInitScript((entries) => {
    Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value));
  }, memory);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');
  await page.goto(`${operator.url}/app/`);
  await page.waitForFunction(() => /iamHere|driving/.test(location.hash));
  await page.evaluate((name) => dispatchEvent(new CustomEvent('openroute', { detail: { name } })), route);
  return { page, session, close: () => context.close() };
}

/** A minute in a ride, with its clock, the trip state and the position, beside one on the map with a car on hold. */
export async function measureRide(browser: Browser, operator: Operator) {
  const map = await openWithCar(browser, operator, 0, 'main');
  const ride = await openWithCar(browser, operator, 1, 'drivingA2B');
  await ride.page.waitForTimeout(SETTLE);
  await ride.page.evaluate(watchDrawing);
  const scriptOf = async (page: typeof ride) => (await metricsOf(page)).ScriptDuration * 1000;
  const before = [await scriptOf(ride), await scriptOf(map)];
  await ride.page.waitForTimeout(STANDING);
  const [own, bare] = [(await scriptOf(ride)) - before[0], (await scriptOf(map)) - before[1]];
  tellRatio({ what: 'A minute in a ride, beside one on the map', own, bare, limit: 1.5 });
  const drawn = await ride.page.evaluate(() => (window as unknown as { changed: Set<Node> }).changed.size);
  tell('Drawn again in a ride, but for the clock', String(drawn), drawn === 0);
  await ride.close();
  await map.close();
}
