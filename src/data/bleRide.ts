import type { BleObject, FlowState, ReservationDetails } from '../store/records';
import { deviceStorage } from './deviceStorage';
import { bleOf } from './tripState/rideRecords';

/** True while the phone holds what opens the vehicle of a ride without network. */
export async function isBleRideStored() {
  const found = await Promise.all([deviceStorage.find('carBLEObject'), deviceStorage.find('reservationId')]);
  return found.every(Boolean);
}

/** The unit of a ride's vehicle. With two reservations the phone keeps one unit, which may be the other vehicle's. */
export async function bleOfRide({
  reservationId,
  reservationDetails,
}: Pick<FlowState, 'reservationId' | 'reservationDetails'>): Promise<BleObject | null> {
  const owner = await deviceStorage.find<ReservationDetails>('reservationInfo');
  if (!owner || String(owner.id) === String(reservationId)) return deviceStorage.find<BleObject>('carBLEObject');
  return reservationDetails ? bleOf(reservationDetails) : null;
}
