import { texts } from '../../../sandbox/texts';
import { onToast } from '../../core/messages';
import { setTranslations } from '../../core/texts';
import { http } from '../../data';
import { ScriptedApp } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { navigationRef } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { DbActionTypes, dispatch, getState, TripFlowActionTypes } from '../../store';
import { imHere } from './imHere';
import { purchaseWaiver } from './waiver/purchaseWaiver';

let app: ScriptedApp;
/** Screens that opened and toasts that were shown, in order. */
let story: string[];

beforeAll(async () => {
  app = await ScriptedApp.start();
});
afterAll(() => app.close());

beforeEach(async () => {
  app.reset();
  story = [];
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: '', name: 'iamHereA2B' });
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    story.push((action as { payload: { name: string } }).payload.name);
  });
  onToast(({ text1 }) => story.push(`toast ${text1}`));
  await app.signIn(app.maya);
  dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { settings: { waiverFlag: true } } });
  setTranslations(texts.en);
});
afterEach(() => jest.restoreAllMocks());

const { position } = scripted;

/** A vehicle that waits where the customer stands. */
async function hold(vType = 1) {
  const ride = app.ride({ customer: app.maya });
  Object.assign(ride.vehicle, position);
  app.operator.world.position = position as typeof app.operator.world.position;
  const payload = await TavroStateRepository.get(1);
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload });
  return { ride, arrive: () => dispatch(imHere(ride.vehicle.id, 5, ride.id, vType)) };
}

const LOST = 'toast sorry there is no internet connection.';

it('tells the server where the customer stands, and leads on by the kind of vehicle', async () => {
  const { ride, arrive } = await hold();
  const bodies: unknown[] = [];
  const watch = http.interceptors.request.use((request) => {
    if (request.url?.endsWith('/Arrived')) bodies.push(request.data);
    return request;
  });
  await arrive();
  expect([story, ride.stage]).toEqual([['damageReport'], 'arrived']);
  expect(bodies).toEqual([{ LAT: 32.065165, LNG: 34.783402, CarId: ride.vehicle.id }]);
  await dispatch(imHere(ride.vehicle.id, 5, ride.id, 3));
  expect(story.at(-1)).toBe('unlockVehicle');
  http.interceptors.request.eject(watch);
});

it.each([
  ['before', 2],
  ['after', 1],
])('says nobody has arrived when the line breaks %s, and goes on with the next press', async (when, sent) => {
  const { ride, arrive } = await hold();
  app.operator.fail({ call: 'Arrived', kind: when === 'before' ? 'cutBefore' : 'cutAfter' });
  await arrive();
  expect([story, getState().IamHereReducer.isLoading]).toEqual([[LOST], false]);
  await arrive();
  expect([story, ride.stage, app.count('/Arrived')]).toEqual([[LOST, 'damageReport'], 'arrived', sent]);
});

it('tells a customer who stands elsewhere, and lets him walk on', async () => {
  const { ride, arrive } = await hold();
  app.operator.world.position = { latitude: 32.07, longitude: 34.78 };
  await arrive();
  expect([story, ride.stage]).toEqual([['toast Error occurred'], 'held']);
});

it('goes on when only the look at the reservation fails', async () => {
  const { arrive } = await hold();
  app.operator.fail({ call: 'Get', kind: 'refuse', status: 500, code: 0 });
  await arrive();
  expect(story).toEqual(['damageReport']);
});

it('sends nothing without a position, and asks for it again', async () => {
  const { arrive } = await hold();
  scripted.permissions['android.permission.ACCESS_FINE_LOCATION'] = 'denied';
  await arrive();
  expect([story, app.count('/Arrived')]).toEqual([['toast Oops!'], 0]);
  expect(scripted.asked).toContain('android.permission.ACCESS_FINE_LOCATION');
});

it('buys a waiver once, also when the answer got lost', async () => {
  const { ride, arrive } = await hold();
  await arrive();
  while (!getState().IamHereReducer.waverData.waiverId) await new Promise(setImmediate);
  app.operator.fail({ call: 'PurchaseWaiver', kind: 'cutAfter' });
  await dispatch(purchaseWaiver());
  expect(getState().IamHereReducer).toMatchObject({ displayWaverPopUp: true, isLoading: false });
  await dispatch(purchaseWaiver());
  expect(getState().IamHereReducer).toMatchObject({
    displayWaverPopUp: false,
    purchaseWaver: { isPurchaseSuccess: true },
  });
  expect([story.slice(1), !!ride.waiver]).toEqual([[LOST, 'toast Success'], true]);
});
