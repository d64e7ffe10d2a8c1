import { act, screen, waitFor } from '@testing-library/react-native';

import type { Fault } from '../../../../sandbox/faults';
import { texts } from '../../../../sandbox/texts';
import { invoicesOf } from '../../../../sandbox/world/books';
import type { Customer } from '../../../../sandbox/world/customers';
import { draw } from '../../../components/testing';
import { UserRepository } from '../../../data';
import { LOST, scriptedApp } from '../../../data/scripted/app';
import { wait } from '../../../platform/wait';
import { dispatch, getState, MonthlyWaiverActionTypes } from '../../../store';
import { cancelMonthlyWaiver, getMonthlyWaiverData, purchaseMonthlyWaiver } from './monthlyWaiver';
import { MonthlyWaiverBanners } from './MonthlyWaiverBanners';

const app = scriptedApp();
const { en } = texts;

const state = () => getState().MonthlyWaiverReducer;
const months = (customer: Customer) =>
  invoicesOf(app.operator.world, customer).filter(({ lines }) => lines.some((line) => line.includes('Cover'))).length;

async function buy() {
  const { monthlyWaiverLogId, price } = state();
  await dispatch(purchaseMonthlyWaiver(monthlyWaiverLogId, price!.waiverId!, en));
}

it.each<[string, () => Customer, Fault['kind'] | undefined, boolean]>([
  ['bought', () => app.maya, undefined, true],
  ['bought, though the answer was lost', () => app.maya, 'gateway', true],
  ['bought, though its second answer refuses it', () => app.maya, 'twice', true],
  ['lost on its way, and asked for again', () => app.maya, 'cutBefore', false],
  ['renewed, though the answer was lost', () => app.people.noa, 'gateway', true],
])('takes the money for cover that is %s once', async (_, customer, kind, isAtOnce) => {
  await app.enter(customer());
  await dispatch(getMonthlyWaiverData());
  if (kind) app.operator.fail({ call: 'PurchaseMonthlyWaiver', kind });
  await buy();
  expect([state().waiverState === 1, app.told.includes(LOST)]).toEqual([isAtOnce, !isAtOnce]);
  if (!isAtOnce) await buy();
  expect([state().waiverState, months(customer())]).toEqual([1, 1]);

  app.operator.fail({ call: 'CancelMonthlyWaiver', kind: kind === 'twice' ? kind : 'gateway' });
  await dispatch(cancelMonthlyWaiver(en));
  expect(state().waiverState).toBe(2);
});

it('accepts cover that was bought by another phone meanwhile', async () => {
  await app.enter(app.maya);
  await dispatch(getMonthlyWaiverData());
  await UserRepository.purchaseMonthlyWaiver(null, state().price!.waiverId!);
  await buy();
  expect([state().waiverState, months(app.maya), app.told.at(-1)]).toEqual([
    1,
    1,
    `${en.monthly_waiver_buy_toaster_title}: ${en.monthly_waiver_buy_toaster_body}`,
  ]);
});

it('asks once about cover who may have none, and everybody else until there is an answer, and when it is over', async () => {
  const visit = async () => {
    const { unmount } = draw(<MonthlyWaiverBanners />, app);
    await waitFor(() => expect(state().isLoading).toBe(false));
    unmount();
  };
  await app.enter(app.maya);
  app.operator.fail({ call: 'GetMonthlyWaiverData', kind: 'refuse', code: 4448 });
  await visit();
  await visit();
  expect([state().waiverState, app.count('/Billing/GetMonthlyWaiverData')]).toEqual([false, 1]);

  dispatch({ type: MonthlyWaiverActionTypes.GET_MONTHLY_WAIVER_DATA_FAIL, waiverState: null });
  app.operator.fail({ call: 'GetMonthlyWaiverData', kind: 'cutBefore' });
  await visit();
  expect(state().waiverState).toBeNull();
  await visit();
  expect(state().waiverState).toBe(2);

  const ranOut = { waiverState: 1, dueDate: '2020-02-05T10:00:00', monthlyWaiverLogId: 1, price: null, statusCode: 0 };
  dispatch({ type: MonthlyWaiverActionTypes.GET_MONTHLY_WAIVER_DATA_SUCCESS, ...ranOut });
  await visit();
  expect(state().waiverState).toBe(2);
});

it('sells one month to who opens the account again on the last day, while a renewal is under way', async () => {
  await app.enter(app.people.noa);
  await dispatch(getMonthlyWaiverData());
  const lastDay = { ...state(), dueDate: '2020-02-05T00:00:00' };
  dispatch({ type: MonthlyWaiverActionTypes.GET_MONTHLY_WAIVER_DATA_SUCCESS, ...lastDay });
  app.operator.fail({ call: 'PurchaseMonthlyWaiver', kind: 'delay', milliseconds: 1000 });
  const first = buy();
  draw(<MonthlyWaiverBanners />, app);
  await act(() => wait(500));
  await act(() => Promise.all([first, buy()]));
  expect(app.count('PurchaseMonthlyWaiver')).toBe(1);
});

it.each<[number, object | null, string | undefined]>([
  [1, {}, en.monthly_waiver_renew_banner_title],
  [2, { price: '₪30' }, en.monthly_waiver_offer_banner_title],
  [2, { price: 0 }, undefined],
  [2, null, en.monthly_waiver_offer_banner_title],
  [3, {}, `${en.monthly_waiver_expires_banner_subtitle}Feb 5, 2030`],
  [4, {}, undefined],
])('in state %i, at the price %j, says "%s" in the account', (waiverState, price, expected) => {
  app.configure();
  dispatch({
    type: MonthlyWaiverActionTypes.GET_MONTHLY_WAIVER_DATA_SUCCESS,
    ...{ waiverState, price, dueDate: '2030-02-05T10:00:00', monthlyWaiverLogId: null, statusCode: 0 },
  });
  draw(<MonthlyWaiverBanners />, app);
  expect(screen.queryAllByRole('button')).toHaveLength(expected ? 1 : 0);
  if (expected) screen.getByText(expected);
});
