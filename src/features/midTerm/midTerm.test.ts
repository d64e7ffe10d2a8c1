import dayjs from 'dayjs';

import { reservationsOf } from '../../../sandbox/world/reservations';
import { http } from '../../data';
import { scriptedApp, until } from '../../data/scripted/app';
import { dispatch, getState, type Hub, type VehicleDetails } from '../../store';
import { createReservation } from '../planMyTrip/booking/createReservation';
import { dropQuestion, getHubs, midTermSearch, MT_GET_CAR, setSelectedHub } from './actions';
import { endOfRental } from './rentalTimes';
import { handleReservButton } from './reserveRental';

const app = scriptedApp();
const { told } = app;

const at = (time: string) => dayjs(time).toDate();
const hub = { mindays: 3, maxdays: 10 };

it.each([
  ['the first return', '2026-05-01 10:15', '2026-05-01 10:15', hub, '2026-05-04 10:15'],
  ['a later start', '2026-05-04 10:15', '2026-05-06 10:15', hub, '2026-05-09 10:15'],
  ['a start long before', '2026-05-09 10:15', '2026-04-27 10:15', hub, '2026-05-07 10:15'],
  ['a picked day', '2026-05-06 23:00', '2026-05-01 10:15', hub, '2026-05-06 10:15'],
  ['clocks that change', '2026-04-01 12:00', '2026-03-27 10:15', hub, '2026-04-01 10:15'],
  ['a hub without limits', '2026-05-01 10:15', '2026-05-01 10:15', { mindays: 0 }, '2026-05-08 10:15'],
])('sets the end of a rental: %s', (_what, wished, start, limits, expected) => {
  expect(dayjs(endOfRental(at(wished), at(start), limits)).format('YYYY-MM-DD HH:mm')).toBe(expected);
});

/** Chooses the first hub, and there the car of the first offer. */
async function chooseCar(days = 4) {
  await dispatch(getHubs());
  const [first] = getState().midTermReducer.hubs as Hub[];
  dispatch(setSelectedHub(first));
  const start = dayjs(getState().v2planMyTripReducer.departureTime).add(2, 'day');
  await dispatch(midTermSearch(first, start.toDate(), start.add(days, 'day').toDate()));
}

it('rents a car for days, for the price and the rules of its hub', async () => {
  await app.enter(app.maya);
  await chooseCar();
  const { carList, selectedDateTime } = getState().midTermReducer;
  await dispatch(MT_GET_CAR(carList[0].vehicleid));
  const car = getState().midTermReducer.car as VehicleDetails;
  await dispatch(handleReservButton(car, selectedDateTime));
  expect(told).toEqual([
    'midTermCarsResult',
    'midTermMapView',
    ['preBookingDetailsA2A', expect.objectContaining({ isMidTerm: true })],
  ]);

  const { start = null, end = null } = selectedDateTime;
  await dispatch(createReservation({ car, projectType: 1, departureTime: start, returnTime: end, searchId: 1 }, true));
  await until(() => !getState().reservationInfo.loading);
  const booked = reservationsOf(app.operator.world, app.maya).find((one) => one.vehicle.id === car.id);
  expect(booked?.rental).toBeTruthy();
});

it('waits no longer for a car of which the server says nothing', async () => {
  jest.spyOn(http, 'request').mockResolvedValueOnce({ status: 200, data: null });
  await dispatch(MT_GET_CAR(1));
  expect([getState().midTermReducer.isLoading, told.length]).toEqual([false, 1]);
});

it('opens no results for a customer who has gone back', async () => {
  const search = chooseCar();
  await until(() => getState().midTermReducer.isLoading && getState().midTermReducer.selectedHub.name);
  dispatch(dropQuestion());
  await search;
  expect([told, getState().midTermReducer.isLoading]).toEqual([[], false]);
});
