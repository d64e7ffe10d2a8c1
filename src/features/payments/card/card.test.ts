import { checks, type End } from '../../../../sandbox/world/cards';
import { http } from '../../../data';
import { LOST, scriptedApp, stopClocks, until } from '../../../data/scripted/app';
import { Actions } from '../../../navigation/service';
import { given } from '../../../platform/kit';
import { scripted } from '../../../platform/scripted';
import { dispatch, GeneralActionTypes, getState, GlobalActionTypes } from '../../../store';
import { askBank, bankPageLoaded, endAttempt, enterCard, keepWaitingCard } from './attempt';
import { formatCardNumber, isValidDorvianID, validateCard, validateCVV, validateName } from './cardNumber';
import type { HostName } from './hosts';
import { keepOnAccount } from './keepOnAccount';
import { closeCardPopups } from './popups';
import { readCards } from './readCards';
import type { Road } from './roads';
import { submitCard } from './submitCard';

const app = scriptedApp();
const kept: string[] = [];
const cards = () => app.maya.data.accountDetails!.creditCardList;
const providers = () => app.operator.url.replace('127.0.0.1', 'localhost');

beforeEach(async () => {
  endAttempt();
  kept.length = 0;
  await app.enter(app.maya);
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user: getState().db.user });
  stopClocks();
});

const rivhit = () => ({
  url: `${providers()}/provider/tokenise`,
  CreditboxToken: 'box',
  rivhit3Ds: { url: `${providers()}/provider/authenticate`, CreditboxToken: 'box' },
});
const gateway = () => ({ credoraxStoreURL: `${providers()}/provider/store` });

const enter = (host: HostName, road: Road, last: string, changes: object = {}) =>
  enterCard(
    host,
    road,
    {
      card: { cc: `4580 4580 4580 ${last}`, cvv: '987', month: '7', year: '2031', cardholdersName: 'Máya Oren' },
      payer: { cardholdersName: 'Máya Oren', customerToken: app.maya.token },
      gateway: gateway(),
      rivhit: rivhit(),
      registrationType: host === 'registration' ? 'long' : undefined,
      ...changes,
    },
    host === 'account' ? keepOnAccount : async ({ mask, validity }) => !!kept.push(`${mask} ${validity}`),
  );

/** The popup that is open. */
const popup = () => {
  const { onBoardingReducer: reg, paymentSettings: account } = getState();
  if (reg.isShowErrorPopup) return 'error';
  if (reg.isShowErrorAnotherCardPopup) return 'other card';
  if (account.failedAddCreditCard) return 'failure';
  return account.successfullyAdded ? 'success' : undefined;
};

async function popupAfter() {
  for (let time = 0; time <= 3000; time += 100) {
    if (popup()) return `${popup()} ${time}`;
    await jest.advanceTimersByTimeAsync(100);
  }
  return undefined;
}

const nothing = { gateway: {}, rivhit: { CreditboxToken: 'box' } };

it.each<[Road, string, string | undefined, string, object?]>([
  ['credorax', '1111', undefined, 'success 2000'],
  ['credorax', '0005', 'error 500', 'failure 1100'],
  ['credorax', '0006', 'error 500', 'failure 1100'],
  ['credorax', '0051', 'other card 500', 'other card 500'],
  ['credorax', '1111', 'error 1000', 'failure 2000', nothing],
  ['rivhit3Ds', '1111', undefined, 'success 2000'],
  ['rivhit3Ds', '0005', 'error 1000', 'failure 2000'],
  ['rivhit3Ds', '1111', 'error 1000', 'failure 2000', nothing],
  ['rivhit', '1111', undefined, 'success 2000'],
  ['rivhit', '0000', 'error 1000', 'failure 2000'],
  ['rivhit', '1111', 'error 1000', 'failure 2000', nothing],
])(
  '%s takes a card that ends in %s: %s in a registration, %s on the account',
  async (road, last, registering, account, changes = {}) => {
    await enter('registration', road, last, changes);
    expect([await popupAfter(), kept]).toEqual([registering, registering ? [] : ['4580 **** **** 1111 0731']]);
    dispatch(closeCardPopups());
    app.sent.length = 0;
    await enter('account', road, last, changes);
    expect([await popupAfter(), cards().length]).toEqual([account, account.startsWith('success') ? 3 : 2]);
    if (changes === nothing) expect(app.sent).toEqual([]);
  },
);

