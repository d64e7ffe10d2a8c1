import { showCustomMessage } from '../../core/messages';
import { VehicleType } from '../../core/operatorNumbers';
import type { FlowState } from '../../data';
import type { AppThunk, ScannedVehicleInfo } from '../../store';
import { lookUpCode, type Asker } from './lookUpCode';
import { unlockByCode } from './unlockByCode';

const ANOTHER_VEHICLE = 1956;

/** Whether the vehicle is that of the trip. Another maker's scooters are known by their plate alone. */
export function isVehicleOf(
  { carId, reservationDetails }: FlowState,
  vehicle: ScannedVehicleInfo,
  isBoardCode = false,
) {
  const [own, found] =
    isBoardCode || vehicle.vType === VehicleType.wind
      ? [reservationDetails?.carDetails?.boardNumber, vehicle.licencePlate]
      : [carId, vehicle.id];
  return !!own && own === found;
}

/** Opens the reserved vehicle by the code that stands on it. Resolves with whether it is open. */
export const submitVehicleCode =
  (text: string, trip: FlowState, asker: Asker = {}): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const vehicle = await dispatch(lookUpCode(text, asker));
    if (!vehicle) return false;
    if (isVehicleOf(trip, vehicle, asker.isBoardCode)) return dispatch(unlockByCode(trip, asker.isWanted));
    showCustomMessage(ANOTHER_VEHICLE);
    return false;
  };
