import type { Coordinates } from '../platform/location';
import type { MapRegion } from '../platform/map';
import { list, only } from './kinds';

const MILES_PER_DEGREE = 60 * 1.1515;
const UNITS: Record<string, number> = { K: 1.609344, M: 1609.344, N: 0.8684 };

const isWithin = (most: number, degrees?: number) => Number.isFinite(degrees) && Math.abs(degrees!) <= most;

export const isPlace = (place?: Partial<Coordinates> | null): place is Coordinates =>
  isWithin(90, place?.latitude) && isWithin(180, place?.longitude);

/** A thing with a sound position: a map crashes on any other. */
export const placed = <Thing extends Coordinates>() => only<Thing>((thing) => isPlace(thing as Thing));

/** The entries of a server's list that have one. */
export const places = <Thing extends Coordinates>() => list(placed<Thing>());

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres ("K"), metres ("M"), nautical miles ("N") or, without a unit, miles. */
export function distanceBetweenCoordinates(lat1: number, lng1: number, lat2: number, lng2: number, unit = '') {
  if (lat1 === lat2 && lng1 === lng2) return 0;
  const cosine =
    Math.sin(radians(lat1)) * Math.sin(radians(lat2)) +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.cos(radians(lng1 - lng2));
  const miles = (Math.acos(Math.min(cosine, 1)) * 180 * MILES_PER_DEGREE) / Math.PI;
  return miles * (UNITS[unit] ?? 1);
}

const widened = (span: number) => span * (span > 1 ? 1.7 : 2);

/** The map region that shows both points with room around them. */
export const getRegionContainsCoordinates = (lat1: number, lng1: number, lat2: number, lng2: number): MapRegion => ({
  latitude: (lat1 + lat2) / 2,
  longitude: (lng1 + lng2) / 2,
  latitudeDelta: widened(Math.abs(lat1 - lat2)),
  longitudeDelta: widened(Math.abs(lng1 - lng2)),
});

interface Located {
  location: Coordinates;
}

/** Sorts things by their distance from a point and writes the distance on each, in words. */
export function distanceBetweenCoordinatesArr<Item extends Located>(
  { lat, lng }: { lat: number; lng: number },
  items: Item[],
  language?: string | null,
) {
  const away = ({ location }: Located) =>
    distanceBetweenCoordinates(location.latitude, location.longitude, lat, lng, 'K');
  const unit = language === 'he' ? 'ק״מ' : 'km';
  return items
    .map((item) => ({ item, distance: away(item) }))
    .sort((one, other) => one.distance - other.distance)
    .map(({ item, distance }) => ({ ...item, distanceFromCurrentLocation: `${distance.toFixed(1)} ${unit}` }));
}
