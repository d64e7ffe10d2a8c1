import { MyRidesActionTypes as Rides } from '../actionTypes';
import { bookedRideInfo, myBookedRides, myPastRides } from './rides';

it('gathers pages, and starts over with the first one', () => {
  const page = (number: number, ...ids: string[]) => ({
    type: Rides.FETCH_PAST_RIDES_SUCCESS,
    page: number,
    payload: ids.map((id) => ({ id, projectType: 1 })),
  });
  const two = [page(1, 'a', 'b'), page(2, 'b', 'c')].reduce(myPastRides, myPastRides(undefined, { type: 'start' }));
  expect(two).toMatchObject({ rides: [{ id: 'a' }, { id: 'b' }, { id: 'c' }], page: 2, fetchedSize: 2 });
  expect(myPastRides(two, page(1))).toMatchObject({ rides: [], page: 1, fetchedSize: 0 });

  expect(myPastRides(two, { type: Rides.REFRESH_PAST_RIDES }).rides).toEqual([]);
  const { rides } = two;
  const booked = { ...myBookedRides(undefined, { type: 'start' }), rides };
  expect(myBookedRides(booked, { type: Rides.REFRESH_BOOKED_RIDES }).rides).toEqual(rides);
});

it('puts both times back when a change is refused', () => {
  const times = { startDate: '10:00', endDate: '12:00' };
  const after = [
    { type: Rides.FETCH_BOOKED_RIDE_BY_ID_SUCCESS, payload: { id: 7, ...times } },
    { type: Rides.UPDATE_RESERVATION_DATE_TIME, propToUpdate: 'endDate', payload: '14:00' },
    { type: Rides.UPDATE_RESERVATION_DATES_FAILED },
  ].reduce(bookedRideInfo, bookedRideInfo(undefined, { type: 'start' }));
  expect(after.reservationInfo).toEqual({ id: 7, ...times });
});
