import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { reset } from '../../navigation/service';
import { useAppDispatch, useAppSelector, type AppThunk, type FlowState } from '../../store';
import { goOnAfterRide, updateLastReservationInfoObject } from './endRide';

/** The answer to the end got lost, and now the trip state has dropped the ride: it goes on as after any end. */
const goOnAfterLostEnd = (): AppThunk => (dispatch, getState) => {
  const ride = { ...getState().drivingReducerV2.lastReservationInfo!, isEndLost: false };
  dispatch(updateLastReservationInfoObject(ride));
  dispatch(goOnAfterRide(ride));
};

/**
 * Leaves the page of a ride that the trip state holds no more: for what follows an end that got no answer, else for the
 * map. A page that ends rides stays: there an end may be under way. It leaves when the customer comes back to it.
 */
export function useRideGone(trip: FlowState | null, { stays = false } = {}) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const lostEnd = useAppSelector(({ drivingReducerV2: { lastReservationInfo: ride } }) =>
    ride?.isEndLost ? ride.reservationId : undefined,
  );
  const own = useRef<number>(undefined);
  const wasFocused = useRef(true);
  useEffect(() => {
    const isBack = isFocused && !wasFocused.current;
    wasFocused.current = isFocused;
    if (trip) own.current = trip.reservationId;
    if (trip || !isFocused) return;
    // It may be that of another ride, which goes on.
    if (lostEnd && (own.current ?? lostEnd) === lostEnd) dispatch(goOnAfterLostEnd());
    else if (!stays || isBack) reset();
  }, [trip, isFocused, lostEnd, stays, dispatch]);
}
