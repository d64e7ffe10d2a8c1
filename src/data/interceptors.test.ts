import { Actions } from '../navigation/service';
import { given, scripted } from '../platform/scripted';
import { getState } from '../store';
import { http } from './client';
import { NetworkManager } from './connectionWatcher';
import { ReservationRepository } from './repositories/reservationRepository';
import { UserRepository } from './repositories/userRepository';
import { scriptedApp, until } from './scripted/app';

const app = scriptedApp();

function storeRide(bleObject = '{"isBLE":true}') {
  scripted.secrets.set('carBLEObject', bleObject);
  scripted.stored.set('reservationId', '7');
}

const cutNetwork = () => app.operator.fail({ call: 'GetEnums', kind: 'cutBefore', always: true });
const ask = () => http.get('/Global/GetEnums');
const popup = () => getState().offline.popupIsOpen;

it('opens the offline screen at a start without network, later the popup at every second lost request', async () => {
  storeRide();
  cutNetwork();
  const openScreen = jest.spyOn(Actions, 'navigateTo').mockImplementation();
  await ask();
  expect(openScreen.mock.calls).toEqual([['OfflineScreen', { isBleUseScreen: true }]]);

  await ask();
  expect(popup()).toBe(false);
  await ask();
  await until(popup);
  await http.get('/Global/getPlatformParams');
  expect(popup()).toBe(false);
  expect(openScreen).toHaveBeenCalledTimes(1);
});

it.each([
  ['unreadable', '{', '{"id":7}'],
  ['over, and the next car only reserved', undefined, '{"id":8}'],
])('offers nothing offline when the stored ride is %s', async (_, bleObject, reservation) => {
  storeRide(bleObject);
  scripted.secrets.set('reservationInfo', reservation);
  cutNetwork();
  for (let request = 0; request < 3; request++) await expect(ask()).resolves.toEqual({ data: {} });
  expect(popup()).toBe(false);
});

it('reports an unlock to analytics without the PIN', async () => {
  await app.signIn(app.maya);
  const ride = app.ride({ customer: app.maya, stage: 'arrived' });
  scripted.stored.set('a2b_reservation_uid', 'attempt');
  given.length = 0;
  await expect(ReservationRepository.pinCodeAndUnlockDoors(ride.id, 5, ride.vehicle.id, '9999')).rejects.toBeDefined();
  expect(given.map(({ what }) => what)).toEqual(['api_request', 'api_response_error']);
  expect(given[1].values).toMatchObject({
    x_Customer: app.maya.token,
    event_description_client: '/UnLockDoor',
    uid: 'attempt',
    status: 406,
    data: '4117',
  });
  expect(JSON.stringify(given)).not.toContain('9999');

  // The next customer's calls belong to no attempt of this one.
  await UserRepository.logout();
  await app.signIn(app.dan);
  given.length = 0;
  await expect(ReservationRepository.pinCodeAndUnlockDoors(ride.id, 5, ride.vehicle.id, '9999')).rejects.toBeDefined();
  expect(given).toEqual([]);
});

it('alerts once about a lost connection, unless the ride can go on', async () => {
  const stop = NetworkManager.init();
  storeRide();
  scripted.connect(false);
  scripted.connect(true);
  expect(scripted.alerts).toEqual([]);

  scripted.stored.clear();
  scripted.connect(false);
  await until(() => scripted.alerts.length);
  scripted.connect(true);
  scripted.connect(false);
  await new Promise(setImmediate);
  expect(scripted.alerts).toHaveLength(1);
  scripted.alerts[0].buttons[0].onPress?.();
  expect([scripted.restarts, NetworkManager.isAlertVisible]).toEqual([1, false]);
  stop();
});
