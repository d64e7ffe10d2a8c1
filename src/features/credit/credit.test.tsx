import { screen } from '@testing-library/react-native';

import type { Fault } from '../../../sandbox/faults';
import { texts } from '../../../sandbox/texts';
import { draw } from '../../components/testing';
import { noInternet } from '../../core/noInternet';
import { scriptedApp, until } from '../../data/scripted/app';
import { given } from '../../platform/kit';
import { scripted } from '../../platform/scripted';
import { CreditActionTypes, dispatch, getState } from '../../store';
import { couponChange, onApply } from './coupon/actions';
import { getAllCreditDetails } from './creditDetails';
import { openOffer } from './openOffer';
import { CreditPunchCard } from './punchCard/CreditPunchCard';
import { voucherLook } from './vouchers/voucherLook';

const app = scriptedApp();
const { en } = texts;

const typed = () => getState().referral.couponCode;

it.each<[string, string, Fault['kind'] | undefined, boolean, string, number]>([
  ['good', 'welcome', undefined, true, '', 60],
  ['used, though its answer was lost', 'welcome', 'gateway', true, '', 60],
  ['used, though its second answer refuses it', 'welcome', 'twice', true, '', 60],
  ['never sent', 'welcome', 'cutBefore', false, 'welcome', 40],
  ['refused', 'wrong', undefined, false, '', 40],
])('takes or refuses a coupon that is %s', async (_, code, kind, isValid, left, credit) => {
  await app.enter(app.maya);
  if (kind) app.operator.fail({ call: 'CheckCoupon', kind });
  dispatch(couponChange(null));
  // The keyboard's key and the button, one after the other.
  await Promise.all([dispatch(onApply(code)), dispatch(onApply(typed()))]);
  if (isValid) await dispatch(onApply(typed()));
  expect(app.count('/GetUser/CheckCoupon')).toBe(1);
  expect([getState().referral.couponValid, typed(), app.maya.credit]).toEqual([isValid, left, credit]);
  expect(getState().referral.couponMessage === noInternet().message).toBe(kind === 'cutBefore');
});

it.each(['true', 'ok', ''])(
  'takes a coupon for good when the server says "%s", though no credit came',
  async (code) => {
    await app.enter(app.maya);
    app.operator.fail({ call: 'CheckCoupon', kind: 'refuse', status: 200, code });
    await dispatch(onApply('welcome'));
    expect([getState().referral.couponValid, typed()]).toEqual([true, '']);
  },
);

it('gives credit for a coupon to whoever has none yet, once the server can tell', async () => {
  await app.enter(app.maya);
  app.maya.credit = 0;
  app.operator.fail({ call: 'GetCustomerDC', kind: 'refuse', status: 500 });
  await dispatch(onApply('welcome'));
  expect([getState().referral.couponMessage, typed()]).toEqual([noInternet().message, 'welcome']);
  await dispatch(onApply('welcome'));
  expect([getState().referral.couponValid, app.maya.credit]).toEqual([true, 20]);
});

it('shows nobody what another member has', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'GetCustomerDCLines', kind: 'delay', milliseconds: 200 });
  dispatch(getAllCreditDetails());
  await app.enter(app.dan);
  app.dan.credit = 7;
  dispatch(getAllCreditDetails());
  await new Promise((done) => setTimeout(done, 400));
  const { creditTotal, vouchers } = getState().creditReducer;
  expect([creditTotal, vouchers.current.map(({ balanceWithSymbol }) => balanceWithSymbol)]).toEqual([7, ['₪5', '₪2']]);
});

it('opens the page of an offer, which is gone then, unless it is pinned', async () => {
  await app.enter(app.maya);
  dispatch(getAllCreditDetails());
  const offers = () => getState().creditReducer.brazeCredits;
  await until(() => offers().length === 3);
  const [pinned, other] = offers();
  await dispatch(openOffer(pinned));
  await dispatch(openOffer({ ...other, openURLInWebView: false }));
  await until(() => offers().length === 2);
  expect(offers()[0].id).toBe(pinned.id);
  expect(scripted.opened).toEqual([other.url]);
  expect(given.slice(-2).map(({ what }) => what)).toEqual(['card dismissed', 'card clicked']);
});

it.each([
  [5, 4, 4, [], true],
  [5, 2, 2, ['3', '4'], false],
  [9, 12, 4, [], false],
  [1, undefined, 0, ['1', '2', '3', '4'], true],
])('counts of %i rides %s as done', (punchCardMaxValue, punchCardCounter, done, left, isNextFree) => {
  app.configure();
  dispatch({
    type: CreditActionTypes.GET_PUNCH_CARD_DETAILS,
    punchCardDetails: { punchCardMaxValue, punchCardCounter },
  });
  draw(<CreditPunchCard />, app);
  expect(screen.queryAllByLabelText('Ride collected')).toHaveLength(done);
  expect(['1', '2', '3', '4'].filter((number) => screen.queryByText(number))).toEqual(left);
  expect(!!screen.queryByText(en.credit_next_ride_free_v2)).toBe(isNextFree);
});

it.each([
  [0, undefined, 'joker', '#ff2a7f'],
  [1, 1, 'cara2a', '#1f1f68'],
  [1, 5, 'cara2b', '#ff2a7f'],
  [1, 0, 'cara2a', '#ff2a7f'],
  [2, 5, 'moped', '#9100e9'],
])('draws a voucher for vehicles of type %i in fleet %s like %s in %s', (vType, fleettype, svg, color) => {
  expect(voucherLook({ vType, fleettype })).toEqual({ svg, color });
});
