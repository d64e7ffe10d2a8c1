import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { reset } from '../../navigation/service';
import { useAppDispatch, useAppSelector, type AppThunk, type FlowState } from '../../store';
import { goOnAfterRide, updateLastReservationInfoObject } from './endRide';

/** Goes on as after an end. The answer to it got lost, but the trip state has dropped the ride now. */
const goOnAfterLostEnd = (): AppThunk => (dispatch, getState) => {
  const ride = { ...getState().drivingReducerV2.lastReservationInfo!, isEndLost: false };
  dispatch(updateLastReservationInfoObject(ride));
  dispatch(goOnAfterRide(ride));
};

/**
 * Leaves a ride's page when the ride is no longer in the trip state. The map opens, or what follows a ride when the
 * answer to its end got lost. With `stays` the page stays open while the customer is on it, since it may be ending the
 * ride. It closes when the customer comes back to it.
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
    // The lost end may be that of another ride. Then this page goes on to the map.
    if (lostEnd && (own.current ?? lostEnd) === lostEnd) dispatch(goOnAfterLostEnd());
    else if (!stays || isBack) reset();
  }, [trip, isFocused, lostEnd, stays, dispatch]);
}
