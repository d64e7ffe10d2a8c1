import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser } from 'playwright-core';

import type { Operator } from '../../sandbox/server';
import { drive, reserve } from '../../sandbox/world/reservations';
import { fleet, ONE_WAY, ROUND_TRIP } from '../../sandbox/world/vehicles';
import { storedUsers } from '../storedUsers';
import { countedIn, countWork } from './countWork';
import { tellCount, tellRatio } from './measure';
import { metricsOf, openPage, usedPhone, type OpenPage } from './pages';

const HOME_REGION = 101;
const SETTLE = 12_000;
const SLICE = 20_000;
const SLICES = 3;
const HOUR = 3_600_000;
/** How many components the clock of a ride may draw each second. */
const CLOCK = 5;

/**
 * Ends the questions about the phone's position and network. Browsers ask the local operator for these, but phones have
 * nothing like that.
 */
function endPolls() {
  const ask = window.fetch;
  window.fetch = (address, ...rest) =>
    String(address).includes('/sandbox/') ? new Promise(() => {}) : ask(address, ...rest);
}

/** Opens the app of a customer who stands on the given route. */
async function openRoute(browser: Browser, operator: Operator, person: number, route: string) {
  const user = storedUsers(operator, operator.world.customers[person], HOME_REGION);
  const phone = await usedPhone(browser, { User1: user });
  await countWork(phone);
  const open = await openPage(phone);
  await open.page.goto(`${operator.url}/app/`);
  await open.page.waitForFunction((name) => location.hash.endsWith(name), route);
  return open;
}

async function workOf(open: OpenPage) {
  const { ScriptDuration } = await metricsOf(open);
  return { script: ScriptDuration * 1000, drawn: (await countedIn(open.page)).components };
}

/**
 * Measures a minute in which nothing happens: on the screens of two rides, and on the map of a customer without a trip.
 */
export async function measureRide(browser: Browser, operator: Operator) {
  const { world } = operator;
  const ride = (person: number, project: number, end?: number) => {
    const vehicle = fleet(world).vehicles.find((one) => one.project === project && one.vType === 1)!;
    drive(world, reserve(world, { customer: world.customers[person], vehicle, end }));
  };
  ride(0, ROUND_TRIP, world.now() + 4 * HOUR);
  ride(1, ONE_WAY);
  const pages = [
    await openRoute(browser, operator, 3, 'main'),
    await openRoute(browser, operator, 1, 'drivingA2B'),
    await openRoute(browser, operator, 0, 'drivingA2A'),
  ];
  await sleep(SETTLE);
  await Promise.all(pages.map(({ page }) => page.evaluate(endPolls)));

  const looks = [await Promise.all(pages.map(workOf))];
  for (let slice = 0; slice < SLICES; slice++) {
    await sleep(SLICE);
    looks.push(await Promise.all(pages.map(workOf)));
  }
  const [bare, oneWay, roundTrip] = pages.map((_, index) => {
    const works = looks.map((look) => look[index]);
    return {
      script: works.slice(1).map(({ script }, slice) => script - works[slice].script),
      drawn: works[SLICES].drawn - works[0].drawn,
    };
  });
  tellRatio({ what: 'Standing in a one-way ride, beside the map', own: oneWay.script, bare: bare.script, limit: 10 });
  tellRatio({ what: '  … in a round trip', own: roundTrip.script, bare: bare.script, limit: 2 });
  tellCount('Components drawn in a minute, one-way ride', oneWay.drawn, 60 * CLOCK);
  tellCount('  … in a round trip', roundTrip.drawn, 10);
  await Promise.all(pages.map((open) => open.close()));
}
