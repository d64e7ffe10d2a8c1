import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { doorCalls, openVehicles } from '../../../sandbox/world/doors';
import { lockOf, lockScene, tellLock } from '../../../sandbox/world/locks';
import { photos } from '../../../sandbox/world/photos';
import { fleet, ONE_WAY } from '../../../sandbox/world/vehicles';
import { draw } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { deviceStorage, oneWayKinds } from '../../data';
import { scriptedApp, until } from '../../data/scripted/app';
import { Actions, navigationRef } from '../../navigation/service';
import { lockKit } from '../../platform/lockKit';
import { scripted } from '../../platform/scripted';
import OneWayRide from '../ride/screens/OneWayRide';
import { doorsAtRest } from '../unlock/doors/operation';
import EndSmallRide from './screens/EndSmallRide';
import PhotoConfirmationMM from './screens/PhotoConfirmationMM';
import TakeVehiclePhoto from './screens/TakeVehiclePhoto';

const { Navigator, Screen } = createStackNavigator();
const StandIn = () => null;
const PICTURE = { uri: 'file:///1.jpg', base64: '/9j/4AAQSkZJRgABAQ==' };

const app = scriptedApp({ polls: true, navigates: true });
beforeEach(() => {
  // The trip state changes without the test's doing.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  setColorsV2();
});

const scene = () => navigationRef.getCurrentRoute()?.name;
const press = async (key: keyof typeof texts.en) => fireEvent.press(await screen.findByText(texts.en[key]));

const Ride = ({ route }: { route: { params?: object } }) => <OneWayRide params={route.params} />;
const Confirmation = ({ route }: { route: { params?: object } }) => (
  <PhotoConfirmationMM params={route.params as { image: typeof PICTURE }} />
);

async function open(vType: number, stage: 'arrived' | 'driving', params?: object) {
  const { driving, ending } = oneWayKinds[vType]!;
  const vehicle = fleet(app.operator.world).vehicles.find((one) => one.vType === vType && one.project === ONE_WAY)!;
  const ride = app.ride({ customer: app.maya, vehicle, stage, paidSince: Date.now() });
  app.configure();
  draw(
    <NavigationContainer ref={navigationRef}>
      <Navigator initialRouteName="main">
        <Screen name="main" component={StandIn} />
        <Screen name={driving} component={Ride} />
        <Screen name={ending} component={EndSmallRide} />
        <Screen name="takeVehiclePhoto" component={TakeVehiclePhoto} />
        <Screen name="takePhotoMM" component={StandIn} />
        <Screen name="photoConfirmationMM" component={Confirmation} />
        <Screen name="rateTheTrip" component={StandIn} />
        <Screen name="scratchCard" component={StandIn} />
      </Navigator>
    </NavigationContainer>,
    { store: app.store },
  );
  await app.enter(app.maya);
  await waitFor(() => expect(app.store.getState().tavroStateManager.tavroState).toHaveLength(1));
  Actions.navigateTo(driving, params);
  return ride;
}

it.each([2, 3, 4, 5, 6, 7, 8, 9])('rides a vehicle of type %i and ends it', async (vType) => {
  const ride = await open(vType, 'driving');
  await press('driving_bottom_btn_stop');
  await press('driving_end_ride');
  await waitFor(() => expect(scene()).toBe(oneWayKinds[vType]!.ending));
  await press('end_trip_slider_text');
  const isPhotographed = vType >= 3 && vType <= 6;
  if (isPhotographed) {
    await waitFor(() => expect(scene()).toBe('takePhotoMM'));
    expect(ride.stage).toBe('driving');
    navigationRef.navigate('photoConfirmationMM', { image: PICTURE });
    await press('submit_to_end_trip_mm');
  }
  await waitFor(() => expect(['rateTheTrip', 'scratchCard']).toContain(scene()));
  expect(ride.stage).toBe('ended');
  // The way back doesn't lead into the ride.
  navigationRef.goBack();
  await waitFor(() => expect(scene()).toBe('main'));
  expect(photos(app.operator.world)).toHaveLength(isPhotographed ? 1 : 0);
});

it('opens no camera for a ride that has ended with its photo', async () => {
  const ride = await open(2, 'driving');
  app.configure({ isTakeAphotoMandatoryObj: { 101: { 2: true } } });
  await press('driving_bottom_btn_stop');
  await press('driving_end_ride');
  await press('end_trip_slider_text');
  const shutter = await screen.findByRole('button', { name: 'Take the picture' });
  await waitFor(() => expect(shutter).toBeEnabled());
  fireEvent.press(shutter);
  await waitFor(() => expect(scene()).toBe('rateTheTrip'));
  expect(ride.stage).toBe('ended');
  navigationRef.goBack();
  await waitFor(() => expect(scene()).toBe('main'));
});

it('goes on to the rating when a photographed ride was ended elsewhere', async () => {
  const ride = await open(3, 'driving');
  navigationRef.navigate('photoConfirmationMM', { image: PICTURE });
  await screen.findByText(texts.en.submit_to_end_trip_mm);
  ride.stage = 'ended';
  await waitFor(() => expect(app.store.getState().tavroStateManager.tavroState).toHaveLength(0));
  expect(scene()).toBe('photoConfirmationMM');
  await press('submit_to_end_trip_mm');
  await waitFor(() => expect(['rateTheTrip', 'scratchCard']).toContain(scene()));
});

it.each(['done', 'riding', 'motorFailure'] as const)(
  'ends no ride on an e-bike before it is locked: %s',
  async (reply) => {
    const { world } = app.operator;
    const ride = await open(5, 'driving');
    app.walkTo(ride.vehicle);
    openVehicles(world).add(ride.vehicle.id);
    await deviceStorage.set('bluetoothJson', JSON.stringify(lockOf(ride.vehicle)));
    scripted.lockManager = lockKit((command, access) => tellLock(world, { command, ...access }));
    lockScene(world).reply = reply;
    await press('driving_bottom_btn_stop');
    await press('driving_end_ride');
    await press('end_trip_slider_text');
    if (reply === 'riding') {
      await until(() => app.store.getState().drivingReducerV2.showCantEndWhileRidingPopup);
      await press('motion_detected_approve_bt');
      expect([scene(), openVehicles(world).size]).toEqual(['endRideEbike', 1]);
      lockScene(world).reply = 'done';
      await press('end_trip_slider_text');
    }
    await waitFor(() => expect(scene()).toBe('takePhotoMM'));
    expect([openVehicles(world).size, doorCalls(world)[0]]).toMatchObject([
      0,
      { action: 'lock', isBleFirst: reply !== 'motorFailure' },
    ]);
  },
);

it('locks no e-bike at the next look when its customer went back to the ride during the check', async () => {
  await open(5, 'driving');
  await press('driving_bottom_btn_stop');
  await press('driving_end_ride');
  app.operator.fail({ call: 'CheckEndReservation', kind: 'delay', milliseconds: 200 });
  await press('end_trip_slider_text');
  const state = () => app.store.getState().drivingReducerV2;
  await waitFor(() => expect(state().loading).toBe(true));
  navigationRef.goBack();
  await waitFor(() => expect(state().loading).toBe(false));
  expect([scene(), state().isOkToLockBluetooth]).toEqual(['drivingEbike', false]);
});

it('opens a moped with the PIN that the server has accepted', async () => {
  const ride = await open(2, 'arrived', { pinCode: app.maya.pin });
  await waitFor(() => expect(ride.stage).toBe('driving'));
  await doorsAtRest();
});
