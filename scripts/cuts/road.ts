import type { Page } from 'playwright-core';

import type { PhoneOptions, Town } from '../../e2e/phone';
import { texts } from '../../sandbox/texts';

/** Something that a customer does as soon as she sees that she can. */
export interface Step {
  sees: (page: Page) => ReturnType<Page['locator']>;
  /** A press, unless told otherwise. */
  does?: (page: Page, town: Town) => Promise<unknown>;
  /** Whether she wants it, as things stand; always, unless told otherwise. */
  when?: (town: Town) => boolean;
  /** So many seconds she waits for what comes of it before she tries again. */
  waits?: number;
}

export interface Road {
  phone?: (town: Town) => PhoneOptions;
  /** What lies on top comes first. */
  steps: Step[];
  /** The customer has what she wanted. */
  isDone: (page: Page, town: Town) => Promise<boolean>;
}

export const words: Record<string, string> = texts.en;

export const named = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true }).last();
export const button = (key: string) => named(words[key]);
export const isAt = async (page: Page, route: string) => (await page.evaluate(() => location.hash)) === `#/${route}`;
export const maya = (town: Town) => town.people.maya;
