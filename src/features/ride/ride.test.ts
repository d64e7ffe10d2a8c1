import { LOST, scriptedApp } from '../../data/scripted/app';
import { dispatch, getState, type FlowState } from '../../store';
import { getParkingSpots, getParkingSpotsOfRide } from './parkingSpots';
import { actionRows } from './rideRows';
import { stopOver } from './stopOver';

const ONE_WAY = 5;

const app = scriptedApp();

it.each(['cutBefore', 'cutAfter'] as const)('says that a ride rests once the server has said so: %s', async (kind) => {
  const ride = app.ride({ customer: app.maya, stage: 'driving', paidSince: Date.now() });
  await app.enter(app.maya);
  app.operator.fail({ call: 'StopOver', kind });
  await dispatch(stopOver(ride.id, ONE_WAY));
  expect([app.told, getState().drivingReducerV2.loading]).toEqual([[LOST], false]);
  await dispatch(stopOver(ride.id, ONE_WAY));
  expect([app.told.at(-1), ride.stage]).toEqual(['stopOver', 'stopOver']);
  expect(app.count('/StopOver')).toBe(kind === 'cutBefore' ? 2 : 1);
});

it('shows the parkings around the place that was asked for last', async () => {
  await app.enter(app.maya);
  const { latitude, longitude } = app.operator.world.position;
  app.operator.fail({ call: 'FreeParking', kind: 'delay', milliseconds: 300 });
  const old = dispatch(getParkingSpots(latitude + 0.02, longitude));
  await dispatch(getParkingSpots(latitude, longitude));
  const { parkings } = getState().drivingReducerV2;
  expect(parkings?.length).toBeGreaterThan(0);
  await old;
  expect(getState().drivingReducerV2.parkings).toBe(parkings);
});

it('shows no parkings of the ride before where there are none for this vehicle', async () => {
  await app.enter(app.maya);
  const { latitude, longitude } = app.operator.world.position;
  for (const [ride, isShown] of [
    [1, true],
    [1, true],
    [2, false],
  ] as const) {
    await dispatch(getParkingSpotsOfRide(ride, latitude, longitude));
    expect(!!getState().drivingReducerV2.parkings).toBe(isShown);
    app.operator.fail({ call: 'FreeParking', kind: 'refuse', code: 4231 });
  }
});

const common = ['driving_navigate_parking_v2', 'driving_report_damage'];

it.each<[string, number, boolean, string[]]>([
  ['a car', 1, true, ['driving_lock_car', 'driving_unlock_car', ...common, 'driving_get_help']],
  ['a moped', 2, true, ['driving_unlock_doors', ...common, 'driving_get_help']],
  ['a kick scooter', 3, true, ['scan_bike_qr_header_title_v2', ...common, 'driving_get_help']],
  ['a car that was never opened', 1, false, [...common, 'driving_get_help', 'cancel_button_text']],
])('offers what can be done with %s', (_, vType, isOpened, expected) => {
  const rows = actionRows({ vType } as FlowState, () => {}, isOpened);
  expect(rows.map(({ text }) => text)).toEqual(expected);
});
