import type { Browser } from 'playwright-core';

import { countedIn, countWork } from './countWork';
import { tell, tellRatio } from './measure';
import { openPage, scriptAtRest, showMap, usedPhone } from './pages';

const STARTS = 7;

/** On a second visit, so that the browser's own stores are filled for either page. */
async function scriptOfStart(browser: Browser, address: string) {
  const phone = await usedPhone(browser);
  const first = await phone.newPage();
  await showMap(first, address);
  await first.close();
  const second = await openPage(phone);
  await showMap(second.page, address);
  const time = await scriptAtRest(second);
  await second.close();
  return time;
}

export async function measureStart(browser: Browser, app: string) {
  const times = { own: [] as number[], bare: [] as number[] };
  for (let start = 0; start < STARTS; start++) {
    times.bare.push(await scriptOfStart(browser, `${app}bare.html`));
    times.own.push(await scriptOfStart(browser, app));
  }
  tellRatio({ what: 'Start until all rests, script', ...times, limit: 1.7 });
}

async function modulesFirst(browser: Browser, address: string) {
  const phone = await usedPhone(browser);
  await countWork(phone);
  const page = await phone.newPage();
  await showMap(page, address);
  const { modulesFirst: modules } = await countedIn(page);
  await phone.close();
  return modules;
}

export async function countModules(browser: Browser, app: string) {
  const [own, bare] = [await modulesFirst(browser, app), await modulesFirst(browser, `${app}bare.html`)];
  tell('Modules that run before the splash', `${own}, the bare page's ${bare}`);
}
