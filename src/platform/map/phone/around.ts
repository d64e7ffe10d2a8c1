import { Dimensions } from 'react-native';

import type { Coordinates } from '../../location';
import type { Edges } from '../types';

/** The zoom at which a single place is shown. Browsers count otherwise and call it 17. */
const NEAREST = 18;
const DEGREES_PER_POINT = 360 / (256 * 2 ** NEAREST);

/**
 * A single place has no size to fit, so phones would go as near as they can: this gives the corners of a box around
 * it that fills the map's width between the edges.
 */
export function around(places: Coordinates[], { left, right }: Edges): Coordinates[] {
  if (places.length !== 1) return places;
  const [{ latitude, longitude }] = places;
  const east = ((Dimensions.get('window').width - left - right) * DEGREES_PER_POINT) / 2;
  const north = east * Math.cos((latitude * Math.PI) / 180);
  return [
    { latitude: latitude - north, longitude: longitude - east },
    { latitude: latitude + north, longitude: longitude + east },
  ];
}
