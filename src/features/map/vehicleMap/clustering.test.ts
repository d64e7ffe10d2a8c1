import type { MapVehicle } from '../../../store';
import { clustersIn, isCluster, numberInCluster, returnbBox, returnZoom } from './clustering';
import { carPicture, cityCarPicture, zIndexOf } from './markers/carPictures';

const place = { latitude: 32.065, longitude: 34.783 };
const phone = { width: 375, height: 812 };
const all = { a2aCars: true, a2bCars: true, mopeds: true, scooters: true };

/** A part of the map at about this zoom. */
const viewAt = (zoom: number) => ({
  ...place,
  latitudeDelta: 0.0001,
  longitudeDelta: (360 * 375) / 256 / 2 ** (zoom + 0.5),
});

const vehicle = (fields: Partial<MapVehicle>, east = 0): MapVehicle => ({
  id: 1,
  vType: 1,
  latitude: place.latitude,
  longitude: place.longitude + east,
  ...fields,
});

const car = vehicle({ modalityTypeId: 3 });
const station = vehicle({ cars: [{ id: 5 }], modalityTypeId: 2 });
const moped = vehicle({ vType: 2, vTypeGroup: 'moped' });

it.each([
  ['a one-way car', car, 'a2bCars'],
  ['a station', station, 'a2aCars'],
  ['a moped of any type', vehicle({ vType: 8, vTypeGroup: 'moped' }), 'mopeds'],
  ['a kick scooter', vehicle({ vType: 3 }), 'scooters'],
  ['a scooter of the other kind', vehicle({ vType: 6 }), 'scooters'],
])('%s shows unless its own filter is off', (_, one, filter) => {
  const shown = (filters: typeof all) => clustersIn(viewAt(17), [one], filters, phone).features.length;
  const others = Object.fromEntries(Object.keys(all).map((name) => [name, name === filter]));
  expect([shown(all), shown(others as typeof all), shown({ ...all, [filter]: false })]).toEqual([1, 1, 0]);
});

it('leaves out cars that are booked ahead, and bicycles', () => {
  const hidden = [vehicle({ modalityTypeId: 2 }), vehicle({ vType: 4 }), vehicle({ vType: 5 })];
  expect(clustersIn(viewAt(17), hidden, all, phone).features).toEqual([]);
});

it('joins neighbours up to zoom 15, and shows cities from zoom 10 down', () => {
  const pair = [moped, { ...moped, id: 2, longitude: moped.longitude + 0.0001 }];
  const at = (zoom: number) => clustersIn(viewAt(zoom), pair, all, phone);
  const [cluster] = at(15).features;
  expect(isCluster(cluster) && numberInCluster(cluster.properties.point_count)).toBe('2');
  expect(at(16).features).toMatchObject([{ vehicle: { id: 1 } }, { vehicle: { id: 2 } }]);
  expect([at(11), at(10)]).toMatchObject([
    { zoom: 11, areCitiesShown: false },
    { zoom: 10, areCitiesShown: true },
  ]);
});

it('keeps the order of those that stay when a vehicle goes', () => {
  const region = { ...viewAt(14), latitudeDelta: 0.04 };
  const cars = Array.from({ length: 400 }, (_, id) => ({
    ...vehicle({ id, modalityTypeId: 3 }, (((id * 173) % 397) - 198) / 8000),
    latitude: place.latitude + (((id * 319) % 400) - 200) / 8000,
  }));
  const placesOf = (vehicles: MapVehicle[]) =>
    clustersIn(region, vehicles, all, phone).features.map(({ geometry }) => String(geometry.coordinates));
  const [before, after] = [placesOf(cars), placesOf(cars.slice(1))];
  const stay = before.filter((one) => after.includes(one));
  expect(stay.length).toBeGreaterThan(10);
  expect(after.filter((one) => stay.includes(one))).toEqual(stay);
});

it('takes the deepest zoom at which the whole box fits, within limits', () => {
  const world = { latitude: 0, longitude: 0, latitudeDelta: 170, longitudeDelta: 360 };
  expect(returnZoom(512, 2000, returnbBox(world))).toBe(1);
  expect(returnZoom(512, 256, returnbBox(world))).toBe(0);
  expect(returnZoom(375, 812, returnbBox({ ...place, latitudeDelta: 0, longitudeDelta: 0 }))).toBe(20);
  expect(returnZoom(375, 812)).toBe(18);
});

it('rounds the number of a cluster down from 11 on', () => {
  expect([2, 10, 11, 19, 20, 50, 199, 200, 999, 1000, 5000].map(numberInCluster)).toEqual([
    '2',
    '10',
    '10+',
    '10+',
    '20+',
    '50+',
    '100+',
    '200+',
    '500+',
    '1000+',
    '1000+',
  ]);
});

it('chooses a car’s picture by fuel, place and drive', () => {
  expect(
    ['', 'low', 'med', 'high', undefined, 'odd'].map((level) => [carPicture('a2B', level), zIndexOf(level)]),
  ).toEqual([
    ['carOneWayBL1', 200],
    ['carOneWayBL1', 201],
    ['carOneWayBL2', 202],
    ['carOneWayBL3', 203],
    ['carOneWayBL1', 200],
    ['carOneWayBL1', 200],
  ]);
  expect(carPicture('a2A', 'high')).toBe('a2ACar');
  expect(cityCarPicture({ p: true, f: 'e' }, 'high')).toBe('qrlCarInParkingElectric3');
  expect(cityCarPicture({ p: false, f: 'e' }, 'high')).toBe('qrlCarInBlueAndWhiteElectric3');
  expect(cityCarPicture({ p: false }, 'low')).toBe('qrlCarInBlueAndWhite1');
  expect(cityCarPicture({ p: false, f: 'e' }, '')).toBe('qrlCarInParkingElectric');
  expect(cityCarPicture({ p: false })).toBe('qrlCarInParking');
});
