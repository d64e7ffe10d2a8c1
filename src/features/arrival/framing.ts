import type { Coordinates } from '../../store';

/** How much the map shows around the vehicle at least, in degrees: the nearest houses. */
const AROUND = 0.0007;

const isKnown = ({ latitude, longitude }: Coordinates) => !!latitude && !!longitude;

/** What the map has to show: the vehicle with its surroundings, and the customer if the position is known. */
export function framing(customer: Coordinates | undefined, vehicle: Coordinates): Coordinates[] {
  const { latitude, longitude } = vehicle;
  const surroundings = [-AROUND, AROUND].map((away) => ({ latitude: latitude + away, longitude: longitude + away }));
  return [...(isKnown(vehicle) ? surroundings : []), ...(customer && isKnown(customer) ? [customer] : [])];
}
