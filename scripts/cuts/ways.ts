import type { Route } from 'playwright-core';

const LATE = 20_000;

/** Without it a browser takes a refusal for a lost connection. */
const headersFor = (route: Route) => ({ 'access-control-allow-origin': route.request().headers().origin ?? '*' });

const answer = (status: number, body = '') => (route: Route) =>
  route.fulfill({ status, body, contentType: 'text/html', headers: headersFor(route) });

/** What can befall one call. */
export const ways = {
  /** The line breaks before the operator hears of it. */
  before: (route: Route) => route.abort('connectionreset'),
  /** The operator has acted, but nobody learns of it. */
  async after(route: Route) {
    await route.fetch();
    await route.abort('connectionreset');
  },
  500: answer(500),
  401: answer(401),
  rubbish: answer(200, '<html>Welcome to our hotel</html>'),
  /** A gateway gives up on the operator, who has acted. */
  async 504(route: Route) {
    await route.fetch();
    await answer(504, '<html>Gateway Time-out</html>')(route);
  },
  async late(route: Route) {
    await new Promise((done) => setTimeout(done, LATE));
    await route.continue();
  },
};

export type Way = keyof typeof ways;
