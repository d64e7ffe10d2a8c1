import { rentalHubs } from './hubs';
import { modelOf, rentedOut, type Model } from './models';
import { seeded } from './random';
import { bigParks, drawn, houses, insideRing, isInside } from './town';
import { stateOf, type Position } from './world';
import type { World } from './world';

export const ROUND_TRIP = 1;
export const ONE_WAY = 5;

export interface Vehicle extends Position {
  id: number;
  project: typeof ROUND_TRIP | typeof ONE_WAY;
  vType: number;
  group: string;
  modality: number;
  model: Model;
  plate: string;
  nickName: string;
  /** The fuel in percent. */
  fuel: number;
  /** The number of the car park where the vehicle stands. */
  parking?: number;
  /** The station of a round-trip car. */
  station?: number;
  /** The hub where the car is rented by the day. */
  hub?: number;
}

/** A car park, a bicycle station or the home of round-trip cars. */
export interface Parking extends Position {
  id: number;
  modality: number;
  vType: number;
}

interface Kind {
  vType: number;
  group: string;
  modality: number;
  models: number[];
  count: number;
}

/** The modality of vehicles without a station. Bicycles have 4, booked cars 2. */
const FLOATING = 3;
const CYCLE = 4;
const BOOKED = 2;

const kinds: Kind[] = [
  { vType: 1, group: 'car', modality: FLOATING, models: [1, 3, 5], count: 160 },
  { vType: 2, group: 'moped', modality: FLOATING, models: [21], count: 120 },
  { vType: 3, group: 'scooter', modality: FLOATING, models: [31], count: 120 },
  { vType: 4, group: 'bicycle', modality: CYCLE, models: [41], count: 100 },
  { vType: 5, group: 'ebike', modality: CYCLE, models: [51], count: 100 },
];

/** Vehicles that are found by their code: scooters from another maker, and mopeds that open by a scan. */
const scannedKinds: Kind[] = [
  { vType: 6, group: 'scooter', modality: FLOATING, models: [61], count: 20 },
  { vType: 7, group: 'moped', modality: FLOATING, models: [71], count: 10 },
  { vType: 8, group: 'moped', modality: FLOATING, models: [81], count: 10 },
  { vType: 9, group: 'moped', modality: FLOATING, models: [91], count: 10 },
];

/** How far out a one-way ride may end, as a part of the way to the ring road. */
const zoneReach = (vType: number) => ({ 1: 0.97, 2: 0.85, 7: 0.85, 8: 0.85, 9: 0.85 })[vType] ?? 0.65;

/** From the middle of the town to the ring road, in degrees of latitude. */
const RADIUS = 0.035;

const outlines = new Map<number, Position[]>();

export function zoneOf(vType: number) {
  const reach = zoneReach(vType);
  if (!outlines.has(reach)) outlines.set(reach, insideRing(reach));
  return outlines.get(reach) as Position[];
}

export const mayEndAt = (vType: number, position: Position) =>
  isInside(position, zoneOf(vType)) && !bigParks().some((park) => isInside(position, park));

const NAMES = ['Pepper', 'Olive', 'Sunny', 'Rocket', 'Ziggy', 'Mango', 'Pluto', 'Bolt', 'Hazel', 'Turbo'];

const plateOf = (number: number) => {
  const digits = String(20_000_000 + ((number * 73_939) % 70_000_000));
  return `${digits.slice(0, 3)}-${digits.slice(3, 5)}-${digits.slice(5)}`;
};

const STATIONS = 36;
const CAR_PARKS = 70;
const CYCLE_STATIONS = 40;
const RENTED_MODELS = [1, 4, 5, 2];

const SPACES = 9;
const SPACE = 0.00005;

/** A car's place in a car park. The cars stand side by side, so that each can be tapped on the map. */
const spaceIn = ({ latitude, longitude }: Position, index: number): Position => ({
  latitude,
  longitude: longitude + (index % SPACES) * SPACE,
});

/** All vehicles of the town, each at a kerb, in a car park or at its station, and the same at each start. */
export const fleet = stateOf(() => {
  // Random numbers of its own: otherwise the town would change with the customers who signed in before.
  const random = seeded(7);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  /** A random kerb within the zone, more often near the middle of the town. */
  const place = (vType: number): Position => {
    const reach = RADIUS * zoneReach(vType) * (0.4 + 0.6 * Math.sqrt(random()));
    for (;;) {
      const { latitude, longitude } = pick(houses());
      const position = { latitude, longitude };
      if (Math.hypot(...drawn(position)) < reach && mayEndAt(vType, position)) return position;
    }
  };

  const parkings: Parking[] = [
    ...Array.from({ length: CAR_PARKS }, () => ({ modality: FLOATING, vType: 1, ...place(1) })),
    ...Array.from({ length: CYCLE_STATIONS }, () => ({ modality: CYCLE, vType: 4, ...place(4) })),
    ...Array.from({ length: STATIONS }, () => ({ modality: BOOKED, vType: 1, ...place(1) })),
  ].map((parking, index) => ({ id: 300 + index, ...parking }));

  let number = 1000;
  const vehicle = (kind: Omit<Kind, 'count'>, at: Position, rest: Partial<Vehicle>): Vehicle => ({
    id: ++number,
    project: ONE_WAY,
    vType: kind.vType,
    group: kind.group,
    modality: kind.modality,
    model: modelOf(pick(kind.models))!,
    plate: plateOf(number),
    nickName: kind.vType === 1 && random() < 0.3 ? pick(NAMES) : '',
    fuel: Math.round(8 + 92 * random()),
    latitude: at.latitude,
    longitude: at.longitude,
    ...rest,
  });

  const carParks = parkings.filter((one) => one.modality === FLOATING);
  const floating = kinds.flatMap((kind) =>
    Array.from({ length: kind.count }, (_, index) => {
      const parking = kind.vType === 1 && random() < 0.25 ? pick(carParks) : undefined;
      return vehicle(kind, parking ? spaceIn(parking, index) : place(kind.vType), { parking: parking?.id });
    }),
  );
  const booked = parkings
    .filter((one) => one.modality === BOOKED)
    .flatMap((station) =>
      Array.from({ length: 1 + Math.floor(random() * 5) }, () =>
        vehicle({ vType: 1, group: 'car', modality: BOOKED, models: [1, 2, 3, 4, 5, 6] }, station, {
          project: ROUND_TRIP,
          station: station.id,
        }),
      ),
    );
  // Added last, so that the places of all other vehicles stay the same.
  const scanned = scannedKinds.flatMap((kind) =>
    Array.from({ length: kind.count }, () => vehicle(kind, place(kind.vType), {})),
  );
  const rented = rentalHubs.flatMap((hub) =>
    RENTED_MODELS.map((model) =>
      vehicle({ vType: 1, group: 'car', modality: BOOKED, models: [model] }, hub, {
        project: ROUND_TRIP,
        hub: hub.id,
        model: rentedOut(modelOf(model)!),
      }),
    ),
  );
  return { vehicles: [...floating, ...booked, ...scanned, ...rented], parkings };
});

export const vehicleById = (world: World, id: unknown) => fleet(world).vehicles.find((one) => one.id === Number(id));

export const LOW_FUEL = 20;
export const MEDIUM_FUEL = 50;

export function fuelLevel({ fuel }: Vehicle) {
  if (fuel < LOW_FUEL) return 'low';
  return fuel < MEDIUM_FUEL ? 'med' : 'high';
}
