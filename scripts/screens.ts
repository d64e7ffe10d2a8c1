import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';

import { startOperator, type Operator } from '../sandbox/server';
import { people } from '../sandbox/world/customers';
import { schemes } from '../src/data/schemes';
import { barriers } from './barriers';
import { openBrowser, PHONE } from './browser';
import { exportWeb } from './expo';
import { everything, type Scene, type Shot } from './scenes';
import { stillPictures } from './stillPictures';
import { storedUsers } from './storedUsers';

/** The editions, each with the customer's region in the pictures: without a region the map has no filters. */
const EDITIONS: Record<string, { id: string; region: number }> = {
  main: { id: 'vantik.Tavro', region: 101 },
  island: { id: 'vantik.Tavro.ostrel', region: 4 },
  city: { id: 'com.mirvo.quarvel', region: 200 },
  regional: { id: 'com.yelko.android', region: 6 },
};
const LANGUAGES: Record<string, string> = { en: 'en-GB', he: 'he-IL', es: 'es-ES' };
const KIT = ['texts', 'buttons', 'popups', 'lists', 'inputs', 'banners', 'loading', 'shapes', 'screens'];
/** How long to wait for a page, since a busy machine draws slowly. */
const PATIENCE = 60_000;
const BARS = { top: 47, bottom: 34 };
const TRIP_STATE = '**/Reservations/GetState';

const help = `npm run screens -- [options] [route …]
Saves a picture of every built route and of the kit in .screens/, with a page to leaf through.
  --edition main,island,city,regional   (main)
  --language en,he,es                   (en)
  --size 320x568   of the phone (375x812)
  --bars       under the system's bars, as on phones
  --guest      signed out
  --pages 2    at once (4), for busy machines
  --axe        tells what keeps people with weak eyes or a screen reader out
  --no-build   the app as it was exported last`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    edition: { type: 'string', default: 'main' },
    language: { type: 'string', default: 'en' },
    size: { type: 'string' },
    bars: { type: 'boolean', default: false },
    guest: { type: 'boolean', default: false },
    pages: { type: 'string', default: '4' },
    axe: { type: 'boolean', default: false },
    'no-build': { type: 'boolean', default: false },
    help: { type: 'boolean', default: false },
  },
});

function phone() {
  const [width, height] = values.size?.split('x').map(Number) ?? [PHONE.width, PHONE.height];
  if (!(width > 0 && height > 0)) throw new Error('--size is a width and a height, as in 320x568');
  return { width, height };
}

function shots(operator: Operator): Shot[] {
  const pieces = KIT.map((section) => ({ file: `kit-${section}`, route: 'kitGallery', params: { section } }));
  const all = [...everything(operator), ...pieces];
  return positionals.length ? all.filter(({ file }) => positionals.includes(file)) : all;
}

/** Lets the page reach under the clock and the line at the bottom, which lie over it on phones. */
async function reachUnderBars(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride' as never, { insets: BARS } as never);
}

type Picture = ReturnType<typeof stillPictures>;

/** Opens the app, and waits until the map is drawn. By then the position and the customer are known too. */
async function start(page: Page, address: string, picture: Picture) {
  await page.goto(address);
  await page.waitForFunction(() => !!location.hash && !/Splash/.test(location.hash));
  await picture();
}

/** Presses a vehicle on the map. On small phones it is part of a cluster until the map is nearer. */
async function pressMarker(page: Page, number: number) {
  const marker = page.getByTestId(new RegExp(` ${number}$`)).first();
  const { width, height } = phone();
  await page.mouse.move(width / 2, height / 2);
  for (let tries = 0; tries < 5 && !(await marker.isVisible()); tries += 1) {
    await page.mouse.wheel(0, -200);
    await page.waitForTimeout(1000);
  }
  await marker.click();
}