it.each<[Road, End, string, number]>([
  ['credorax', 'pass', 'success', 1],
  ['rivhit3Ds', 'pass', 'success', 0],
  ['credorax', 'refuse', 'error', 0],
  ['rivhit3Ds', 'other', 'other card', 0],
])('%s: the customer leaves the bank by "%s" after forty minutes', async (road, end, shown, updates) => {
  await enter('account', road, '0002');
  expect(getState().paymentSettings.threedsAcsUrl).toMatch(/\/provider\/bank\//);
  const [[, check]] = checks(app.operator.world);
  check.end = end;
  jest.setSystemTime(Date.now() + 40 * 60_000);
  // As when the app opens before the phone has its network back.
  app.operator.fail({ call: 'getPaymentNotificationResult', kind: 'cutBefore' });
  await askBank();
  expect([popup(), getState().paymentSettings.threedsAcsUrl]).toEqual([undefined, expect.any(String)]);
  await askBank();
  await until(() => end !== 'pass' || cards().length === 3);
  await jest.advanceTimersByTimeAsync(2100);
  expect([popup(), getState().paymentSettings.threedsAcsUrl, app.count('/GetUser/Update')]).toEqual([
    shown,
    null,
    updates,
  ]);
});

it.each<[Road, End | undefined, string[], number]>([
  ['credorax', 'pass', ['Done: Your card was added.'], 3],
  ['rivhit3Ds', 'pass', ['Done: Your card was added.'], 3],
  ['credorax', 'refuse', ['That didn’t work: The card couldn’t be added.'], 2],
  ['rivhit3Ds', undefined, [], 2],
])('%s: the customer is back on the map when the bank says "%s"', async (road, end, toasts, known) => {
  app.configure();
  Actions.addCreditCard();
  await enter('account', road, '0002');
  const [[, check]] = checks(app.operator.world);
  check.end = end;
  Actions.pop();
  app.told.length = 0;
  jest.setSystemTime(Date.now() + 6 * 60_000);
  await askBank();
  await until(() => cards().length === known);
  await jest.advanceTimersByTimeAsync(2100);
  await until(() => getState().paymentSettings.user?.accountDetails?.creditCardList?.length === known);
  expect([app.told, popup()]).toEqual([toasts, undefined]);
});

it('lets a newcomer who went a page back meanwhile press again, and stores her card when she returns', async () => {
  Actions.paymentMethodLong();
  const entering = enter('registration', 'rivhit', '1111');
  Actions.pop();
  await entering;
  expect([kept.length, getState().onBoardingReducer.isLoading]).toEqual([0, false]);
  Actions.paymentMethodLong();
  await keepWaitingCard();
  expect(kept.length).toBe(1);
});

it('gives up a check of which the server knows nothing for five minutes', async () => {
  await enter('account', 'credorax', '0002');
  jest.setSystemTime(Date.now() + 6 * 60_000);
  jest.spyOn(http, 'request').mockResolvedValueOnce({ status: 204, data: '' });
  await askBank();
  expect([popup(), getState().paymentSettings.threedsAcsUrl]).toEqual(['error', null]);
});

it('stores a card that the bank has passed, also when the answer names no number', async () => {
  await enter('account', 'credorax', '0002');
  const answer = { success: true, mask: null, token: 'token', expiration: '0731' };
  jest.spyOn(http, 'request').mockResolvedValueOnce({ status: 200, data: answer });
  await askBank();
  expect([await popupAfter(), cards().length]).toEqual([expect.stringContaining('success'), 3]);
});

it('stores a card once, whatever gets lost or pressed twice, and keeps its number nowhere', async () => {
  app.operator.fail({ call: 'tokenise', kind: 'cutAfter' });
  await enter('account', 'rivhit', '1111');
  app.operator.fail({ call: 'Update', kind: 'cutBefore' });
  await enter('account', 'rivhit', '1111');
  expect([app.told, popup(), cards().length]).toEqual([[LOST, LOST], undefined, 2]);
  app.operator.fail({ call: 'Update', kind: 'cutAfter' });
  Actions.STSpaymentMethod();
  await keepWaitingCard();
  expect([await popupAfter(), cards().length, app.count('/provider/tokenise')]).toEqual(['success 2000', 3, 2]);
  await Promise.all([enter('account', 'rivhit', '2222'), enter('account', 'rivhit', '2222')]);
  expect(cards().length).toBe(4);
  // On a poor line the look for it gets lost, too. The customer goes to another page, comes back, and types it once more.
  app.operator.fail({ call: 'Update', kind: 'cutAfter' });
  app.operator.fail({ call: '/GetUser/Get', kind: 'cutBefore' });
  await enter('account', 'rivhit', '3333');
  await dispatch(readCards());
  // An empty answer doesn't tell that the card isn't there.
  app.operator.fail({ call: '/GetUser/Get', kind: 'refuse', status: 200, code: '' });
  await enter('account', 'rivhit', '3333');
  await enter('account', 'rivhit', '3333');
  expect(cards().length).toBe(5);
  const left = JSON.stringify([
    getState(),
    [...scripted.stored],
    [...scripted.secrets],
    given,
    app.sent,
    (console.warn as jest.Mock).mock.calls,
  ]);
  // Times and identifiers may hold these digits, but only among other characters.
  expect(left).not.toMatch(/4580 ?4580|["'=]987(?!\w)/);
});

it('groups a number as on its card, and lets the code and the name fit it', () => {
  const typed = ['12a34', '378282246310005', '3600', '4580458045801111', '45804580458011112'];
  expect(typed.map((text) => Object.values(formatCardNumber(text)))).toEqual([
    ['1234 ', 19],
    ['3782 822463 10005', 17],
    ['3600 ', 16],
    ['4580 4580 4580 1111', 19],
    ['4580 4580 4580 1111'],
  ]);
  const amex = '3782 822463 10005';
  const verdicts = [
    validateCVV('123', amex),
    validateCVV('1234', amex),
    validateCVV('123', '4580'),
    validateCVV('', amex),
  ];
  expect(verdicts).toEqual(['error', null, null, null]);
  expect([null, 'Maya Oren', 'Maya', ''].map(validateName)).toEqual([null, null, 'error', 'error']);
  const right = ['', amex, '3056 930902 5904', '4580 4580 4584 1111', '4580 4580 4588 0002'];
  const wrong = ['4580 ', '4580 4580 4585 1111', '4580 4580 4548 1111', '0000 0000 000'];
  expect([right.map(validateCard), wrong.map(validateCard)]).toEqual([right.map(() => null), wrong.map(() => 'error')]);
  expect(['000000000', ' 200000008 ', '200000009', 18].map(isValidDorvianID)).toEqual([true, true, false, false]);
});

it('sends nothing without an account', async () => {
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user: { ...getState().db.user, accountDetails: null } });
  app.sent.length = 0;
  await enter('account', 'rivhit', '1111');
  expect([await popupAfter(), app.sent]).toEqual(['failure 2000', []]);
});

it('finds the account for a card after a login that couldn’t bring it', async () => {
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user: null });
  app.configure({ rivhit: rivhit(), rivhit3DsFlag: false });
  const card = { cc: '4580 4580 4580 1111', cvv: '987', month: '7', year: '2031', cardholdersName: 'Máya Oren' };
  await dispatch(submitCard({ host: 'account', keep: keepOnAccount, card }));
  expect([await popupAfter(), cards().length]).toEqual(['success 2000', 3]);
});

