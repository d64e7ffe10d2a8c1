import { location, type Coordinates } from './location';

const isWithin = (value: unknown, limit: number): value is number =>
  typeof value === 'number' && Math.abs(value) <= limit;

/** The position that the phone remembers, checked. Fails when there is none. */
export async function getLastLocation(): Promise<Coordinates> {
  if (!location.getLastKnown) throw new Error('LocationModule not available');
  const position = await location.getLastKnown();
  if (typeof position !== 'object' || !position) throw new Error('Invalid location object');
  const { latitude, longitude }: { latitude?: unknown; longitude?: unknown } = position;
  if (!isWithin(latitude, 90) || !isWithin(longitude, 180)) {
    throw new Error(`Invalid coordinates: lat=${latitude}, lng=${longitude}`);
  }
  return { ...position, latitude, longitude };
}

export const LocationModule = { getLastLocation };
