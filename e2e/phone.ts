import type { Browser, Page } from 'playwright-core';

import { startOperator, type Operator } from '../sandbox/server';
import { people, type Customer } from '../sandbox/world/customers';
import { openBrowser, PHONE } from '../scripts/browser';
import { storedUsers } from '../scripts/storedUsers';

/** The region of the main edition. */
const HOME_REGION = 101;

export const languages = { en: 'en-GB', he: 'he-IL', es: 'es-ES' };

export interface PhoneOptions {
  language?: keyof typeof languages;
  /** The bundle identifier of the edition. */
  edition?: string;
  /** With false, the app was never opened on this phone. */
  knowsApp?: boolean;
  /** With true, the phone shows no movements, as some people ask of theirs. */
  isStill?: boolean;
  /** A customer who has signed in on this phone before. */
  customer?: Customer;
  /** A link that opens the app. */
  link?: string;
  /** What a link of the attribution service tells the app. */
  campaign?: Record<string, string>;
  /** Prepares the page before the app opens. */
  prepare?: (page: Page) => Promise<unknown>;
}

/** A town with its operator, and phones on which the exported app runs. */
export class Town {
  operator!: Operator;
  private browser!: Browser;

  async open() {
    this.operator = await startOperator({ app: 'dist/web' });
    this.browser = await openBrowser();
    return this;
  }

  async close() {
    await this.browser.close();
    await this.operator.close();
  }

  /** The customers that the operator knows, by name. */
  get people() {
    return people(this.operator.world);
  }

  /** Cuts the network of all phones, or brings it back. */
  cutNetwork(offline: boolean) {
    return fetch(`${this.operator.url}/sandbox/network`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ offline }),
    });
  }

  async phone({
    language = 'en',
    edition = 'vantik.Tavro',
    knowsApp = true,
    isStill = false,
    customer,
    link = '',
    campaign = {},
    prepare,
  }: PhoneOptions = {}): Promise<Page> {
    const context = await this.browser.newContext({
      viewport: PHONE,
      locale: languages[language],
      hasTouch: true,
      reducedMotion: isStill ? 'reduce' : 'no-preference',
    });
    if (knowsApp) {
      const user = customer && storedUsers(this.operator, customer, HOME_REGION);
      await context.addInitScript((stored) => {
        if (localStorage.length) return;
        localStorage.setItem('Admin', '{}');
        localStorage.setItem('isFirstInstall', 'false');
        if (stored) localStorage.setItem('User1', stored);
      }, user);
    }
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(error));
    await prepare?.(page);
    const query = new URLSearchParams({ edition, link, campaign: String(new URLSearchParams(campaign)) });
    await page.goto(`${this.operator.url}/app/?${query}`);
    return page;
  }
}

/** The town for the journeys of one file. It is new for each of them. */
export function openTown() {
  const town = new Town();
  beforeAll(() => town.open());
  afterEach(() => town.operator.reset());
  afterAll(() => town.close());
  return town;
}

/** Waits until the app shows the screen of this route. */
export const arriveAt = (page: Page, route: string) =>
  page.waitForFunction((hash) => location.hash === hash, `#/${route}`, { timeout: 30_000 });

export const openRoute = (page: Page, name: string, params?: object) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('openroute', { detail })), { name, params });
