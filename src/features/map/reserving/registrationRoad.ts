/** How reports name the card that a registration began at, and the route that registers for such a vehicle. */
const byType: Record<number, { word: string; route: string }> = {
  1: { word: 'car', route: 'redirectToRegistration' },
  2: { word: 'moped', route: 'longReg' },
  3: { word: 'kickScooter', route: 'shortRegistrationWithDL' },
  4: { word: 'mobike', route: 'shortRegistrationWithDL' },
  5: { word: 'ebike', route: 'shortRegistrationWithDL' },
  6: { word: 'ks_wind', route: 'shortRegistrationWithDL' },
};

/** Later types are all kinds of moped. */
export const sourcePage = (vType: number) => `VehicleCard(${(byType[vType] ?? byType[2]).word})`;

export function registrationRoute(vType: number) {
  if (!byType[vType]) throw new Error(`Nobody registers for vehicles of type ${vType}`);
  return byType[vType].route;
}
