import { number, text, type Ask, type Calls } from '../call';
import { enumName } from '../world/enums';
import { models } from '../world/models';
import { rememberOffers } from '../world/offers';
import { allReservations, isFree, isOpen } from '../world/reservations';
import { metresBetween } from '../world/town';
import { fleet, fuelLevel, ROUND_TRIP, vehicleById, type Vehicle } from '../world/vehicles';
import { checkTrip } from './reserving/times';
import { details } from './vehicles';

const CATEGORIES = [1, 2, 3, 4, 5];
const QUARTER = 15 * 60_000;
/** How far the offered start and end may differ from the wished ones. */
const BEND = 3 * 3600_000;
const AUTOMATIC = 1;

/** The times at which a car is free: the wished ones, or slightly later or shorter. */
function offered({ world }: Ask, vehicle: Vehicle, start: number, end: number) {
  if (isFree(world, vehicle, start, end)) return { start, end };
  const inTheWay = allReservations(world).filter((one) => one.vehicle === vehicle && isOpen(one));
  const later = Math.max(start, ...inTheWay.filter((one) => one.start <= start).map((one) => one.end ?? Infinity));
  const sooner = Math.min(end, ...inTheWay.filter((one) => one.start > start).map((one) => one.start));
  const window = {
    start: later === start ? start : Math.ceil(later / QUARTER) * QUARTER,
    end: sooner === end ? end : Math.floor(sooner / QUARTER) * QUARTER,
  };
  const isNear = window.start - start <= BEND && end - window.end <= BEND && window.end - window.start >= BEND / 3;
  return isNear && isFree(world, vehicle, window.start, window.end) ? window : undefined;
}

function offer(ask: Ask, vehicle: Vehicle, start: number, end: number) {
  const window = offered(ask, vehicle, start, end);
  if (!window) return [];
  const near = { latitude: number(ask.query.latitude), longitude: number(ask.query.longitude) };
  const metres = metresBetween(vehicle, Number.isNaN(near.latitude) ? ask.world.position : near);
  const record = details(ask, vehicle);
  const isStartFlexiable = window.start !== start;
  const isEndFlexiable = window.end !== end;
  return [
    {
      ...record,
      meta: {
        ...record.meta,
        fuelType: enumName('GeneralFuelType', vehicle.model.fuel, ask.language),
        transmissionName: vehicle.model.options.includes(AUTOMATIC)
          ? enumName('CarOptionType', AUTOMATIC, ask.language)
          : '',
      },
      start: ask.world.date(window.start),
      end: ask.world.date(window.end),
      isStartFlexiable,
      isEndFlexiable,
      isFlexible: isStartFlexiable || isEndFlexiable,
      /** In kilometres. */
      distance: Math.round(metres / 100) / 10,
      fuelLevel: fuelLevel(vehicle),
    },
  ];
}

function search({ world, query }: Ask) {
  const [start, end] = [world.time(query.startDate), world.time(query.endDate)];
  checkTrip(world, { start, end });
  return { id: world.nextId(), originalStart: world.date(start), originalEnd: world.date(end), start, end };
}

function remember({ world }: Ask, search: number, cars: ReturnType<typeof offer>) {
  const offers = cars.map(({ id, start, end }) => ({ car: id, start: world.time(start), end: world.time(end) }));
  rememberOffers(world, search, offers);
}

export const calls: Calls = {
  'GET /Global/GetA2ACategories': ({ language, headers }) =>
    CATEGORIES.map((categoryId) => {
      const known = models.filter((one) => one.category === categoryId);
      return {
        categoryId,
        categoryName: enumName('CarCategory', categoryId, language),
        imageURL: `http://${headers.host}/sandbox/vehicles/${known[0].id}.svg`,
        manufacturerModelDetails: known.map(({ manufacturer, name }) => `${manufacturer} ${name}`).join(', '),
      };
    }),

  'GET /FreeVehicles/SearchA2A': (ask) => {
    const { start, end, ...answer } = search(ask);
    const category = number(ask.query.categoryID);
    const { vehicles, parkings } = fleet(ask.world);
    const wanted = vehicles.filter(
      (one) => one.project === ROUND_TRIP && (!CATEGORIES.includes(category) || one.model.category === category),
    );
    const found = parkings
      .map(({ id, latitude, longitude }) => ({
        id,
        latitude,
        longitude,
        vType: 1,
        cars: wanted.filter((one) => one.station === id).flatMap((one) => offer(ask, one, start, end)),
      }))
      .filter(({ cars }) => cars.length);
    remember(
      ask,
      answer.id,
      found.flatMap(({ cars }) => cars),
    );
    return { ...answer, parkings: found };
  },

  'GET /FreeVehicles/SearchA2ASingle': (ask) => {
    const { start, end, ...answer } = search(ask);
    const vehicle = vehicleById(ask.world, text(ask.query.vehicleid));
    const cars = vehicle ? offer(ask, vehicle, start, end) : [];
    remember(ask, answer.id, cars);
    return { ...answer, vehicle: cars[0] };
  },
};
