import { GeneralActionTypes as General } from '../actionTypes';
import { paymentSettings } from './paymentSettings';

const card = (creditCardToken: string, isDefault: boolean, isActive: boolean) => ({
  creditCardToken,
  isDefault,
  isActive,
  creditValidity: '1230',
});

const load = () => {
  const cards = [card('main', true, true), card('second', false, true), card('off', false, false)];
  const user = { accountDetails: { accountId: 1, creditCardList: cards } };
  return { cards, state: paymentSettings(undefined, { type: General.GET_CREDITCARDS, user }) };
};

const { PAYMENT_TOGGLE_ACTIVE: toggle, SET_DEFAULT_CARD: makeDefault } = General;

it.each([
  ['the default card can’t be switched off', toggle, 'main', 'main*', 'main second', false],
  ['another card can', toggle, 'second', 'main*', 'main', true],
  ['and a valid one on', toggle, 'off', 'main*', 'main second off', true],
  ['an active card becomes the default', makeDefault, 'second', 'second*', 'main second', true],
  ['an inactive one does not', makeDefault, 'off', 'main*', 'main second', false],
  ['the default stays the default', makeDefault, 'main', 'main*', 'main second', false],
])('%s', (_what, type, token, expectedDefault, expectedActive, isEditingMode) => {
  const { cards, state } = load();
  const sent = cards.find(({ creditCardToken }) => creditCardToken === token);
  const after = paymentSettings(state, { type, data: sent });

  // Whoever sends the action reads the outcome from the record in it.
  const names = (flag: 'isDefault' | 'isActive') =>
    cards.filter((each) => each[flag]).map((each) => each.creditCardToken);
  expect(`${names('isDefault')}*`).toBe(expectedDefault);
  expect(names('isActive').join(' ')).toBe(expectedActive);
  expect(after.isEditingMode).toBe(isEditingMode);
  expect(after.user).not.toBe(state.user);
});

it.each([
  ['user', null],
  ['list', { accountDetails: null }],
  ['such card', { accountDetails: { accountId: 1, creditCardList: [card('main', true, true)] } }],
])('changes nothing without a %s', (_what, user) => {
  const state = paymentSettings(undefined, { type: General.GET_CREDITCARDS, user });
  for (const type of [toggle, makeDefault]) {
    expect(paymentSettings(state, { type, data: card('gone', false, true) })).toBe(state);
  }
});
