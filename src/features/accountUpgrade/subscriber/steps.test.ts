import { LOST, scriptedApp } from '../../../data/scripted/app';
import { dispatch, getState } from '../../../store';
import { createAndUpdate, finishUpgrade, pageAfter, steps } from './steps';

const app = scriptedApp();

const ella = () => app.people.ella;

it.each([
  { youngDriver: false, hasCard: true, asked: ['STSWelcome', 'STSpricePlan', 'STSpinCode'] },
  {
    youngDriver: true,
    hasCard: false,
    asked: ['STSWelcome', 'STSYoungDriver', 'STSpricePlan', 'STSpaymentMethod', 'STSpinCode'],
  },
])(
  'asks a customer (young: $youngDriver, with a card: $hasCard) only what is missing',
  async ({ youngDriver, hasCard, asked }) => {
    ella().data.drivingSettings.youngDriver = youngDriver;
    if (hasCard) ella().data.accountDetails!.creditCardList = app.maya.data.accountDetails!.creditCardList;
    await app.enter(ella());
    let page: keyof typeof steps = 'STSWelcome';
    const pages = [];
    for (; page !== 'STSretypePinCode'; page = pageAfter(page, getState())) pages.push(page);
    expect(pages).toEqual(asked);
  },
);

it.each(['cutAfter', 'twice'] as const)('ends an upgrade once, whatever becomes of its answer: %s', async (kind) => {
  ella().data.accountDetails!.creditCardList = app.maya.data.accountDetails!.creditCardList;
  await app.enter(ella());
  await dispatch(createAndUpdate('STSpricePlan', { PricePlanId: 2 }));
  await dispatch(createAndUpdate('STSpinCode', { pinCode: '0123' }));
  app.told.length = 0;
  app.operator.fail({ call: 'FinishUpgrade', kind });
  await dispatch(finishUpgrade());
  if (kind === 'cutAfter') {
    expect(app.told.splice(0)).toEqual([LOST]);
    await dispatch(finishUpgrade());
  }
  expect(app.told).toEqual(['only main', 'subToSharingUpgradeFlow.STSsuccess']);
  expect([app.count('FinishUpgrade'), ella().pin, getState().db.user?.accountDetails?.upgradeStatus]).toEqual([
    1,
    '0123',
    3,
  ]);
});
