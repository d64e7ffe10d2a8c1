import { placed } from './town';

const PLACES = [
  { name: 'Old Harbour', at: [0.0052, 0.0009] },
  { name: 'Millbank', at: [0.0061, -0.0118] },
  { name: 'Rivermouth', at: [-0.0172, -0.0021] },
] as const;

/** Where cars are rented for days and weeks. */
export const rentalHubs = PLACES.map(({ name, at }, index) => ({ id: index + 1, name, ...placed(at) }));

/** Days: the shortest and the longest rental, and how far ahead one begins at most. */
export const RENTAL = { mindays: 3, maxdays: 30, advancedays: 60 };
