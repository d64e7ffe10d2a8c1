import type { Page, Route } from 'playwright-core';

import { wait } from '../../src/platform/wait';

const LATE = 20_000;
const TUNNEL = 45_000;

/** Without it a browser takes a refusal for a lost connection. */
const headersFor = (route: Route) => ({ 'access-control-allow-origin': route.request().headers().origin ?? '*' });

const answer =
  (status: number, body = '', contentType: string | undefined = 'text/html') =>
  (route: Route) =>
    route.fulfill({ status, body, contentType, headers: headersFor(route) });

const JSON_TYPE = 'application/json';
const LOGIN_PAGE = '<html>Welcome to our hotel</html>';

type How = (route: Route, page: Page) => Promise<unknown>;

const afterwards =
  (how: How): How =>
  async (route, page) => {
    await route.fetch();
    await how(route, page);
  };

/** Whoever is annoyed closes the app, which hears nothing any more, and opens it again. */
const restart: How = (_, page) => page.reload();

/** What can befall one call. */
export const ways = {
  /** The line breaks before the operator hears of it. */
  before: (route) => route.abort('connectionreset'),
  /** The operator has acted, but nobody learns of it. */
  after: afterwards((route) => route.abort('connectionreset')),
  500: answer(500),
  401: answer(401),
  /** Too many requests. */
  429: answer(429),
  /** A code that nobody knows. */
  refused: answer(400, '4999', JSON_TYPE),
  /** A hotel's network wants its guests to log in: with a page, a page without a type, a plain text. */
  page: answer(200, LOGIN_PAGE),
  untyped: (route) => route.fulfill({ status: 200, body: LOGIN_PAGE, headers: headersFor(route) }),
  text: answer(200, 'Please log in', 'text/plain'),
  /** The operator has acted, but says nothing of use. */
  null: afterwards(answer(200, 'null', JSON_TYPE)),
  '{}': afterwards(answer(200, '{}', JSON_TYPE)),
  empty: afterwards(answer(200, '', JSON_TYPE)),
  /** A gateway gives up on the operator, who has acted. */
  504: afterwards(answer(504, '<html>Gateway Time-out</html>')),
  async late(route) {
    await wait(LATE);
    await route.continue();
  },
  /** The operator acts at once, and the answer takes its time. */
  async lateAfter(route) {
    const response = await route.fetch();
    await wait(LATE);
    await route.fulfill({ response });
  },
  /** A proxy repeats the call: the operator gets it twice, the app hears the second answer. */
  twice: afterwards(async (route) => route.fulfill({ response: await route.fetch() })),
  /** The app is closed before the operator hears of it, or before the answer. */
  closedBefore: restart,
  closedAfter: afterwards(restart),
  /** The operator acts, and then there is no network for a while. */
  tunnel: afterwards(async (route, page) => {
    await page.context().setOffline(true);
    await route.abort();
    await wait(TUNNEL);
    await page.context().setOffline(false);
  }),
} satisfies Record<string, How>;

export type Way = keyof typeof ways;
