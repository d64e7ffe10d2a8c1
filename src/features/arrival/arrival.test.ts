import { texts } from '../../../sandbox/texts';
import { conditions } from '../../../sandbox/world/conditions';
import { expireTokens } from '../../../sandbox/world/tokens';
import { http } from '../../data';
import { errorToast, LOST, scriptedApp, until } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { scripted } from '../../platform/scripted';
import { RideActionTypes, TripFlowActionTypes } from '../../store';
import { declineWaiver } from '../waiver/answers';
import { purchaseWaiver } from '../waiver/purchaseWaiver';
import { imHere } from './imHere';

const UNKNOWN = `${texts.en.waver_insurance_toaster_unknown_title}: ${texts.en.waver_insurance_toaster_unknown}`;

const app = scriptedApp();
beforeEach(() => app.enter(app.maya));

/** Reserves a vehicle that stands where the customer is. */
async function hold(vType = 1) {
  app.configure();
  const ride = app.ride({ customer: app.maya });
  app.walkTo(ride.vehicle);
  const payload = await TavroStateRepository.get(1);
  app.store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload });
  app.told.length = 0;
  return { ride, arrive: () => app.store.dispatch(imHere(ride.vehicle.id, 5, ride.id, vType)) };
}

it.each([
  [1, 'damageReport'],
  [3, 'unlockVehicle'],
])('tells the server where the customer stands, and leads on by the vehicle type %i', async (vType, route) => {
  const { ride, arrive } = await hold(vType);
  const bodies: unknown[] = [];
  const watch = http.interceptors.request.use((request) => {
    if (request.url?.endsWith('/Arrived')) bodies.push(request.data);
    return request;
  });
  await arrive();
  http.interceptors.request.eject(watch);
  const { id, latitude, longitude } = ride.vehicle;
  expect([app.told, ride.stage]).toEqual([[[route, { reservationId: ride.id }]], 'arrived']);
  expect(bodies).toEqual([{ LAT: latitude, LNG: longitude, CarId: id }]);
});

it.each([
  ['cutBefore', 2],
  ['cutAfter', 1],
] as const)(
  'says nobody has arrived when the line breaks (%s), and goes on with the next press',
  async (kind, sent) => {
    const { ride, arrive } = await hold();
    app.operator.fail({ call: 'Arrived', kind });
    await arrive();
    expect([app.told, app.store.getState().IamHereReducer.isLoading]).toEqual([[LOST], false]);
    await arrive();
    expect([app.told, ride.stage, app.count('/Arrived')]).toEqual([
      [LOST, ['damageReport', { reservationId: ride.id }]],
      'arrived',
      sent,
    ]);
  },
);

it('tells a customer who stands elsewhere, and lets him walk on', async () => {
  const { ride, arrive } = await hold();
  app.walkTo({ latitude: 32.07, longitude: 34.78 });
  await arrive();
  expect([app.told, ride.stage]).toEqual([[errorToast('error_customMessage_4106')], 'held']);
});

it('goes on when only the look at the reservation fails', async () => {
  const { ride, arrive } = await hold();
  app.operator.fail({ call: 'Get', kind: 'refuse', status: 500, code: 0 });
  await arrive();
  expect(app.told).toEqual([['damageReport', { reservationId: ride.id }]]);
});

it('sends nothing without a position, and asks for it again', async () => {
  const { arrive } = await hold();
  scripted.permissions['android.permission.ACCESS_FINE_LOCATION'] = 'denied';
  await arrive();
  expect([app.told, app.count('/Arrived')]).toEqual([[expect.stringContaining('Oops!')], 0]);
  expect(scripted.asked).toContain('android.permission.ACCESS_FINE_LOCATION');
});

it.each([
  [
    'the line breaks before the operator hears of it',
    'cutBefore',
    false,
    'Success: You’re covered on this ride.',
    true,
  ],
  ['only the answer is lost', 'cutAfter', false, UNKNOWN, true],
  ['the offer runs out after a lost answer', 'cutBefore', true, UNKNOWN, false],
] as const)('never says "covered" on a guess: %s', async (_, kind, waiverWithdrawn, toast, isCovered) => {
  const { ride, arrive } = await hold();
  const state = () => app.store.getState().IamHereReducer;
  await arrive();
  await until(() => state().waverData.waiverId);
  app.operator.fail({ call: 'PurchaseWaiver', kind });
  await app.store.dispatch(purchaseWaiver());
  expect(state()).toMatchObject({ displayWaverPopUp: true, isLoading: false });
  Object.assign(conditions(app.operator.world), { waiverWithdrawn });
  await app.store.dispatch(purchaseWaiver());
  expect(state()).toMatchObject({ displayWaverPopUp: false, isLoading: false });
  expect([app.told.slice(1), !!ride.waiver]).toEqual([[LOST, toast], isCovered]);
});

it('doesn’t say that a waiver failed which the phone has bought by a call sent twice', async () => {
  const { ride, arrive } = await hold();
  await arrive();
  await until(() => app.store.getState().IamHereReducer.waverData.waiverId);
  app.operator.fail({ call: 'PurchaseWaiver', kind: 'twice' });
  await app.store.dispatch(purchaseWaiver());
  expect([app.told.slice(1), !!ride.waiver]).toEqual([[UNKNOWN], true]);
});

it('leaves the login page free for who has to sign in before a waiver is sold, and keeps the offer', async () => {
  const { arrive } = await hold();
  const state = () => app.store.getState().IamHereReducer;
  await arrive();
  await until(() => state().waverData.waiverId);
  app.store.dispatch({ type: RideActionTypes.SHOW_WAIVER });
  expireTokens(app.operator.world, { refresh: true });
  await app.store.dispatch(purchaseWaiver());
  expect(app.told.slice(1)).toEqual(['newLogin', errorToast('error_customMessage_401')]);
  expect(state()).toMatchObject({
    displayWaverPopUp: false,
    isLoading: false,
    waverData: { price: expect.any(String) },
  });
});

it('tells who declines a waiver after a lost answer that he may have it', async () => {
  const { arrive } = await hold();
  await arrive();
  await until(() => app.store.getState().IamHereReducer.waverData.waiverId);
  app.operator.fail({ call: 'PurchaseWaiver', kind: 'cutAfter' });
  await app.store.dispatch(purchaseWaiver());
  await app.store.dispatch(declineWaiver());
  expect(app.told.slice(1)).toEqual([LOST, UNKNOWN]);
});
