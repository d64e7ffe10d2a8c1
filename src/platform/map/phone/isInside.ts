import type { Coordinates } from '../../location';

/** Whether a place lies within a ring: a line from there to the east crosses it an odd number of times. */
export function isInside(ring: Coordinates[], { latitude, longitude }: Coordinates) {
  const crossed = ring.filter((a, index) => {
    const b = ring.at(index - 1)!;
    if (a.latitude > latitude === b.latitude > latitude) return false;
    const share = (latitude - a.latitude) / (b.latitude - a.latitude);
    return longitude < a.longitude + share * (b.longitude - a.longitude);
  });
  return crossed.length % 2 === 1;
}
