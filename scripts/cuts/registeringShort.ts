import type { Page } from 'playwright-core';

import { stepsOfNewcomer } from '../../e2e/newcomer';
import { registrations } from '../../sandbox/world/registrations';
import { registering } from './registering';
import { words, type Road } from './road';
import { signingIn } from './signingIn';

const PHONE = '612 345 671';

const campaign = { registrationType: 'shortRegistration', region: 'quenza' };

const banner = (page: Page) => page.getByText(words.join_login_banner_login);

/** The app follows a link once. */
async function openLinkAgain(page: Page) {
  const address = new URL(page.url());
  address.searchParams.set('campaign', String(new URLSearchParams(campaign)));
  address.hash = '';
  await page.goto(address.href);
}

/** From the link that asks for a card alone. */
export const registeringShort: Road = {
  phone: () => ({
    edition: 'vantik.Tavro.ostrel',
    campaign,
  }),
  steps: [
    // What may become of a card.
    ...registering.steps.slice(0, 2),
    ...signingIn(() => PHONE),
    ...stepsOfNewcomer(words, PHONE)
      .filter(({ route }) => /Qualified|payment|personal|phone/.test(route))
      .reverse()
      .map(({ sees, does }) => ({ sees, does, waits: 9 })),
    { sees: banner, does: openLinkAgain, when: ({ operator }) => !registrations(operator.world).size, waits: 14 },
    { sees: banner },
  ],
  isDone: registering.isDone,
};
