/** The keys whose values lie in the encrypted store: login tokens and whatever opens a vehicle, or guards it. */
export const secretKeys = [
  'User1',
  'tokens',
  'RegistrationStateObj',
  'carBLEObject',
  'reservationInfo',
  'bluetoothJson',
  'wrongPins',
] as const;
