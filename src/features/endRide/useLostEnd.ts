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
    // The answer may still come.
    if (!ride || drivingReducerV2.loading || EndRidePhotoReducer.isLoading) return;
    await lostEnd.forget();
    dispatch(updateLastReservationInfoObject(ride));
    await dispatch(goOnAfterRide(ride));
  };

/**
 * For the map, where a customer finds himself whose end of a ride got lost, or whose app was closed meanwhile: once the
 * trip state shows that it has ended, it goes on as after any end.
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
