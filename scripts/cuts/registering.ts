import { NEWCOMER, stepsOfNewcomer } from '../../e2e/newcomer';
import type { Town } from '../../e2e/phone';
import { registrations, STATES } from '../../sandbox/world/registrations';
import { button, isAt, words, type Road } from './road';
import { signingIn } from './signingIn';

const CAR = 1156;

const isAccepted = ({ operator }: Town) =>
  [...registrations(operator.world).values()].some(({ state }) => state.registrationStageTypeId === STATES.accepted);

/** From a guest's wish for a car to the first login. */
export const registering: Road = {
  steps: [
    { sees: button('btn_credit_card_regisrtation') },
    {
      // The emptied form is ready where a card was taken that the operator hasn't heard of.
      sees: (page) =>
        page
          .getByRole('button', { name: words.onfido_payment_method_main_button, exact: true, disabled: false })
          .last(),
      waits: 7,
    },
    ...signingIn(() => NEWCOMER),
    // Whose app was closed at the very end has an account by now.
    { sees: (page) => page.getByText(words.join_login_banner_login).first(), when: isAccepted, waits: 7 },
    ...stepsOfNewcomer(words)
      .reverse()
      .map(({ sees, does }) => ({ sees, does, waits: 7 })),
    { sees: button('onfido_pre_onboarding_main_button') },
    { sees: button('reserve_button'), waits: 7 },
    { sees: (page) => page.getByTestId(`a2B ${CAR}`), waits: 6 },
  ],
  isDone: async (page, town) =>
    isAccepted(town) &&
    (await isAt(page, 'main')) &&
    !(await page.getByText(words.join_login_banner_login).isVisible()),
};
