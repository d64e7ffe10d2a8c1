import type { BleObject, FlowState, ReservationDetails } from '../store/records';
import { deviceStorage } from './deviceStorage';
import { bleOf } from './tripState/rideRecords';

/**
 * True while the phone holds what opens the vehicle of a ride without network. The id of the ride's screen outlives its
 * ride, so a car that is only reserved doesn't count.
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
