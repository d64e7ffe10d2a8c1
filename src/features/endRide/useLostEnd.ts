import { useEffect } from 'react';

import { eventBus } from '../../core/eventBus';
import { getTavroState, lostEnd } from '../../data';
import { Actions } from '../../navigation/service';
import { TripFlowActionTypes as Trip, useAppDispatch, type AppThunk, type FlowState } from '../../store';
import { goOnAfterRide, updateLastReservationInfoObject } from './endRide';

const goOnFrom =
  (list: FlowState[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const ride = await lostEnd.doneIn(list);
    const { drivingReducerV2, EndRidePhotoReducer } = getState();
    // While the call is still running, its answer may come.
    if (!ride || drivingReducerV2.loading || EndRidePhotoReducer.isLoading) return;
    await lostEnd.forget();
    dispatch(updateLastReservationInfoObject(ride));
    await dispatch(goOnAfterRide(ride));
  };

/**
 * For the map. When the answer to the end of a ride got lost, or the app was closed meanwhile, this waits until the
 * trip state shows that the ride has ended. Then the customer goes on as after any end.
 */
export function useLostEnd() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const stop = eventBus.on(Trip.TAVRO_STATE_CHANGE, (list) => {
      if (Actions.currentScene() === 'main') void dispatch(goOnFrom(list as FlowState[]));
    });
    lostEnd.find().then((ride) => ride && dispatch(getTavroState()), console.warn);
    return stop;
  }, [dispatch]);
}
