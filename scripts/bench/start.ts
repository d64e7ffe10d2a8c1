import type { Browser, BrowserContext } from 'playwright-core';

import type { Operator } from '../../sandbox/server';
import { openProfile } from '../browser';
import { countedIn, countWork } from './countWork';
import { tellCount, tellRatio } from './measure';
import { openPage, remember, scriptAtRest, showMap, usedPhone } from './pages';

const STARTS = 15;
/** It varies between 1.6 and 1.73 by itself. */
const START = 1.75;
const MODULES = 1100;

async function scriptOfStart(phone: BrowserContext, address: string) {
  const open = await openPage(phone);
  await showMap(open.page, address);
  const time = await scriptAtRest(open);
  await open.page.close();
  return time;
}

/**
 * Puts the phone's position and network into the page. Browsers ask the local operator for these, but phones ask
 * nobody.
 */
const playPhone = (phone: BrowserContext, { world }: Operator) =>
  phone.addInitScript(
    (answers) => {
      const ask = window.fetch;
      window.fetch = async (address, ...rest) => {
        const known = answers.find(([path]) => String(address).endsWith(path));
        return known ? Response.json(known[1]) : ask(address, ...rest);
      };
    },
    [
      ['/sandbox/position', world.position],
      ['/sandbox/faults', { offline: false }],
    ] as const,
  );

/**
 * Measures the start, beside that of the bare page. The first visit of each doesn't count: there browsers compile the
 * code, which phones get compiled.
 */
export async function measureStart(operator: Operator) {
  const app = `${operator.url}/app/`;
  const phone = await openProfile();
  await remember(phone);
  await playPhone(phone, operator);
  const times = { own: [] as number[], bare: [] as number[] };
  for (let visit = 0; visit <= STARTS; visit++) {
    times.bare.push(await scriptOfStart(phone, `${app}bare.html`));
    times.own.push(await scriptOfStart(phone, app));
  }
  await phone.close();
  tellRatio({
    what: 'Start until all rests, script',
    own: times.own.slice(1),
    bare: times.bare.slice(1),
    limit: START,
  });
}

async function modulesFirst(browser: Browser, address: string) {
  const phone = await usedPhone(browser);
  await countWork(phone);
  const page = await phone.newPage();
  await showMap(page, address);
  // A page that draws nothing has failed.
  const { modulesFirst: modules = Infinity } = await countedIn(page);
  await phone.close();
  return modules;
}

export async function countModules(browser: Browser, app: string) {
  const [own, bare] = [await modulesFirst(browser, app), await modulesFirst(browser, `${app}bare.html`)];
  tellCount('Modules that run before the splash', own, MODULES, `${own}, the bare page's ${bare}`);
}
