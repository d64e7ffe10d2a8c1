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

/** The explanation of the photo, among the tutorials. */
export const PHOTO_TUTORIAL = 1;

export const updateLastReservationInfoObject = (lastReservationInfo: LastReservationInfo) => ({
  type: Ride.SAVE_LAST_RESERVATION_INFO,
  lastReservationInfo,
});

/** What follows a ride that is over: a card to scratch for some, the rating for all. */
export const goOnAfterRide =
  ({ reservationId, projectId, carId, vType }: LastReservationInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (projectId === A2B_FLOW_ID) await removeItem(ATTEMPT_ID).catch(console.warn);
    const hasCard = await dispatch(isEligibleForPriceCard(reservationId, projectId));
    Actions.navigateTo(hasCard ? 'scratchCard' : 'rateTheTrip', { reservationId, projectId });
    void lostEnd.forget();
    dispatch({ type: Ride.END_RESERVATION_SUCCESS, analytics: { reservationId, projectId, carId, vType } });
  };

/** The server's code against whatever is wished for a ride that is over: it was ended elsewhere, or by a lost call. */
const OVER = 4107;

/** Goes on as after an end where the question whether a ride may end comes too late. */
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
          // Should the trip state drop the ride now, then it has ended.
          if (error instanceof NoAnswerError) dispatch(updateLastReservationInfoObject({ ...ride, isEndLost: true }));
          return { type: failed, message: messageOf(error) };
        },
        refusals: endRefusals,
      }),
    );
    return !!ended;
  };

/** Ends a ride, or where its vehicle has to be photographed first, asks whether it may end and leads to the camera. */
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
    // Whoever went back to the ride meanwhile drives on.
    if (!mayEnd || Actions.currentScene() !== askedFrom) return;
    Actions.navigateTo(notToDisplayEndTripTutorial ? 'takeVehiclePhoto' : 'photoExplanation');
  };
