import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Language } from '../call';
import { CENTRE, type Position } from './world';

type Point = readonly [east: number, north: number];

interface Feature {
  type: 'Feature';
  properties: { kind: string; name?: string; he?: string; rank?: number };
  geometry: { type: string; coordinates: unknown };
}

/** A house by the road: the place where a vehicle can stand, and an address. */
export interface House extends Position {
  street: Record<Language, string>;
  number: number;
}

const METRES = 111_320;
const SHRINK = Math.cos((CENTRE.latitude * Math.PI) / 180);

/** The place of a point on the town's drawing, whose centre is 0, 0. */
export const placed = ([east, north]: Point): Position => ({
  latitude: CENTRE.latitude + north,
  longitude: CENTRE.longitude + east / SHRINK,
});

/** The point on the drawing for a place. There both directions have the same scale. */
export const drawn = ({ latitude, longitude }: Position): Point => [
  (longitude - CENTRE.longitude) * SHRINK,
  latitude - CENTRE.latitude,
];

export function metresBetween(a: Position, b: Position) {
  const [east, north] = drawn(a);
  const [otherEast, otherNorth] = drawn(b);
  return Math.hypot(east - otherEast, north - otherNorth) * METRES;
}

/** Computes something when it is first needed, and keeps it. */
function once<T>(make: () => T) {
  let made: { value: T } | undefined;
  return () => (made ??= { value: make() }).value;
}

const features = once(
  () => JSON.parse(readFileSync(join(__dirname, '../town/town.geojson'), 'utf8')).features as Feature[],
);

const DIGITS = 1e6;
const short = (value: number) => Math.round(value * DIGITS) / DIGITS;

function moved(coordinates: unknown): unknown {
  if (!Array.isArray(coordinates)) return coordinates;
  if (typeof coordinates[0] !== 'number') return coordinates.map(moved);
  const { latitude, longitude } = placed(coordinates as unknown as Point);
  return [short(longitude), short(latitude)];
}

/** The whole drawing at its place on the earth, as GeoJSON text. */
export const townMap = once(() =>
  JSON.stringify({
    type: 'FeatureCollection',
    features: features().map((one) => ({
      ...one,
      geometry: { ...one.geometry, coordinates: moved(one.geometry.coordinates) },
    })),
  }),
);

const linesOf = (kinds: string[]) =>
  features().filter(({ properties }) => kinds.includes(properties.kind)) as (Feature & {
    geometry: { coordinates: Point[] };
  })[];

/** Every road that people walk and drive on, as lines of the drawing. */
export const roads = once(() =>
  linesOf(['local', 'street', 'arterial', 'path']).map(({ geometry }) => geometry.coordinates),
);

const HOUSE_EVERY = 24 / METRES;
/** From the middle of the road to its kerb, by kind of road. */
const KERB: Record<string, number> = { local: 3.2 / METRES, street: 4.4 / METRES, arterial: 6 / METRES };

/** All houses, each at the kerb of a named street; their numbers run on along every street of one name. */
export const houses = once(() => {
  const numbers = new Map<string, number>();
  const found: House[] = [];
  for (const { properties, geometry } of linesOf(Object.keys(KERB))) {
    const { name, he = name, kind } = properties;
    if (!name || !he) continue;
    let untilNext = HOUSE_EVERY / 2;
    for (let index = 1; index < geometry.coordinates.length; index++) {
      const [from, to] = [geometry.coordinates[index - 1], geometry.coordinates[index]];
      const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
      const way: Point = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
      for (; untilNext < length; untilNext += HOUSE_EVERY) {
        const number = (numbers.get(name) ?? 0) + 1;
        numbers.set(name, number);
        const side = number % 2 ? KERB[kind] : -KERB[kind];
        const place: Point = [from[0] + way[0] * untilNext - way[1] * side, from[1] + way[1] * untilNext + way[0] * side];
        found.push({ ...placed(place), street: { en: name, es: name, he }, number });
      }
      untilNext -= length;
    }
  }
  return found;
});

export function nearest<T extends Position>(places: readonly T[], to: Position): T {
  const { latitude, longitude } = to;
  let best = places[0];
  let least = Infinity;
  // Plain loops, since this looks at thousands of houses many times in a test.
  for (let index = 0; index < places.length; index++) {
    const place = places[index];
    const east = (place.longitude - longitude) * SHRINK;
    const north = place.latitude - latitude;
    const distance = east * east + north * north;
    if (distance < least) {
      best = place;
      least = distance;
    }
  }
  return best;
}

const CITY: Record<Language, string> = { en: 'Old Town', es: 'Old Town', he: 'העיר העתיקה' };
const COUNTRY: Record<Language, string> = { en: 'Dorvia', es: 'Dorvia', he: 'דורביה' };

export function addressOf({ street, number, latitude, longitude }: House, language: Language) {
  const address = street[language];
  return {
    fullAddress: `${address} ${number}, ${CITY[language]}`,
    address,
    street: address,
    number: String(number),
    city: CITY[language],
    country: COUNTRY[language],
    latitude,
    longitude,
  };
}

/** Kept between towns: each begins with the same vehicles at the same places, whose houses take long to find. */
const housesAt = new Map<string, House>();

function houseAt(position: Position) {
  const key = `${position.latitude} ${position.longitude}`;
  const house = housesAt.get(key) ?? nearest(houses(), position);
  housesAt.set(key, house);
  return house;
}

export const addressAt = (position: Position, language: Language) => addressOf(houseAt(position), language);

const SUGGESTIONS = 10;
const words = (text: string) => text.toLowerCase().split(/[\s,]+/).filter(Boolean);

/** Houses whose street, number or town begin with the typed words, one for each street unless a number is typed. */
export function housesLike(typed: string, language: Language): House[] {
  const wanted = words(typed);
  const number = Number(wanted.find((word) => /^\d+$/.test(word)) ?? 1);
  const names = wanted.filter((word) => !/^\d+$/.test(word));
  if (!names.length) return [];
  return houses()
    .filter((house) => house.number === number)
    .filter(({ street }) => {
      const known = words(`${street[language]} ${street.en} ${CITY[language]} ${CITY.en}`);
      return names.every((name) => known.some((word) => word.startsWith(name)));
    })
    .slice(0, SUGGESTIONS);
}

const ringRoad = once(() => linesOf(['highway']).filter(({ properties }) => properties.name === 'Ring Road')[0].geometry.coordinates);

/** The outline of the area inside the ring road, drawn in by a factor. */
export const insideRing = (factor: number): Position[] =>
  ringRoad().map(([east, north]) => placed([east * factor, north * factor]));

/** The big parks, where nobody may leave a vehicle. */
export const bigParks = once(() =>
  features()
    .filter(({ properties }) => properties.kind === 'park' && properties.name?.endsWith(' Park'))
    .map(({ geometry }) => (geometry.coordinates as Point[][])[0].map(placed)),
);

export function isInside({ latitude, longitude }: Position, outline: Position[]) {
  let inside = false;
  outline.forEach((a, index) => {
    const b = outline[(index || outline.length) - 1];
    const crosses = a.latitude > latitude !== b.latitude > latitude;
    const at = ((b.longitude - a.longitude) * (latitude - a.latitude)) / (b.latitude - a.latitude) + a.longitude;
    if (crosses && longitude < at) inside = !inside;
  });
  return inside;
}
