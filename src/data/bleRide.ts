import type { BleObject, FlowState, ReservationDetails } from '../store/records';
import { deviceStorage } from './deviceStorage';
import { bleOf } from './tripState/rideRecords';

/**
 * Whether the phone holds what opens the vehicle of a running ride without network. The stored `reservationId` may be
 * left from an earlier ride, so the stored record must have the same.
 */
export async function isBleRideStored() {
  const [ble, rideId, owner] = await Promise.all([
    deviceStorage.find('carBLEObject'),
    deviceStorage.find('reservationId'),
    deviceStorage.find<ReservationDetails>('reservationInfo'),
  ]);
  return !!ble && !!rideId && (!owner || String(owner.id) === String(rideId));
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
