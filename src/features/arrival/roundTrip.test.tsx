import { act, screen } from '@testing-library/react-native';

import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { draw, onRoute } from '../../components/testing';
import { scriptedApp } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { TripFlowActionTypes } from '../../store';
import RoundTripArrival from './screens/RoundTripArrival';

const app = scriptedApp();

it('leads to the car that is booked for an hour, not to the one that its customer rents meanwhile', async () => {
  app.configure();
  await app.enter(app.maya);
  const [rented, booked] = app.cars(ROUND_TRIP);
  const end = app.operator.world.now() + 7_200_000;
  app.ride({ customer: app.maya, vehicle: rented, end, stage: 'driving' });
  const { id: reservationId } = app.ride({ customer: app.maya, vehicle: booked, end });
  const payload = await TavroStateRepository.get(1);
  app.store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload });
  const trip = payload.find((one) => one.reservationId === reservationId)!;
  trip.routToScreen?.(trip.scene);
  expect(app.told).toEqual([['iamHereA2A', { reservationId }]]);
  draw(
    onRoute('iamHereA2A', () => <RoundTripArrival params={{ reservationId }} />),
    app,
  );
  await screen.findByText(booked.plate);
});

it('leaves for the map when the operator withdraws a booking that nobody has confirmed', async () => {
  app.configure();
  await app.enter(app.maya);
  const start = app.operator.world.now();
  app.ride({ customer: app.maya, vehicle: app.cars(ROUND_TRIP)[0], start, end: start + 7_200_000 });
  const [trip] = await TavroStateRepository.get(1);
  const change = (payload: unknown[]) =>
    act(async () => void app.store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload }));
  await change([{ ...trip, mainStatus: 0, secondaryStatus: 1 }]);
  draw(onRoute('iamHereA2A', RoundTripArrival), app);
  app.told.length = 0;
  await change([]);
  expect(app.told).toEqual(['only main']);
});
