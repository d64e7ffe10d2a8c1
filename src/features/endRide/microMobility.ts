import { VehicleType } from '../../core/operatorNumbers';
import { callServer, ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import type { StillPhoto } from '../../platform/camera';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { lockBleBeforeEndRide } from '../bikeLock/ebikeLock';
import { microMobilityRefusals } from './endRefusals';
import { endRide, goOnWhenOver } from './endRide';

/** Asks whether a ride may end here. Then an e-bike is locked, and any other vehicle is photographed. */
export const checkReservationWillEnd =
  (reservationId: number, projectId: number, carId: number, vType = 0): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const mayEnd = await dispatch(
      callServer(() => ReservationRepository.endReservationCheck(reservationId, projectId, carId), {
        began: { type: Ride.END_RESERVATION_CONDITIONS },
        failed: { type: Ride.END_RESERVATION_CONDITIONS_FAIL },
        refusals: { ...microMobilityRefusals, ...goOnWhenOver({ reservationId, projectId, carId, vType }) },
      }),
    );
    if (!mayEnd) return;
    // Who has gone back to the ride goes on riding. The next look at the end page must not lock the e-bike.
    if (Actions.currentScene() === askedFrom) {
      if (vType === VehicleType.ebike) dispatch(lockBleBeforeEndRide(true));
      else Actions.takePhotoMM();
    }
    dispatch({ type: Ride.END_RESERVATION_CONDITIONS_SUCCESS });
  };

/** Sends the photo of the parked vehicle and ends the ride. When the photo doesn't arrive, the ride goes on. */
export const submitMMPhoto =
  (
    reservationId: number,
    projectId: number,
    carId: number,
    photo: StillPhoto,
    vType: number,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await dispatch(
      callServer(() => ReservationRepository.submitBicyclePhoto(reservationId, projectId, carId, photo), {
        began: { type: Ride.SUBMIT_MM_PHOTO },
        succeeded: { type: Ride.SUBMIT_MM_PHOTO_SUCCESS },
        failed: { type: Ride.SUBMIT_MM_PHOTO_ERROR },
      }),
    );
    if (sent) await dispatch(endRide(reservationId, projectId, carId, vType));
  };
