import { reservationsOf } from '../../../sandbox/world/reservations';
import { expireTokens } from '../../../sandbox/world/tokens';
import { fleet, ONE_WAY } from '../../../sandbox/world/vehicles';
import { TavroStateRepository } from '../../data';
import { errorToast, scriptedApp, until } from '../../data/scripted/app';
import { dispatch, TripFlowActionTypes, type FlowState } from '../../store';
import { handleDeepLinkNavigation } from '../start/linksWhileRunning';
import { getVehicleInfo } from './getVehicleInfo';
import { onPinCodeFullyFill } from './onPinCodeFullyFill';
import { submitVehicleCode } from './submitVehicleCode';
import { vehicleCodeIn } from './vehicleCode';

const app = scriptedApp();

it.each([
  ['https://example.com/?v=1375&x=2', '1375'],
  ['RESERVATION?v=770-27-202', '770-27-202'],
  ['1375', '1375'],
  ['', undefined],
  ['?v=&x=2', undefined],
])('reads the code in "%s"', (text, code) => expect(vehicleCodeIn(text)).toBe(code));

it('takes no endless text for a code', () => expect(vehicleCodeIn('9'.repeat(1000))).toBeUndefined());

const oneOf = (vType: number) =>
  fleet(app.operator.world).vehicles.find((one) => one.vType === vType && one.project === ONE_WAY)!;

/** A vehicle that its customer has reached. */
async function arrive(vType: number) {
  const vehicle = oneOf(vType);
  const ride = app.ride({ customer: app.maya, vehicle, stage: 'arrived' });
  await app.enter(app.maya);
  const trip = { reservationId: ride.id, projectId: ONE_WAY, carId: vehicle.id, vType } as FlowState;
  return { vehicle, ride, trip };
}

const renew = async () =>
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: await TavroStateRepository.get(1) });

it.each([3, 4, 5, 7])('opens a reserved vehicle of type %i by its own code alone', async (vType) => {
  const { vehicle, ride, trip } = await arrive(vType);
  app.told.length = 0;
  expect(await dispatch(submitVehicleCode(String(oneOf(6).plate), trip))).toBe(false);
  expect(await dispatch(submitVehicleCode('no/such?code', trip))).toBe(false);
  expect([app.told.length, ride.stage]).toEqual([2, 'arrived']);
  expect(await dispatch(submitVehicleCode(String(vehicle.id), trip))).toBe(true);
  expect(ride.stage).toBe('driving');
});

it('knows another maker’s scooter by its plate, whatever its number', async () => {
  const { vehicle, trip } = await arrive(6);
  const painted = (boardNumber?: string) =>
    ({ ...trip, carId: 1, reservationDetails: { carDetails: { boardNumber } } }) as FlowState;
  expect(await dispatch(submitVehicleCode(vehicle.plate, painted(vehicle.plate)))).toBe(true);
  expect(await dispatch(submitVehicleCode(vehicle.plate, painted('another')))).toBe(false);
  expect(await dispatch(submitVehicleCode(vehicle.plate, painted()))).toBe(false);
});

it('tells whoever comes by a link that its code is unknown, but not who has left the scanner', async () => {
  app.configure();
  await dispatch(handleDeepLinkNavigation('RESERVATION?v=nowhere', null));
  await until(() => app.told.length);
  expect(app.told).toEqual([errorToast('error_customMessage_4344')]);
  app.told.length = 0;
  for (const code of ['nowhere', String(oneOf(3).id)]) await dispatch(getVehicleInfo(code, { isWanted: () => false }));
  expect([app.told, app.store.getState().unlockVehicle.isLoading]).toEqual([[], false]);
});

it('knows the customer’s own vehicle when his tokens have just run out', async () => {
  const { vehicle, ride, trip } = await arrive(3);
  await renew();
  expireTokens(app.operator.world, {});
  expect(await dispatch(submitVehicleCode(String(vehicle.id), trip))).toBe(true);
  expect(ride.stage).toBe('driving');
});

it('leads whoever reads the code of his car to the look for damage first', async () => {
  const { vehicle, ride } = await arrive(2);
  await renew();
  app.told.length = 0;
  await dispatch(getVehicleInfo(String(vehicle.id)));
  expect(app.told).toEqual(['damageReport']);
  ride.stage = 'checked';
  await renew();
  await dispatch(getVehicleInfo(String(vehicle.id)));
  expect(app.told.at(-1)).toEqual(['unlockVehiclePinCode', { reservationId: ride.id }]);
});

it('reserves nothing by a code alone', async () => {
  await app.enter(app.maya);
  const known = reservationsOf(app.operator.world, app.maya).length;
  expect(await dispatch(getVehicleInfo(`RESERVATION?v=${oneOf(3).id}`))).toBe(true);
  expect(reservationsOf(app.operator.world, app.maya)).toHaveLength(known);
});

it('lets nobody try PINs without end where the phone compares them', async () => {
  const { trip } = await arrive(1);
  const compare = (pin: string) =>
    dispatch(onPinCodeFullyFill([trip], pin, null, true, { unitname: 'unit', blepincode: '4821' }));
  for (const wrong of ['1111', '2222', '3333']) expect(await compare(wrong)).toBe('refused');
  expect(await compare('4821')).toBe('accepted');

  for (const wrong of ['1111', '2222', '3333', '4444']) await compare(wrong);
  expect(await compare('4821')).toBe('refused');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 10 * 60_000);
  expect(await compare('4821')).toBe('accepted');
});
