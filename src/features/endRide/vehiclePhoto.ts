import { callServer, ReservationRepository, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import type { StillPhoto } from '../../platform/camera';
import { RideActionTypes as Ride, type AppThunk, type LastReservationInfo, type UserData } from '../../store';
import { isPhotoMandatory } from './endPhoto';
import { endOnServer, goOnAfterRide, PHOTO_TUTORIAL, updateLastReservationInfoObject } from './endRide';
import { navigateToEndRideScreen } from './endRoute';

/** Ends the ride after its photo was sent. When the server refuses, the page opens that says what is in the way. */
export const endRideAfterPhotoTaken =
  (reservationId: number, projectId: number, carId: number, vType: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const ride: LastReservationInfo = { reservationId, projectId, carId, vType };
    dispatch({ type: Ride.END_RESERVATION_FROM_END_RIDE_PHOTO });
    dispatch(updateLastReservationInfoObject(ride));
    if (!(await dispatch(endOnServer(ride, Ride.END_RESERVATION_FAIL_FROM_END_RIDE_PHOTO)))) {
      navigateToEndRideScreen(ride);
      return;
    }
    await dispatch(goOnAfterRide(ride));
    const analytics = { reservationId, projectId, carId, vType };
    dispatch({ type: Ride.END_RESERVATION_SUCCESS_FROM_END_RIDE_PHOTO, analytics });
  };

/** Sends the photo of the parked vehicle. Where a photo is mandatory, the ride ends only with it. */
export const submitVehiclePhoto =
  (
    reservationId: number,
    projectId: number,
    carId: number,
    photo: StillPhoto,
    vType: number,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const endsRide = isPhotoMandatory(getState(), vType);
    const sent = await dispatch(
      callServer(() => ReservationRepository.submitBicyclePhoto(reservationId, projectId, carId, photo), {
        began: { type: Ride.SUBMIT_VEHICLE_PHOTO },
        succeeded: { type: Ride.SUBMIT_VEHICLE_PHOTO_SUCCESS },
        failed: { type: Ride.SUBMIT_VEHICLE_PHOTO_FAIL },
      }),
    );
    if (!sent) return;
    if (endsRide) await dispatch(endRideAfterPhotoTaken(reservationId, projectId, carId, vType));
    else Actions.rateTheTrip({ reservationId, projectId });
  };

/** Tells the server whether the customer wants to see the explanation again. */
export const updateUserTutorialObject =
  (user: UserData, notToDisplay: boolean): AppThunk<Promise<void>> =>
  async () => {
    const preference = { driverTutorialTypeId: PHOTO_TUTORIAL, notToDisplay };
    try {
      await UserRepository.update({
        personal: { customerToken: user.personal?.customerToken },
        drivingSettings: { driverTutorialPreferenceList: [preference] },
      });
    } catch (error) {
      console.warn('The tutorial’s box was not stored', error);
    }
  };
