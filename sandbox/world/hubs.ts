import { placed } from './town';

const PLACES = [
  { name: 'Old Harbour', at: [0.0052, 0.0009] },
  { name: 'Millbank', at: [0.0061, -0.0118] },
  { name: 'Rivermouth', at: [-0.0172, -0.0021] },
] as const;

/** The places where cars are rented for days or weeks. */
export const rentalHubs = PLACES.map(({ name, at }, index) => ({ id: index + 1, name, ...placed(at) }));

/** The limits of a rental in days: its shortest and longest duration, and how far ahead it may begin. */
export const RENTAL = { mindays: 3, maxdays: 30, advancedays: 60 };
