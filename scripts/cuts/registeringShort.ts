import { stepsOfNewcomer } from '../../e2e/newcomer';
import { registering } from './registering';
import { words, type Road } from './road';
import { signingIn } from './signingIn';

const PHONE = '612 345 671';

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
    ...stepsOfNewcomer(words, PHONE)
      .filter(({ route }) => /Qualified|payment|personal|phone/.test(route))
      .reverse()
      .map(({ sees, does }) => ({ sees, does, waits: 9 })),
    { sees: (page) => page.getByText(words.join_login_banner_login) },
  ],
  isDone: registering.isDone,
};
