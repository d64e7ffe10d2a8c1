import type { Browser } from 'playwright-core';

import { tell, tellRatio } from './measure';
import { openPage, scriptAtRest, showMap, usedPhone, type OpenPage } from './pages';

const PANS = 5;
/** How far the map is dragged: a fifth of the screen. */
const WAY = 160;

/** Zooms out until the vehicles stand in clusters. */
async function zoomOut(open: OpenPage) {
  await open.page.mouse.move(180, 420);
  await open.page.mouse.wheel(0, 900);
  await scriptAtRest(open);
}

/** Drags the map, once forth and the next time back, and waits for all that follows. */
async function pan(open: OpenPage, distance: number) {
  const { mouse } = open.page;
  const from = 420 - distance / 2;
  const before = await scriptAtRest(open);
  await mouse.move(180, from);
  await mouse.down();
  await mouse.move(180, from + distance, { steps: 20 });
  // The finger rests at the end, so that the map doesn't glide on.
  await open.page.waitForTimeout(300);
  await mouse.up();
  return (await scriptAtRest(open)) - before;
}

const keepClusters = (open: OpenPage) =>
  open.page.evaluate(() => {
    const clusters = [...document.querySelectorAll('[data-testid="cluster"]')];
    Object.assign(window, { clusters: clusters.map((one) => ({ one, ...one.getBoundingClientRect().toJSON() })) });
  });

/** Counts the clusters that stay in view while the map is dragged, and how many of them were drawn anew. */
const madeAnew = (open: OpenPage, distance: number) =>
  open.page.evaluate((moved) => {
    const { clusters } = window as unknown as {
      clusters: { one: Element; top: number; bottom: number; left: number; right: number }[];
    };
    const inView = clusters.filter(
      ({ top, bottom, left, right }) =>
        top + moved > 0 && bottom + moved < innerHeight && left > 0 && right < innerWidth,
    );
    return { all: inView.length, anew: inView.filter(({ one }) => !one.isConnected).length };
  }, distance);

/** Measures dragging the map with thousands of vehicles around, beside the same on the bare map. */
export async function measurePanning(browser: Browser, app: string) {
  const bare = await openPage(await usedPhone(browser));
  const own = await openPage(await usedPhone(browser));
  await showMap(bare.page, `${app}bare.html`);
  await showMap(own.page, app);

  await zoomOut(bare);
  await zoomOut(own);

  const times = { own: [] as number[], bare: [] as number[] };
  const clusters = { all: 0, anew: 0 };
  for (let turn = 0; turn < PANS; turn++) {
    const distance = turn % 2 ? -WAY : WAY;
    times.bare.push(await pan(bare, distance));
    await keepClusters(own);
    times.own.push(await pan(own, distance));
    const { all, anew } = await madeAnew(own, distance);
    clusters.all += all;
    clusters.anew += anew;
  }
  tellRatio({ what: 'Script of a pan', ...times, limit: 1.5 });
  tell('Clusters made anew by a pan', `${clusters.anew} of ${clusters.all}`, clusters.all > 0 && !clusters.anew);
  await Promise.all([bare.close(), own.close()]);
}