it('goes on with a registration from its own page, with the card that the bank has passed meanwhile', async () => {
  Actions.paymentMethodLong();
  await enter('registration', 'rivhit3Ds', '0002');
  const [[, check]] = checks(app.operator.world);
  check.end = 'pass';
  Actions.faq();
  await askBank();
  expect([kept, popup()]).toEqual([[], undefined]);
  Actions.paymentMethodLong();
  await keepWaitingCard();
  await keepWaitingCard();
  expect([kept, getState().onBoardingReducer.isLoading]).toEqual([['4580 **** **** 0002 0731'], false]);
});

it('ignores the answer about an older card, or for another member', async () => {
  await enter('account', 'rivhit3Ds', '0002');
  const [[, first]] = checks(app.operator.world);
  first.end = 'refuse';
  bankPageLoaded();
  const asking = askBank();
  await enter('account', 'rivhit3Ds', '0002');
  await asking;
  expect([popup(), getState().paymentSettings.threedsAcsUrl]).toEqual([undefined, expect.stringContaining('/bank/')]);

  const [, [, second]] = checks(app.operator.world);
  second.end = 'refuse';
  await app.enter(app.dan);
  dispatch({ type: GlobalActionTypes.USER_SWITCHED });
  await askBank();
  expect([popup(), getState().paymentSettings.threedsAcsUrl]).toEqual([undefined, null]);
});
