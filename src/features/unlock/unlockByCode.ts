import { VehicleType } from '../../core/operatorNumbers';
import { callServer, oneWayKinds, ReservationRepository, type FlowState } from '../../data';
import { Actions } from '../../navigation/service';
import { buildSettings } from '../../platform/buildSettings';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { unlockEbike } from '../bikeLock/unlockEbike';
import { navigateToDrivingScreen } from '../trip/navigateToDrivingScreen';
import { always } from './lookUpCode';
import { showHideLoader } from './scanFlags';
import { rememberOpened } from './useIsOpened';

const unlockFromServer =
  ({ reservationId, projectId, carId, vType }: FlowState): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const pin = buildSettings.scanPin ?? '';
    const call = () => ReservationRepository.pinCodeAndUnlockDoors(reservationId, projectId, carId, pin, false, false);
    const succeeded = { type: Ride.PIN_CODE_VALIDATION_SUCCESS, analytics: { reservationId, carId, vType } };
    return !!(await dispatch(callServer(call, { succeeded })));
  };

const unlock =
  (trip: FlowState, isWanted: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Vehicles of this kind are open as soon as their customer has arrived.
    if (trip.vType === VehicleType.wind) return true;
    const byPhone = trip.vType === VehicleType.ebike ? await dispatch(unlockEbike(trip, isWanted)) : undefined;
    return byPhone ?? dispatch(unlockFromServer(trip));
  };

/** Opens the vehicle of the customer who stands before it, and leads on to the ride. */
export const unlockByCode =
  (trip: FlowState, isWanted = always): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (oneWayKinds[trip.vType]?.hasPin) {
      // Its PIN comes after the look for damage.
      if (trip.passStatus?.isPassDamage) Actions.unlockVehiclePinCode({ reservationId: trip.reservationId });
      else trip.routToScreen?.(trip.scene);
      return true;
    }
    dispatch(showHideLoader(true));
    const isOpen = await dispatch(unlock(trip, isWanted));
    if (isOpen) await rememberOpened(trip.reservationId).catch(console.warn);
    dispatch(showHideLoader(false));
    if (isOpen && isWanted()) navigateToDrivingScreen(trip);
    return isOpen;
  };
