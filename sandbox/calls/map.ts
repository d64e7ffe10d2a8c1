import { number, refuse, type Ask, type Calls } from '../call';
import { hasCarsOnly, regionsOf } from '../world/editions';
import { freeVehicles, isFree } from '../world/reservations';
import { addressAt, bigParks, metresBetween } from '../world/town';
import { fleet, fuelLevel, ONE_WAY, ROUND_TRIP, zoneOf, type Parking, type Vehicle } from '../world/vehicles';
import type { Position } from '../world/world';
import { hubs } from './midTerm';

const NO_PARKING_NEAR = 4231;
const FAR = 3000;
const SPOTS = 20;
const ALLOWED = 1;
const NO_CYCLING = 4;

/** Tells whether a place is in the visible part of the map. When the app names none, all places are. */
function visible({ query }: Ask) {
  const [north, east, south, west] = ['nElatitude', 'nElongitude', 'sWlatitude', 'sWlongitude'].map((name) =>
    number(query[name]),
  );
  return ({ latitude, longitude }: Position) =>
    [north, east, south, west].some(Number.isNaN) ||
    (latitude <= north && latitude >= south && longitude <= east && longitude >= west);
}

const marker = (vehicle: Vehicle) => ({
  id: vehicle.id,
  latitude: vehicle.latitude,
  longitude: vehicle.longitude,
  vType: vehicle.vType,
  vTypeGroup: vehicle.group,
  modalityTypeId: vehicle.modality,
  fuelLevel: fuelLevel(vehicle),
  licencePlate: vehicle.plate,
  p: vehicle.parking !== undefined,
  f: vehicle.model.fuel === 2 ? 'e' : '',
});

function stations({ world }: Ask, isVisible: (position: Position) => boolean) {
  const { vehicles, parkings } = fleet(world);
  const free = vehicles.filter((one) => one.project === ROUND_TRIP && isFree(world, one));
  return parkings
    .filter(isVisible)
    .map((station) => ({ station, cars: free.filter((one) => one.station === station.id) }))
    .filter(({ cars }) => cars.length)
    .map(({ station, cars }) => ({
      ...marker(cars[0]),
      id: station.id,
      cars: cars.map(({ id }) => ({ id, isFlexible: 0, start: null, end: null })),
    }));
}

const spot =
  ({ language }: Ask, near: Position) =>
  (parking: Parking) => {
    const { address, fullAddress } = addressAt(parking, language);
    const { id, latitude, longitude, modality, vType } = parking;
    const distance = Math.round(metresBetween(near, parking));
    return { id, latitude, longitude, address, fullAddress, distance, assetTypeId: vType, modality };
  };

const CAR = 1;

/** Tells which vehicles the customer's edition shares. */
function sharedBy({ headers }: Ask) {
  const isCars = hasCarsOnly(headers['x-tavro-device-source']);
  return (vType: number) => !isCars || vType === CAR;
}

/** The buttons over the map, each with the vehicles that it shows and hides. */
const filters = [
  { vType: CAR, svgName: 'a2aCar', v_Type: '1a2a' },
  { vType: CAR, svgName: 'a2bCar', v_Type: '1a2b' },
  { vType: 2, svgName: 'moped', v_Type: '2moped' },
  { vType: 3, svgName: 'scooter', v_Type: '3scooter' },
];

/** One zone for each kind of vehicle, with the big parks cut out. */
const zones = [
  { vTypes: [1], modalityId: 3 },
  { vTypes: [2, 7, 8, 9], modalityId: 3 },
  { vTypes: [3, 6], modalityId: 3 },
  { vTypes: [4, 5], modalityId: 4 },
];

/** The parks, in which bicycles are forbidden. */
const parks = () =>
  bigParks().map((polygonPoints) => ({
    vTypes: [4, 5],
    modalityId: 4,
    polygonType: NO_CYCLING,
    polygonPoints,
    holes: [],
  }));

export const calls: Calls = {
  'GET /FreeVehicles/vFlat': (ask) => {
    const isVisible = visible(ask);
    const isShared = sharedBy(ask);
    const free = freeVehicles(ask.world).filter(
      (one) => one.project === ONE_WAY && isShared(one.vType) && isVisible(one),
    );
    return {
      a2A: stations(ask, isVisible),
      a2B: free.map(marker),
      points: regionsOf(ask.headers['x-tavro-device-source']).map(({ latitude, longitude, icon }) => ({
        latitude,
        longitude,
        icon,
      })),
      mid: hubs(ask.language),
    };
  },

  /** The older search, which counts vehicles and places. */
  'GET /FreeVehicles': (ask) => {
    const isShared = sharedBy(ask);
    const free = freeVehicles(ask.world).filter(({ vType }) => isShared(vType));
    const entry = (vehicle: Vehicle) => ({
      ...marker(vehicle),
      amount: 1,
      capacity: vehicle.parking || vehicle.station ? 4 : 0,
      location: { latitude: vehicle.latitude, longitude: vehicle.longitude },
    });
    return {
      a2A: free.filter((one) => one.project === ROUND_TRIP).map(entry),
      a2B: free.filter((one) => one.project === ONE_WAY).map(entry),
    };
  },

  'GET /FreeVehicles/Polygons': (ask) => ({
    polygons: [...zones, ...parks()]
      .filter(({ vTypes }) => vTypes.some(sharedBy(ask)))
      .map((zone, index) => ({
        id: index + 1,
        polygonPoints: zoneOf(zone.vTypes[0]),
        holes: bigParks(),
        polygonType: ALLOWED,
        ...zone,
      })),
  }),

  'GET /FreeVehicles/Parkings': ({ world }) => fleet(world).parkings.map(({ id, modality }) => ({ id, modality })),

  'GET /Vehicles/FreeParking': (ask) => {
    const { world, query } = ask;
    const near = { latitude: number(query.latitude), longitude: number(query.longitude) };
    const modality = number(query.ModalityId) || 3;
    const spots = fleet(world)
      .parkings.filter((one) => one.modality === modality)
      .map(spot(ask, near))
      .filter(({ distance }) => distance < FAR)
      .sort((a, b) => a.distance - b.distance);
    return spots.length ? spots.slice(0, SPOTS) : refuse(NO_PARKING_NEAR);
  },

  'GET /Vehicles/AssetsFilter': (ask) =>
    Object.fromEntries(
      filters
        .filter(({ vType }) => sharedBy(ask)(vType))
        .map(({ svgName, v_Type }) => [svgName, { state: 'active', v_Type, svgName }]),
    ),
};
