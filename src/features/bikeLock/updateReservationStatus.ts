import { ReservationRepository } from '../../data';

/** Tells the operator why a phone gave up on a lock. The customer needn't know how that goes. */
export function updateReservationStatus(vehicleId: number, reservationId: number | undefined, reason: string) {
  ReservationRepository.updateReservationStatus(vehicleId, reservationId, reason).catch(console.warn);
}
