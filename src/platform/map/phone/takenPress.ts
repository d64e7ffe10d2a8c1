import type { Coordinates } from '../../location';

let taken: Coordinates | undefined;

/** An iPhone tells the map of each press, right after the polygons on which it fell. */
export const takePress = (place: Coordinates) => {
  taken = place;
};

export const isTaken = ({ latitude, longitude }: Coordinates) =>
  taken?.latitude === latitude && taken.longitude === longitude;