async function take(page: Page, { file, route, from, press, answer, ...scene }: Shot, picture: Picture) {
  const open = (name: string, detail: Scene = {}) =>
    page.evaluate((scene) => dispatchEvent(new CustomEvent('openroute', { detail: scene })), { name, ...detail });
  // The next answer would replace the trip that the scene's actions have put into the store.
  const holdTripState = scene.actions && (() => undefined);
  if (holdTripState) await page.route(TRIP_STATE, holdTripState);
  await open('main');
  if (from) {
    await open(from);
    // Waits until the page rests. Before that it would cover what opens next.
    await picture();
  }
  await open(route, scene);
  if (press) await pressMarker(page, press);
  if (answer) await page.getByRole('button', { name: answer }).click();
  const shown = await picture();
  if (holdTripState) await page.unroute(TRIP_STATE, holdTripState);
  return shown;
}

const leaf = (title: string, files: string[]) => `<!doctype html><meta charset="utf-8"><title>${title}</title>
<style>body{font:14px sans-serif;display:flex;flex-wrap:wrap;gap:24px;background:#e8ebf3;padding:24px}figure{margin:0}
img{display:block;width:281px;border-radius:18px;box-shadow:0 4px 18px #0003}figcaption{padding:8px 0}</style>
${files.map((file) => `<figure><figcaption>${file}</figcaption><a href="${file}.png"><img src="${file}.png" alt="${file}"></a></figure>`).join('\n')}`;

async function picture(edition: string, language: string) {
  const operator = await startOperator({ app: 'dist/web' });
  const browser = await openBrowser();
  const folder = `.screens/${[edition, language, values.guest && 'guest', values.bars && 'bars', values.size].filter(Boolean).join('-')}`;
  if (!positionals.length) rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });

  const context = await browser.newContext({ viewport: phone(), locale: LANGUAGES[language], deviceScaleFactor: 2 });
  const { id, region } = EDITIONS[edition];
  const prefix = edition === 'main' ? '' : `${id}/`;
  // The language is set here, since most editions follow the phone's language only for some.
  const chosen = { [schemes.SettingsLanguage.name]: JSON.stringify({ language }) };
  const memory: Record<string, string> = { Admin: '{}', isFirstInstall: 'false', ...chosen };
  if (!values.guest) memory.User1 = storedUsers(operator, people(operator.world).maya, region);
  await context.addInitScript(
    ([start, entries]) => Object.entries(entries).forEach(([key, value]) => localStorage.setItem(start + key, value)),
    [prefix, memory] as const,
  );

  const wanted = shots(operator);
  const files = wanted.map(({ file }) => file);
  const address = `${operator.url}/app/?edition=${id}&language=${LANGUAGES[language]}`;
  const found: string[] = [];
  const worker = async () => {
    const page = await context.newPage();
    page.setDefaultTimeout(PATIENCE);
    if (values.bars) await reachUnderBars(page);
    const picture = stillPictures(page);
    await start(page, address, picture);
    for (let shot = wanted.shift(); shot; shot = wanted.shift()) {
      try {
        writeFileSync(`${folder}/${shot.file}.png`, await take(page, shot, picture));
      } catch (error) {
        // After an error the other pictures are still taken.
        console.error(`${shot.file}: ${error}`);
        process.exitCode = 1;
      }
      if (values.axe) found.push(...(await barriers(page, shot.file)));
      // Starts anew, so that the actions for this picture don't show in the next.
      if (shot.actions || shot.press) await start(page, address, picture);
    }
  };
  await Promise.all(Array.from({ length: Math.min(Number(values.pages), files.length) }, worker));
  writeFileSync(`${folder}/index.html`, leaf(`${edition}, ${language}`, files));
  if (values.axe) writeFileSync(`${folder}/axe.txt`, `${found.join('\n')}\n`);
  await browser.close();
  await operator.close();
  console.log(`${files.length} pictures in ${folder}/index.html`);
  if (values.axe) console.log(`${found.length} barriers in ${folder}/axe.txt`);
}

async function main() {
  if (values.help) {
    console.log(help);
    return;
  }
  if (!values['no-build']) exportWeb('dist/web');
  for (const edition of values.edition.split(',')) {
    for (const language of values.language.split(',')) await picture(edition, language);
  }
}

main();
