import { deviceStorage } from './deviceStorage';

/** True while the phone holds what opens the vehicle of a ride without network. */
export async function isBleRideStored() {
  const found = await Promise.all([deviceStorage.find('carBLEObject'), deviceStorage.find('reservationId')]);
  return found.every(Boolean);
}
