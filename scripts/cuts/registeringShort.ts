import type { Page } from 'playwright-core';

import { agree, stepsOfNewcomer } from '../../e2e/newcomer';
import { registering } from './registering';
import { button, words, type Road } from './road';
import { signingIn } from './signingIn';

const PHONE = '612 345 671';
const number = (page: Page) => page.getByLabel(words.phone_verification_phone_number, { exact: true }).last();

/** From the link that asks for a card alone. */
export const registeringShort: Road = {
  phone: () => ({
    edition: 'vantik.Tavro.ostrel',
    campaign: { registrationType: 'shortRegistration', region: 'quenza' },
  }),
  steps: [
    // What may become of a card.
    ...registering.steps.slice(0, 2),
    ...signingIn(() => PHONE),
    ...stepsOfNewcomer(words)
      .filter(({ route }) => /Qualified|payment|personal/.test(route))
      .reverse()
      .map(({ sees, does }) => ({ sees, does, waits: 9 })),
    {
      sees: number,
      async does(page) {
        await number(page).fill(PHONE);
        await agree(page);
        await button('phone_verification_continue_button')(page).click();
      },
      waits: 7,
    },
    { sees: (page) => page.getByText(words.join_login_banner_login) },
  ],
  isDone: registering.isDone,
};
