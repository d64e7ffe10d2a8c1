import { radarMessage } from '../../../sandbox/calls/radar';
import { expireTokens } from '../../../sandbox/world/tokens';
import { http, RadarApi } from '../../data';
import { closeHub, signalrInit } from '../../data/hub/hub';
import { errorToast, scriptedApp, until } from '../../data/scripted/app';
import { dispatch, getState } from '../../store';
import { activateRadar, cancelRadar } from './search';

const app = scriptedApp();
beforeEach(async () => {
  await closeHub();
  http.defaults.headers.common.env = 'test';
  await app.signIn(app.maya);
});

const toast = { text1: 'a', text2: 'b' };
const texts = { title: '', text: '', accept: '', cancel: '' };
const radar = () => getState().radar;
const hub = () => app.operator.hub;
const search = () => dispatch(activateRadar(app.operator.world.position, 400, toast, texts, toast));

it('hears of each result once over one connection, whoever signs in again', async () => {
  await signalrInit(dispatch);
  await signalrInit(dispatch);
  await until(() => hub().connected.length === 1);

  const found = radarMessage(app.operator.world, true);
  hub().push(found);
  await until(() => radar().status === 'match');
  expect(radar().carId).toBe(JSON.parse(found.Payload).VehicleId);
  expect(hub().acknowledged).toEqual([{ MessageId: found.MessageId }]);

  hub().push(found);
  hub().push('no JSON');
  hub().push({ MessageId: 7, SignalRImplementationTypeId: 2, Payload: '{}' });
  hub().push(radarMessage(app.operator.world, false));
  await until(() => radar().status === 'nomatch');
  expect(app.count('/CheckRadarVehicleAvailability')).toBe(1);
});

it('tells when somebody else was faster', async () => {
  await signalrInit(dispatch);
  await until(() => hub().connected.length);
  const found = radarMessage(app.operator.world, true);
  const vehicle = app.cars().find(({ id }) => id === JSON.parse(found.Payload).VehicleId)!;
  app.ride({ customer: app.dan, vehicle });
  hub().push(found);
  await until(() => radar().status === 'notavailable');
});

const running = async () => (await RadarApi.getRadarSearch()).length;

it('ends a search where a proxy repeats the call, and the second answer refuses it', async () => {
  await search();
  await until(() => radar().isActive);
  app.operator.fail({ call: 'UpdateRadarSearch', kind: 'twice' });
  await dispatch(cancelRadar(radar().radarId, toast));
  expect([radar().isActive, await running()]).toEqual([false, 0]);
});

it('searches and stops also after the phone lay in a pocket until its tokens ran out', async () => {
  expireTokens(app.operator.world, {});
  await search();
  await until(() => radar().isActive);
  expireTokens(app.operator.world, {});
  await dispatch(cancelRadar(radar().radarId, toast));
  expect([radar().isActive, await running()]).toEqual([false, 0]);
});

it('leaves the reason on the login page when the session is over', async () => {
  app.configure();
  expireTokens(app.operator.world, { refresh: true });
  await search();
  await dispatch(cancelRadar(null, toast));
  expect(app.told).toEqual(['newLogin', errorToast('error_customMessage_401')]);
});

it.each(['cutBefore', 'cutAfter'] as const)('searches once, and until the server has stopped: %s', async (kind) => {
  app.operator.fail({ call: 'CreateRadarSearch', kind });
  await search();
  expect(radar()).toMatchObject({ isActive: false, loading: false });

  await search();
  await until(() => radar().isActive);
  const { radarId } = radar();
  expect(await running()).toBe(1);
  app.operator.fail({ call: 'UpdateRadarSearch', kind });
  await dispatch(cancelRadar(radarId, toast));
  expect(radar()).toMatchObject({ isActive: true, radarId });
  await dispatch(cancelRadar(radarId, toast));
  expect([radar().isActive, await running()]).toEqual([false, 0]);
});
