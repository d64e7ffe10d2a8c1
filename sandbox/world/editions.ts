import { currencyOf } from './prices';
import { regions } from './regions';
import { metresBetween } from './town';
import type { Position } from './world';

/** The regions of each edition, by the names that the configuration service and the operator's server are sent. */
const EDITIONS = [
  { key: 'vantik.Tavro', source: 'TAVRO_Dorvia', regions: [101] },
  { key: 'vantik.Tavro.ostrel', source: 'TAVRO_Europe', regions: [4, 3] },
  { key: 'com.mirvo.quarvel', source: 'TAVRO_QUARVEL', regions: [200] },
];
const ELSEWHERE = [6, 7, 8];

/** Whether an edition has cars only: the city edition. The others also have scooters, mopeds and bicycles. */
export const hasCarsOnly = (source: unknown) => source === 'TAVRO_QUARVEL';

export const currencyIn = (key: string) =>
  currencyOf((EDITIONS.find((one) => one.key === key)?.regions ?? ELSEWHERE)[0]);

export function regionsOf(source: unknown) {
  const ids = EDITIONS.find((one) => one.source === source)?.regions ?? ELSEWHERE;
  return ids.flatMap((id) => regions.filter((one) => one.id === id));
}

/** The edition's region nearest to a place. Without a place it returns all of them, to choose from. */
export function regionsAround(source: unknown, place: Position) {
  const all = regionsOf(source);
  if (!place.latitude || !place.longitude) return all;
  return all.sort((one, other) => metresBetween(one, place) - metresBetween(other, place)).slice(0, 1);
}
