import { eventBus } from '../../core/eventBus';
import { http } from '../../data';
import { getLastLocation } from '../../platform/nativeLocation';
import { scripted, SILENT } from '../../platform/scripted';
import { requestNotificationPermission } from '../permissions/notificationPermission';
import { requestPermission } from '../permissions/pushRegistration';
import { LocationManager } from './locationManager';

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const place = { latitude: 32.07, longitude: 34.79 };
const announced: object[] = [];

const sentPosition = () => {
  const { common } = http.defaults.headers;
  return [common['x-location-lat'], common['x-location-lon']];
};

beforeEach(() => {
  scripted.reset();
  scripted.position = place;
  announced.length = 0;
  eventBus.removeAll();
  eventBus.on('user_location_change', (coords) => announced.push(coords));
  Object.assign(http.defaults.headers.common, { 'x-location-lat': undefined, 'x-location-lon': undefined });
});
afterEach(() => jest.useRealTimers());

it('tells a position to the server and announces it once', async () => {
  expect(await LocationManager.getCurrentPosition()).toEqual({ coords: place });
  expect(sentPosition()).toEqual([place.latitude, place.longitude]);
  expect(announced).toEqual([place]);

  const onFailure = jest.fn();
  expect(await LocationManager.getCurrentPosition(({ coords }) => coords.latitude, onFailure)).toBe(place.latitude);
  expect(announced).toHaveLength(1);
  await LocationManager.getCurrentPositionCB(() => expect(announced).toHaveLength(2), onFailure);
  expect(announced).toHaveLength(2);
  expect(onFailure).not.toHaveBeenCalled();
});

it.each([
  ['without permission', { permissions: { [LOCATION]: 'blocked' } }, { code: 1 }],
  ['with the location switched off', { locationIsOn: false }, null],
  ['without a fix', { position: null }, undefined],
])('has no position %s', async (_, phone, answer) => {
  Object.assign(scripted, phone);
  const onSuccess = jest.fn();
  const onFailure = jest.fn((failure) => failure);
  expect(await LocationManager.getCurrentPosition()).toEqual(answer);
  expect(await LocationManager.getCurrentPosition(onSuccess, onFailure)).toEqual(answer);
  expect(onFailure).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(onSuccess).not.toHaveBeenCalled();
  expect([announced, sentPosition()]).toEqual([[], [undefined, undefined]]);
});

it('gives up after a minute', async () => {
  jest.useFakeTimers();
  scripted.position = SILENT;
  const search = expect(LocationManager.getCurrentPositionSafe()).rejects.toThrow('permission not granted');
  await jest.advanceTimersByTimeAsync(59_000);
  expect(jest.getTimerCount()).toBe(1);
  await jest.advanceTimersByTimeAsync(1000);
  await search;
});

it.each([
  [{ latitude: 90, longitude: -180, accuracy: 5 }, undefined],
  [{ latitude: 90.5, longitude: -180 }, 'Invalid coordinates: lat=90.5, lng=-180'],
  [{ latitude: '32', longitude: 34 }, 'Invalid coordinates: lat=32, lng=34'],
  [{ latitude: NaN, longitude: 34 }, 'Invalid coordinates: lat=NaN, lng=34'],
  ['nowhere', 'Invalid location object'],
])('checks the remembered position %j', async (position, fault) => {
  scripted.lastKnown = position;
  if (fault) await expect(getLastLocation()).rejects.toThrow(fault);
  else expect(await getLastLocation()).toEqual(position);
});

it('registers for push messages only when allowed', async () => {
  expect(await requestPermission()).toBe('scripted-push-token');
  expect(JSON.parse(scripted.stored.get('Token') ?? '')).toEqual({ deviceToken: 'scripted-push-token' });
  scripted.pushAllowed = false;
  expect(await requestPermission()).toBeNull();
});

it('asks for notifications from Android 13 on and explains a refusal', async () => {
  const start = async (apiLevel: number) => {
    Object.assign(scripted.device, { apiLevel });
    scripted.permissions = { notifications: 'denied' };
    await requestNotificationPermission()(jest.fn(), jest.fn());
  };
  await start(32);
  expect(scripted.asked).toEqual([]);
  await start(33);
  expect(scripted.alerts).toMatchObject([{ title: 'Permission Denied' }]);
});
