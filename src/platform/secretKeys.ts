/** The keys whose values lie in the encrypted store: login tokens and whatever opens a vehicle. */
export const secretKeys = [
  'User1',
  'tokens',
  'RegistrationStateObj',
  'carBLEObject',
  'reservationInfo',
  'bluetoothJson',
] as const;
