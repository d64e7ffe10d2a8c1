import type { Browser } from 'playwright-core';

import { startOperator, type Operator } from '../../sandbox/server';
import { houses } from '../../sandbox/world/town';
import { fleet, ONE_WAY } from '../../sandbox/world/vehicles';
import { oneTimeCode } from '../../src/features/start/oneTimeCode';
import type { MapVehicle } from '../../src/store';
import { openBrowser } from '../browser';
import { isOnMap, measureClustering } from './clustering';
import { measureList } from './list';
import { hasFailed, tell, tellCount, tellRatio } from './measure';
import {
  androidBytecode,
  buildPages,
  FOLDER,
  metricsOf,
  openPage,
  scriptAtRest,
  showMap,
  usedPhone,
  VEHICLES,
} from './pages';
import { measurePanning } from './panning';
import { measureRide } from './ride';
import { countModules, measureStart } from './start';

/**
 * Measures what customers wait for. Each figure has another beside it from the same run, so that any machine will do.
 * On a busy machine the app slows down more than the bare page.
 */
const MANY = 5000;
const SETTLE = 10_000;
const STANDING = 60_000;
const REFRESHED_AFTER = 3000;
/** Megabytes. */
const BYTECODE = 7.45;

/** Adds this number of free vehicles all over the town. */
function fill({ world }: Operator, count: number) {
  const { vehicles } = fleet(world);
  const models = vehicles.filter(({ project }) => project === ONE_WAY).filter(isOnMap);
  const places = houses();
  for (let index = 0; index < count; index++) {
    const { latitude, longitude } = places[Math.floor(world.random() * places.length)];
    vehicles.push({ ...models[index % models.length], id: 100_000 + index, latitude, longitude });
  }
}

async function fetchVehicles({ url, world }: Operator): Promise<MapVehicle[]> {
  const headers = { 'x-client-shade': oneTimeCode(world.settings.totpGeneratorKey) };
  const { a2A, a2B } = await (await fetch(`${url}/FreeVehicles/vFlat`, { headers })).json();
  return [...a2A, ...a2B].filter(isOnMap);
}

async function measureDrawing(browser: Browser, app: string) {
  const open = await openPage(await usedPhone(browser));
  let before: Record<string, number> | undefined;
  await open.page.route('**/vFlat*', async (route) => {
    const response = await route.fetch();
    // What the start itself still does isn't the vehicles' doing.
    await scriptAtRest(open);
    before = await metricsOf(open);
    await route.fulfill({ response });
  });
  await showMap(open.page, app);
  const after = await metricsOf(open);
  const markers = await open.page.locator(VEHICLES).count();
  const time = (name: string) => ((after[name] - before![name]) * 1000).toFixed(1);
  tell(`  … drawn, ${markers} markers`, `${time('ScriptDuration')} ms script, ${time('LayoutDuration')} ms layout`);
  await open.close();
}

async function measureStanding(browser: Browser, app: string) {
  const open = await openPage(await usedPhone(browser));
  const { page, session } = open;
  const memory = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await metricsOf(open)).JSHeapUsedSize / 1e6;
  };
  await showMap(page, app);
  await page.waitForTimeout(SETTLE);
  await page.evaluate((vehicles) => {
    const drawn = new Set<Element>();
    const before = [...document.querySelectorAll(vehicles)];
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes)
        before.filter((marker) => marker.contains(target)).forEach((one) => drawn.add(one));
    });
    before.forEach((marker) => observer.observe(marker, { subtree: true, childList: true, attributes: true }));
    Object.assign(window, { drawn });
  }, VEHICLES);
  const drawnAgain = () => page.evaluate(() => (window as unknown as { drawn: Set<Element> }).drawn.size);

  const first = await memory();
  await page.waitForTimeout(STANDING);
  const last = await memory();
  const growth = (last / first - 1) * 100;
  tell(
    'Memory after a minute on the map',
    `${first.toFixed(2)} MB, then ${last.toFixed(2)}: ${growth.toFixed(2)} %, below 2`,
    growth < 2,
  );

  // A short drag makes the map load all vehicles again.
  const refreshed = page.waitForResponse(/vFlat/);
  await page.mouse.move(180, 500);
  await page.mouse.down();
  await page.mouse.move(180, 520, { steps: 5 });
  await page.mouse.up();
  await refreshed;
  await page.waitForTimeout(REFRESHED_AFTER);
  const count = await drawnAgain();
  tell('Unchanged markers drawn again', `${count} of ${await page.locator(VEHICLES).count()}`, count === 0);
  await open.close();
}

async function main() {
  buildPages();
  const operator = await startOperator({ app: FOLDER });
  const browser = await openBrowser({ isMeasured: true });
  const app = `${operator.url}/app/`;
  try {
    await measureStart(operator);
    await countModules(browser, app);
    await measureList(browser, app);
    fill(operator, MANY);
    tellRatio(measureClustering(await fetchVehicles(operator), operator.world.position));
    await measureDrawing(browser, app);
    await measurePanning(browser, app);
    await measureStanding(browser, app);
    operator.reset();
    await measureRide(browser, operator);
  } finally {
    await browser.close();
    await operator.close();
  }
  const [own, bare] = ['index.ts', 'scripts/bench/barePhone.tsx'].map((entry) => androidBytecode(entry) / 1e6);
  tellCount('Android bytecode', own, BYTECODE, `${own.toFixed(2)} MB, a bare app's ${bare.toFixed(2)}`);
  process.exitCode = hasFailed() ? 1 : 0;
}

main();
