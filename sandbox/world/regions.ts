import { CENTRE, type Position } from './world';

/** The regions lie side by side in the one town, each around a district of its own. */
const REGIONS = [
  { id: 101, name: 'dorvia', east: 0, north: 0 },
  { id: 200, name: 'dorvia', east: 0.0021, north: 0.0017 },
  { id: 3, name: 'ostrel', east: 0.0104, north: 0.0205 },
  { id: 4, name: 'quenza', east: -0.0096, north: 0.0209 },
  { id: 6, name: 'varnholt', east: 0.0134, north: -0.0172 },
  { id: 7, name: 'kelvrau', east: -0.012, north: -0.0145 },
  { id: 8, name: 'lunde', east: 0.0271, north: 0.0081 },
];

export const regions = REGIONS.map(({ id, name, east, north }) => ({ id, name, ...placed([east, north]) }));

/** Moves a point of the town's drawing, whose centre is 0, 0, to where the town stands. */
export function placed([east, north]: readonly number[]): Position {
  return {
    latitude: CENTRE.latitude + north,
    longitude: CENTRE.longitude + east / Math.cos((CENTRE.latitude * Math.PI) / 180),
  };
}

const NEAR = 0.5;

/** The regions around a position; all of them when none is given. */
export function regionsAround(latitude: number, longitude: number) {
  if (Number.isNaN(latitude) || Number.isNaN(longitude)) return regions;
  return regions.filter((one) => Math.hypot(one.latitude - latitude, one.longitude - longitude) < NEAR);
}
