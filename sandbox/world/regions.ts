import { placed } from './town';

/** The regions lie side by side in the one town, each around a district of its own. */
const REGIONS = [
  { id: 101, icon: 'dorvia', east: 0, north: 0 },
  { id: 200, icon: 'dorvia', east: 0.0021, north: 0.0017 },
  { id: 3, icon: 'ostrel', east: 0.0104, north: 0.0205 },
  { id: 4, icon: 'quenza', east: -0.0096, north: 0.0209 },
  { id: 6, icon: 'varnholt', east: 0.0134, north: -0.0172 },
  { id: 7, icon: 'kelvrau', east: -0.012, north: -0.0145 },
  { id: 8, icon: 'lunde', east: 0.0271, north: 0.0081 },
];

export const regions = REGIONS.map(({ id, icon, east, north }) => ({ id, icon, ...placed([east, north]) }));
