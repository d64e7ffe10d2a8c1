import { callServer, ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

const UNTIL_FREE = 1000;

/** Pauses a one-way ride. The vehicle stays the customer's. */
export const stopOver =
  (reservationId: number, projectId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const stopped = await dispatch(
      callServer(() => ReservationRepository.stopOver(reservationId, projectId), {
        began: { type: Ride.STOP_OVER_V2 },
        succeeded: { type: Ride.STOP_OVER_PARKING_SUCCESS_V2, payload: true },
      }),
    );
    if (stopped) {
      // The next screen opens only over the page from which it was asked for. From the map, the ride banner leads
      // there.
      if (Actions.currentScene() === askedFrom) Actions.stopOver();
      return;
    }
    await wait(UNTIL_FREE);
    dispatch({ type: Ride.UNABLE_TO_STOP_OVER_V2, payload: true });
  };
