/** The keys of the values that are stored encrypted: login tokens, and whatever opens a vehicle or guards that. */
export const secretKeys = [
  'User1',
  'tokens',
  'RegistrationStateObj',
  'carBLEObject',
  'reservationInfo',
  'bluetoothJson',
  'wrongPins',
] as const;
