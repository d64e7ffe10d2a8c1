import { newestOnly } from '../../core/newest';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { callServer, ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { RideActionTypes as Ride, type AppThunk, type StoreAction } from '../../store';

const SOON = 1000;
const REPORTS = 6;
const UNTIL_NEXT_REPORT = 10_000;

/** Tells the e-bike's end page whether to lock it by Bluetooth now. */
export const lockBleBeforeEndRide =
  (value: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: Ride.LOCK_BLUETOOTH_BEFORE_END_RIDE, value });
  };

export const showHideLoader = (display: boolean) => ({ type: Ride.SHOW_HIDE_LOADER, display });

/** Shows or hides a popup. It comes up when the loader before it has closed, and hides at once. */
const popup =
  (type: StoreAction['type']) =>
  (display: boolean): AppThunk =>
  (dispatch) => {
    setTimeout(() => dispatch({ type, display } as StoreAction), display === false ? 0 : SOON);
  };

export const setCantEndWhileRidingPopup = popup(Ride.SET_CANT_END_WHILE_RIDING_POPUP);
export const setLockIssuePopup = popup(Ride.SET_LOCK_ISSUE_POPUP);

const newReport = newestOnly();

/**
 * Tells the server whether the lock of the ride is closed. When the report gets lost it is sent again by itself, until
 * there is other news of the lock or the ride is over.
 */
export const sendLockStatus =
  (isLocked: boolean, shouldTakePhoto = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNewest = newReport();
    const trips = () => getState().tavroStateManager.tavroState;
    const id = trips().find(({ projectId }) => projectId === A2B_FLOW_ID)?.reservationId;
    if (!id) return;
    const report = callServer(() => ReservationRepository.updatekLockStatus(id, A2B_FLOW_ID, isLocked), {
      began: { type: Ride.SEND_LOCK_STATUS },
      succeeded: { type: Ride.SEND_LOCK_STATUS_SUCCESS },
      failed: { type: Ride.SEND_LOCK_STATUS_ERROR },
      refusals: isLocked ? undefined : 'untold',
    });
    let told = await dispatch(report);
    for (let times = 1; !told && !isLocked && times < REPORTS; times += 1) {
      await wait(UNTIL_NEXT_REPORT);
      if (!isNewest() || !trips().some(({ reservationId }) => reservationId === id)) return;
      told = await dispatch(report);
    }
    if (told && shouldTakePhoto) Actions.takePhotoMM();
  };

/** Lets the server lock an e-bike that the phone can't reach. */
export const lockEbikeFromServer =
  (reservationId: number, projectId: number, carId: number, shouldTakePhoto = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const locked = await dispatch(
      callServer(() => ReservationRepository.lockDoors(reservationId, projectId, carId, false), {
        began: { type: Ride.LOCK_EBIKE_FROM_SERVER },
        succeeded: { type: Ride.LOCK_EBIKE_FROM_SERVER_SUCCESS },
        failed: { type: Ride.LOCK_EBIKE_FROM_SERVER_FAIL },
        refusals: 'untold',
      }),
    );
    if (!shouldTakePhoto) return;
    if (locked) Actions.takePhotoMM();
    else dispatch(setLockIssuePopup(true));
  };
