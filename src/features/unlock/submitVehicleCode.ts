import { VehicleType } from '../../core/operatorNumbers';
import { callServer, oneWayKinds, ReservationRepository, type FlowState } from '../../data';
import { showCustomMessage } from '../../core/messages';
import { Actions } from '../../navigation/service';
import type { AppThunk } from '../../store';
import { navigateToDrivingScreen } from './navigateToDrivingScreen';
import { lookUpCode } from './lookUpCode';
import { showHideLoader } from './scanFlags';

/** The server wants one, but only the code counts. */
const ANY_PIN = '1234';

const ANOTHER_VEHICLE = { response: { data: 1956 } };

/** Has the server open the customer's vehicle, and leads on to the ride. */
export const unlockByCode =
  (trip: FlowState): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { reservationId, projectId, carId, vType } = trip;
    if (oneWayKinds[vType]?.hasPin) {
      Actions.unlockVehiclePinCode({ reservationId });
      return true;
    }
    dispatch(showHideLoader(true));
    // Vehicles of this kind are open as soon as their customer has arrived.
    const opened =
      vType === VehicleType.wind ||
      (await dispatch(
        callServer(() => ReservationRepository.pinCodeAndUnlockDoors(reservationId, projectId, carId, ANY_PIN, false, false), {}),
      ));
    dispatch(showHideLoader(false));
    if (opened) navigateToDrivingScreen(trip);
    return !!opened;
  };

/** Opens the reserved vehicle by the code that stands on it. Resolves with whether it is open. */
export const submitVehicleCode =
  (text: string, trip: FlowState, isScanned = false, isBoardCode = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const vehicle = await dispatch(lookUpCode(text, isScanned, isBoardCode));
    if (!vehicle) return false;
    if (vehicle.id !== trip.carId) {
      showCustomMessage(ANOTHER_VEHICLE);
      return false;
    }
    return dispatch(unlockByCode(trip));
  };
