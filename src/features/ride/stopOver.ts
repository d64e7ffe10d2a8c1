import { callServer, ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

const UNTIL_FREE = 1000;

/** Lets a one-way ride rest: the vehicle stays the customer's. */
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
      // Whoever went back to the map meanwhile finds the way on in its ride banner.
      if (Actions.currentScene() === askedFrom) Actions.stopOver();
      return;
    }
    await wait(UNTIL_FREE);
    dispatch({ type: Ride.UNABLE_TO_STOP_OVER_V2, payload: true });
  };
