import type { Page, Route } from 'playwright-core';

import type { Town } from '../../e2e/phone';
import { openBooks } from './books';
import type { Road, Step } from './road';
import type { ways } from './ways';

const LOOK_EVERY = 150;
const WAITS = 5;
/** How many seconds she looks at a page to which she comes back, before she does the same as last time. */
const BACK_AGAIN = 2;
export const PATIENCE = 120;
/** How many seconds she looks at a page that offers her nothing. The app may still be waiting for a lost answer. */
const NOTHING_TO_DO = 45;
/** How long she goes on reading at the end, in milliseconds: a toast may come late. */
const AFTERWARDS = 3000;

/** An alert or a toast of the app. */
const NOTICES = 'dialog[open], [role=alert]';

export interface Walk {
  isDone: boolean;
  seconds: number;
  /** What the app told the customer, in the order that she read it, with what the books said at that moment. */
  told: Map<string, string>;
  /** How often she had to try each step again. */
  repeats: number;
  /** What the browser complained of. */
  errors: string[];
  /** Every call that the app made, by a name without numbers. */
  calls: string[];
  cuts: number;
  /** Where she gave up. */
  end: string;
  /** What the operator's books say of it all. */
  books: string;
}

export interface Cut {
  /** Asked for each call that the app makes. */
  isMeant: (call: string, body: string) => boolean;
  how: (typeof ways)[keyof typeof ways];
  /** Seconds after which she gives up. */
  patience?: number;
}

const nameOf = (route: Route) => {
  const request = route.request();
  return `${request.method()} ${new URL(request.url()).pathname.replace(/\/\d+(?=\/|$)/g, '/…')}`;
};

/** The switches below `/sandbox/` play the phone itself. */
const isCall = (route: Route) =>
  ['xhr', 'fetch'].includes(route.request().resourceType()) && !route.request().url().includes('/sandbox/');

const routeOf = (page: Page) => page.evaluate(() => location.hash.slice(2));

/** Nobody sees a closed sheet, which waits below the window, or what another page covers. */
async function isInView(page: Page, what: ReturnType<Step['sees']>) {
  const box = (await what.isVisible()) && (await what.boundingBox());
  if (!box || box.y < 0 || box.y + box.height > page.viewportSize()!.height) return false;
  return what.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    return element.contains(top) || !!top?.contains(element);
  });
}

/** Walks a road like a patient customer: does the next thing that she can, and tries again when nothing comes of it. */
export async function walk(town: Town, { phone, steps, isDone }: Road, cut?: Cut, picture?: string): Promise<Walk> {
  const told = new Map<string, string>();
  const result: Walk = {
    isDone: false,
    seconds: 0,
    told,
    repeats: 0,
    errors: [],
    calls: [],
    cuts: 0,
    end: '',
    books: '',
  };
  const intercept = async (route: Route, on: Page) => {
    // What the start needs is cut on the roads without steps.
    if (!isCall(route) || done.size < Math.min(steps.length, 1)) return route.continue();
    const name = nameOf(route);
    result.calls.push(name);
    if (!cut?.isMeant(name, route.request().postData() ?? '')) return route.continue();
    result.cuts += 1;
    busy = Infinity;
    return cut.how(route, on).finally(() => {
      busy = Date.now();
    });
  };
  const prepare = async (page: Page) => {
    page.on('pageerror', ({ message }) => result.errors.push(message));
    // The company that takes cards goes by another name.
    const provider = `${town.operator.url.replace('127.0.0.1', 'localhost')}/provider/**`;
    // A call that is under way when the page closes fails, and that doesn't matter.
    for (const address of [`${town.operator.url}/**`, provider])
      await page.route(address, (route) => intercept(route, page).catch(() => undefined));
    // Nobody looks at the streets, and to draw them takes longer than all the rest.
    const streets = { type: 'FeatureCollection', features: [] };
    await page.route('**/sandbox/town.geojson', (route) => route.fulfill({ json: streets }));
  };

  town.operator.reset();
  const books = openBooks(town);
  /** When each step was last done, and on which page: the next one may have a button of the same name. */
  const done = new Map<Step, { time: number; on: string }>();
  const start = Date.now();
  /** When something was last to be done, or still under way. */
  let busy = start;
  const page = await town.phone({ ...phone?.(town), prepare });

  async function read() {
    for (const notice of await page.locator(NOTICES).allInnerTexts()) {
      const text = notice.replace(/\s+/g, ' ').trim();
      if (text && !told.has(text)) told.set(text, books());
    }
  }

  /** When she came to the page that she sees. */
  const visit = { on: '', since: 0 };

  async function act() {
    const on = await routeOf(page);
    if (on !== visit.on) Object.assign(visit, { on, since: Date.now() });
    const alert = page.locator('dialog[open] button').last();
    if (await alert.isVisible()) {
      await read();
      return alert.click({ timeout: 1000 });
    }
    for (const step of steps) {
      if (step.when?.(town) === false || !(await isInView(page, step.sees(page)))) continue;
      const last = done.get(step);
      const isAgain = last?.on === on;
      busy = Math.max(busy, Date.now());
      const isBack = isAgain && last.time < visit.since;
      const waits = isBack ? BACK_AGAIN : (step.waits ?? WAITS);
      if (isAgain && Date.now() - (isBack ? visit.since : last.time) < waits * 1000) return undefined;
      if ((!step.does && (await step.sees(page).isDisabled())) || (await isDone(page, town))) return undefined;
      if (isAgain) result.repeats += 1;
      done.set(step, { time: Date.now(), on });
      return step.does ? step.does(page, town) : step.sees(page).click({ timeout: 2000 });
    }
    return undefined;
  }

  page.setDefaultTimeout(3000);
  // A toast goes while she looks for the next step.
  const reading = setInterval(() => void read().catch(() => undefined), LOOK_EVERY * 2);
  const patience = (cut?.patience ?? PATIENCE) * 1000;
  const isPatient = () => Date.now() - start < patience && Date.now() - busy < NOTHING_TO_DO * 1000;
  while (!result.isDone && isPatient()) {
    // What she saw may be gone before she presses it.
    result.isDone = await isDone(page, town).catch(() => false);
    if (!result.isDone) await act().catch(() => undefined);
    await page.waitForTimeout(LOOK_EVERY);
  }
  result.seconds = Math.round((Date.now() - start) / 1000);
  if (cut) await page.waitForTimeout(AFTERWARDS);
  clearInterval(reading);
  await read().catch(() => undefined);
  result.end = await routeOf(page).catch(() => '');
  result.books = books();
  if (picture && !result.isDone) await page.screenshot({ path: picture, timeout: 10_000 }).catch(() => undefined);
  await page.context().close();
  return result;
}
