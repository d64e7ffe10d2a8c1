import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';

import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { draw } from '../../components/testing';
import type { OfTrip } from '../../data';
import { scriptedApp } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { TripFlowActionTypes } from '../../store';
import RoundTripRide from './screens/RoundTripRide';

const app = scriptedApp();
const ref = createNavigationContainerRef<Record<string, object | undefined>>();
const { Navigator, Screen } = createStackNavigator<Record<string, OfTrip | undefined>>();

it('still names its ride, of two, when a page that lay over it leads back by the route alone', async () => {
  app.configure();
  await app.enter(app.maya);
  const end = app.operator.world.now() + 7_200_000;
  const rides = app
    .cars(ROUND_TRIP)
    .slice(0, 2)
    .map((vehicle) => app.ride({ customer: app.maya, vehicle, end, stage: 'driving' }));
  const payload = await TavroStateRepository.get(1);
  app.store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload });
  const reservationId = payload[1].reservationId;
  expect(rides.map(({ id }) => id)).toContain(reservationId);
  draw(
    <NavigationContainer ref={ref}>
      <Navigator>
        <Screen name="drivingA2A">{({ route }) => <RoundTripRide params={route.params} />}</Screen>
      </Navigator>
    </NavigationContainer>,
    app,
  );
  await screen.findByRole('button', { name: 'Stop' });
  for (const params of [{ reservationId }, undefined]) {
    act(() => ref.dispatch(CommonActions.navigate('drivingA2A', params, { pop: true })));
    expect(ref.getCurrentRoute()?.params).toMatchObject({ reservationId });
  }
});
