import { mkdirSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, BrowserContext, CDPSession, Page } from 'playwright-core';

import { PHONE } from '../browser';
import { expo, exportWeb } from '../expo';

export const FOLDER = 'dist/bench';

const BARE_PAGE = `<!doctype html><meta charset="utf-8">
<style>html, body, #root { height: 100%; margin: 0; overflow: hidden } #root { display: flex }</style>
<div id="root"></div><script src="bare.js"></script>`;

/** Builds the app as it ships, and a page with only the toolkit and the map's engine. */
export function buildPages() {
  exportWeb(FOLDER);
  const bare = ['--entry-file', 'scripts/bench/bare.tsx', '--bundle-output', `${FOLDER}/bare.js`];
  expo(['export:embed', '--platform', 'web', '--dev', 'false', '--assets-dest', FOLDER, ...bare], { isQuiet: true });
  writeFileSync(`${FOLDER}/bare.html`, BARE_PAGE);
}

/** The size of the code that an Android phone loads at each start, for the app that begins with this file. */
export function androidBytecode(entry: string) {
  const folder = join(FOLDER, 'phone');
  const file = join(folder, 'app.hbc');
  mkdirSync(folder, { recursive: true });
  const output = ['--entry-file', entry, '--bundle-output', file, '--assets-dest', folder];
  expo(['export:embed', '--platform', 'android', '--dev', 'false', '--bytecode', ...output], { isQuiet: true });
  return statSync(file).size;
}

/** Pins and clusters of vehicles; only those on the screen count as visible. */
export const VEHICLES = '[data-testid^="a2"], [data-testid^="moped"], [data-testid^="kick"], [data-testid="cluster"]';
const MAP = `${VEHICLES}, [data-testid="bareMap"]`;

export interface OpenPage {
  page: Page;
  session: CDPSession;
  close(): Promise<void>;
}

/** Stores what the phone remembers, so that the app opens with the map as on a later start. */
export const remember = (context: BrowserContext, memory: Record<string, string> = {}) =>
  context.addInitScript((entries) => Object.entries(entries).forEach(([key, value]) => (localStorage[key] ??= value)), {
    Admin: '{}',
    isFirstInstall: 'false',
    ...memory,
  });

export async function usedPhone(browser: Browser, memory: Record<string, string> = {}) {
  const context = await browser.newContext({ viewport: PHONE });
  await remember(context, memory);
  return context;
}

export async function openPage(context: BrowserContext): Promise<OpenPage> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  // Counts the time of the page's main thread alone, which a busy machine hardly changes.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return { page, session, close: () => context.close() };
}

/** Opens the app or the bare page, and waits for its map. */
export async function showMap(page: Page, address: string) {
  await page.goto(address);
  await page.locator(MAP).first().waitFor();
}

/** Seconds of work and bytes in use since the page was opened. */
export async function metricsOf({ session }: OpenPage) {
  const { metrics } = await session.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

const LOOK = 400;
const QUIET_LOOKS = 4;
/** How much a page may work during `LOOK` milliseconds when it only waits. */
const IDLE = 0.004;

/** How many milliseconds of script a page runs until it has nothing more to do. */
export async function scriptAtRest(open: OpenPage) {
  let { ScriptDuration: latest } = await metricsOf(open);
  for (let quiet = 0; quiet < QUIET_LOOKS;) {
    await open.page.waitForTimeout(LOOK);
    const { ScriptDuration } = await metricsOf(open);
    quiet = ScriptDuration - latest < IDLE ? quiet + 1 : 0;
    latest = ScriptDuration;
  }
  return latest * 1000;
}
