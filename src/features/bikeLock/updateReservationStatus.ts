import { ReservationRepository } from '../../data';

/** Tells the operator why a phone couldn't move a lock. Whether this arrives doesn't matter to the customer. */
export function updateReservationStatus(vehicleId: number, reservationId: number | undefined, reason: string) {
  ReservationRepository.updateReservationStatus(vehicleId, reservationId, reason).catch(console.warn);
}
