import { currencyOf } from './prices';
import { regions } from './regions';
import { metresBetween } from './town';
import type { Position } from './world';

/** Where each edition drives: by the key that the configuration service is told, and by the app's own headers. */
const EDITIONS = [
  { key: 'vantik.Tavro', source: 'TAVRO_Dorvia', regions: [101] },
  { key: 'vantik.Tavro.ostrel', source: 'TAVRO_Europe', regions: [4, 3] },
  { key: 'com.mirvo.quarvel', source: 'TAVRO_QUARVEL', regions: [200] },
];
const ELSEWHERE = [6, 7, 8];

/** The city edition shares cars alone; the others also have scooters, mopeds and bicycles. */
export const hasCarsOnly = (source: unknown) => source === 'TAVRO_QUARVEL';

export const currencyIn = (key: string) =>
  currencyOf((EDITIONS.find((one) => one.key === key)?.regions ?? ELSEWHERE)[0]);

export function regionsOf(source: unknown) {
  const ids = EDITIONS.find((one) => one.source === source)?.regions ?? ELSEWHERE;
  return ids.flatMap((id) => regions.filter((one) => one.id === id));
}

/** The edition's region around a place. Somebody without one has the choice of all. */
export function regionsAround(source: unknown, place: Position) {
  const all = regionsOf(source);
  if (!place.latitude || !place.longitude) return all;
  return all.sort((one, other) => metresBetween(one, place) - metresBetween(other, place)).slice(0, 1);
}
