import type { Coordinates } from '../../store';

/** Never nearer than the houses around the vehicle, in degrees. */
const AROUND = 0.0007;

const isKnown = ({ latitude, longitude }: Coordinates) => !!latitude && !!longitude;

/** What the map has to show: the vehicle with its surroundings, and the customer once anybody knows where he is. */
export function framing(customer: Coordinates | undefined, vehicle: Coordinates): Coordinates[] {
  const { latitude, longitude } = vehicle;
  const surroundings = [-AROUND, AROUND].map((away) => ({ latitude: latitude + away, longitude: longitude + away }));
  return [...(isKnown(vehicle) ? surroundings : []), ...(customer && isKnown(customer) ? [customer] : [])];
}
