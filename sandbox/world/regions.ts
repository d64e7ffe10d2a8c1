import { placed } from './town';

/** The regions lie side by side in the one town, each around a place where cars stand. */
const REGIONS = [
  { id: 101, icon: 'dorvia', east: 0, north: 0 },
  { id: 200, icon: 'dorvia', east: 0.0021, north: 0.0017 },
  { id: 3, icon: 'ostrel', east: 0.0134, north: 0.01 },
  { id: 4, icon: 'quenza', east: -0.0126, north: 0.0104 },
  { id: 6, icon: 'varnholt', east: 0.0152, north: 0.002 },
  { id: 7, icon: 'kelvrau', east: -0.0072, north: -0.0108 },
  { id: 8, icon: 'lunde', east: 0.001, north: 0.0268 },
];

export const regions = REGIONS.map(({ id, icon, east, north }) => ({ id, icon, ...placed([east, north]) }));
