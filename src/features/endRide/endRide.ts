import { NoAnswerError } from '../../core/noAnswer';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { messageOf } from '../../core/utils';
import { ATTEMPT_ID, callServer, lostEnd, refusalCode, ReservationRepository, type Refusals } from '../../data';
import { Actions } from '../../navigation/service';
import { removeItem } from '../../platform/storage';
import { RideActionTypes as Ride, type AppThunk, type LastReservationInfo, type TutorialPreference } from '../../store';
import { isMicroMobility, isPhotoMandatory } from './endPhoto';
import { endRefusals } from './endRefusals';
import { isEligibleForPriceCard } from './priceCard';

/** The number of the tutorial that explains the photo. */
export const PHOTO_TUTORIAL = 1;

export const updateLastReservationInfoObject = (lastReservationInfo: LastReservationInfo) => ({
  type: Ride.SAVE_LAST_RESERVATION_INFO,
  lastReservationInfo,
});

/** Opens what follows a ride: for some a card to scratch, for all the rating. */
export const goOnAfterRide =
  ({ reservationId, projectId, carId, vType }: LastReservationInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (projectId === A2B_FLOW_ID) await removeItem(ATTEMPT_ID).catch(console.warn);
    const hasCard = await dispatch(isEligibleForPriceCard(reservationId, projectId));
    Actions.navigateTo(hasCard ? 'scratchCard' : 'rateTheTrip', { reservationId, projectId });
    void lostEnd.forget();
    dispatch({ type: Ride.END_RESERVATION_SUCCESS, analytics: { reservationId, projectId, carId, vType } });
  };

/**
 * The server refuses, by this number, all changes of a ride that is over. It was ended elsewhere, or by a call whose
 * answer got lost.
 */
const OVER = 4107;

/** Goes on as after an end when the ride turns out to be over already. */
export const goOnWhenOver = (ride: LastReservationInfo): Refusals => ({
  [OVER]({ dispatch }) {
    dispatch(updateLastReservationInfoObject(ride));
    return dispatch(goOnAfterRide(ride));
  },
});

type EndFailure = typeof Ride.END_RESERVATION_FAIL | typeof Ride.END_RESERVATION_FAIL_FROM_END_RIDE_PHOTO;

/** Ends the ride on the server. Resolves with whether it did. */
export const endOnServer =
  (ride: LastReservationInfo, failed: EndFailure): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { reservationId, projectId, carId } = ride;
    const end = () =>
      ReservationRepository.endReservation(reservationId, projectId, carId).catch((error: unknown) => {
        if (refusalCode(error) !== OVER) throw error;
      });
    const ended = await dispatch(
      callServer(() => lostEnd.send(ride, end), {
        failed: (error) => {
          // When the trip state drops the ride from now on, it has ended.
          if (error instanceof NoAnswerError) dispatch(updateLastReservationInfoObject({ ...ride, isEndLost: true }));
          return { type: failed, message: messageOf(error) };
        },
        refusals: endRefusals,
      }),
    );
    return !!ended;
  };

/**
 * Ends a ride. When its vehicle has to be photographed first, this asks whether the ride may end, and opens the camera.
 */
export const endRide =
  (
    reservationId: number,
    projectId: number,
    carId: number,
    vType: number,
    driverTutorialPreferenceList?: TutorialPreference[] | null,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const preference = driverTutorialPreferenceList?.find((one) => one.driverTutorialTypeId === PHOTO_TUTORIAL);
    const notToDisplayEndTripTutorial = preference?.notToDisplay ?? false;
    const ride: LastReservationInfo = { reservationId, projectId, carId, vType, notToDisplayEndTripTutorial };
    const askedFrom = Actions.currentScene();
    const last = getState().drivingReducerV2.lastReservationInfo;
    const isLost = !!last?.isEndLost && last.reservationId === reservationId;
    const isPhotoFirst = isPhotoMandatory(getState(), vType) && !isMicroMobility(vType) && !isLost;
    dispatch({ type: Ride.END_RESERVATION });
    dispatch(updateLastReservationInfoObject(ride));
    if (!isPhotoFirst) {
      if (await dispatch(endOnServer(ride, Ride.END_RESERVATION_FAIL))) await dispatch(goOnAfterRide(ride));
      return;
    }
    const mayEnd = await dispatch(
      callServer(() => ReservationRepository.endReservationCheck(reservationId, projectId, carId), {
        succeeded: { type: Ride.SHOW_HIDE_LOADER, display: false },
        failed: (error) => ({ type: Ride.END_RESERVATION_FAIL, message: messageOf(error) }),
        refusals: { ...endRefusals, ...goOnWhenOver(ride) },
      }),
    );
    // The camera doesn't open when the customer has gone back to the ride.
    if (!mayEnd || Actions.currentScene() !== askedFrom) return;
    Actions.navigateTo(notToDisplayEndTripTutorial ? 'takeVehiclePhoto' : 'photoExplanation');
  };
