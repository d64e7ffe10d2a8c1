import type { Route } from 'playwright-core';

const LATE = 20_000;

/** Without it a browser takes a refusal for a lost connection. */
const headersFor = (route: Route) => ({ 'access-control-allow-origin': route.request().headers().origin ?? '*' });

const answer =
  (status: number, body = '', contentType = 'text/html') =>
  (route: Route) =>
    route.fulfill({ status, body, contentType, headers: headersFor(route) });

const afterwards = (how: (route: Route) => Promise<unknown>) => async (route: Route) => {
  await route.fetch();
  await how(route);
};

/** What can befall one call. */
export const ways = {
  /** The line breaks before the operator hears of it. */
  before: (route: Route) => route.abort('connectionreset'),
  /** The operator has acted, but nobody learns of it. */
  after: afterwards((route) => route.abort('connectionreset')),
  500: answer(500),
  401: answer(401),
  rubbish: answer(200, '<html>Welcome to our hotel</html>'),
  /** The operator has acted, but says nothing of use. */
  null: afterwards(answer(200, 'null', 'application/json')),
  '{}': afterwards(answer(200, '{}', 'application/json')),
  /** A gateway gives up on the operator, who has acted. */
  504: afterwards(answer(504, '<html>Gateway Time-out</html>')),
  async late(route: Route) {
    await new Promise((done) => setTimeout(done, LATE));
    await route.continue();
  },
};

export type Way = keyof typeof ways;
