import { showToasterWithMessage } from '../../core/messages';
import { VehicleType } from '../../core/operatorNumbers';
import { translation } from '../../core/texts';
import { callServer, deviceStorage, oneWayKinds, ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { within } from '../../platform/within';
import { RideActionTypes as Ride, type AppThunk, type ReservationDetails } from '../../store';
import { BLE_EXPLAINED, hasBLEPermission } from '../permissions/permissionManager';
import { exactPosition } from '../position/exactPosition';
import { getWaiverOffer } from '../waiver/getWaiverOffer';

const PATIENCE = 10_000;

/** Reads the reservation. This also stores on the phone what opens the vehicle. */
const readReservation =
  (reservationId: number, projectId: number): AppThunk<Promise<ReservationDetails | undefined>> =>
  async (_dispatch, getState) => {
    try {
      return await within(PATIENCE, ReservationRepository.getReservationById(reservationId, projectId));
    } catch (error) {
      console.warn('The reservation stays as it was known', error);
      const trips = getState().tavroStateManager.tavroState;
      return trips.find((trip) => trip.reservationId === reservationId)?.reservationDetails;
    }
  };

async function mustExplainBluetooth({ ble, enableBle }: Partial<ReservationDetails> = {}) {
  if (!ble || !enableBle || (await hasBLEPermission())) return false;
  return !(await deviceStorage.find(BLE_EXPLAINED));
}

async function nextScreen(vType: number, reservation?: ReservationDetails): Promise<string> {
  // These scooters unlock when the arrival is reported.
  if (vType === VehicleType.wind) return 'drivingWind';
  if (!oneWayKinds[vType]?.hasPin) return 'unlockVehicle';
  return (await mustExplainBluetooth(reservation).catch(() => false)) ? 'preBlePermission' : 'damageReport';
}

/** Reports to the server that the customer has found the vehicle, with the position, and opens the next screen. */
export const imHere =
  (carId: number, projectId: number, reservationId: number, vType: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    dispatch({ type: Ride.IM_HERE_PRESSED });
    const position = await exactPosition();
    if (!position) {
      dispatch({ type: Ride.IM_HERE_FAIL });
      showToasterWithMessage({ message: 'Oops!', description: translation('error_customMessage_4345'), type: 'error' });
      return;
    }
    const arrived = await dispatch(
      callServer(() => ReservationRepository.imHere(reservationId, position, carId, projectId, vType), {
        failed: { type: Ride.IM_HERE_FAIL },
      }),
    );
    if (!arrived) return;
    dispatch({ type: Ride.GET_WAIVER_REQUEST });
    dispatch({ type: Ride.PURCHASE_WAIVER_RESET });
    dispatch(getWaiverOffer(reservationId));
    const route = await nextScreen(vType, await dispatch(readReservation(reservationId, projectId)));
    dispatch({ type: Ride.IM_HERE_SUCCESS });
    // The next screen opens only over the page from which it was asked for. From the map, the ride banner leads there.
    if (Actions.currentScene() === askedFrom) Actions.navigateTo(route, { reservationId });
  };
