import { flag, number, refuse, text, type Ask, type Calls } from '../call';
import type { Customer } from '../world/customers';
import { isFree, isOpen, reservationsOf } from '../world/reservations';
import { metresBetween, nearest } from '../world/town';
import { fleet, ONE_WAY, vehicleById, type Vehicle } from '../world/vehicles';
import { stateOf, type Position, type World } from '../world/world';

interface Search {
  id: number;
  customer: Customer;
  centre: Position;
  radius: number;
  expires: number;
  /** The cars that were free when the search began. They aren't reported. */
  known: Set<number>;
}

const MINUTE = 60_000;
const searches = stateOf(() => ({ open: [] as Search[], found: new Map<number, number>() }));

const carsInside = (world: World, { centre, radius }: Pick<Search, 'centre' | 'radius'>) =>
  fleet(world).vehicles.filter(
    (one) => one.project === ONE_WAY && one.vType === 1 && isFree(world, one) && metresBetween(one, centre) <= radius,
  );

const answer = (world: World, { id, centre, radius, expires }: Search) => ({
  id,
  searchLocationLatitude: centre.latitude,
  searchLocationLongitude: centre.longitude,
  radius,
  expiresOn: world.date(expires),
});

const FOUND = 5;
const ENDED = 3;

/** The hub's message that a car was found, or that the time ended without one. */
function result(world: World, car?: Vehicle) {
  const id = world.nextId();
  if (car) searches(world).found.set(id, car.id);
  const payload = car
    ? { RadarSearchStatusTypeId: FOUND, RadarSearchResultId: id, VehicleId: car.id }
    : { RadarSearchStatusTypeId: ENDED };
  return { MessageId: id, SignalRImplementationTypeId: 1, Payload: JSON.stringify(payload) };
}

/** The message about a search, sent by a switch. The found car is the nearest free one. */
export const radarMessage = (world: World, found: boolean) =>
  result(
    world,
    found ? nearest(carsInside(world, { centre: world.position, radius: Infinity }), world.position) : undefined,
  );

const hasRide = (world: World, customer: Customer) =>
  reservationsOf(world, customer).some((one) => one.project === ONE_WAY && isOpen(one));

/**
 * The news for open searches: a car that got free inside the circle, or the end of the time. A search ends with its
 * time, with a reservation, or when it is cancelled, but not when a car is found.
 */
export function radarNews(world: World) {
  const state = searches(world);
  state.open = state.open.filter(({ customer }) => !hasRide(world, customer));
  return state.open.flatMap((search) => {
    const { customer, known } = search;
    if (search.expires <= world.now()) {
      state.open = state.open.filter((one) => one !== search);
      return [{ customer, message: result(world) }];
    }
    const inside = carsInside(world, search);
    const car = inside.find((one) => !known.has(one.id));
    search.known = new Set(inside.map(({ id }) => id));
    return car ? [{ customer, message: result(world, car) }] : [];
  });
}

const own = ({ world, customer }: Ask) => searches(world).open.filter((one) => one.customer === customer);

export const calls: Calls = {
  'POST /Vehicles/CreateRadarSearch': ({ world, customer, body }) => {
    const centre = { latitude: number(body.searchLocationLatitude), longitude: number(body.searchLocationLongitude) };
    const circle = { centre, radius: number(body.radius) };
    const search = {
      ...circle,
      id: world.nextId(),
      customer,
      expires: world.now() + number(body.expireInXMinutes) * MINUTE,
      known: new Set(carsInside(world, circle).map((one) => one.id)),
    };
    searches(world).open.push(search);
    return answer(world, search);
  },

  'GET /Vehicles/GetActiveRadarSearch': (ask) => own(ask).map((one) => answer(ask.world, one)),

  'PUT /Vehicles/UpdateRadarSearch': (ask) => {
    const search = own(ask).find((one) => one.id === number(ask.body.id)) ?? refuse(0, 404);
    const state = searches(ask.world);
    if (flag(ask.body.isToCancel)) state.open = state.open.filter((one) => one !== search);
    return true;
  },

  'GET /Vehicles/CheckRadarVehicleAvailability': ({ world, query }) => {
    const car = vehicleById(world, searches(world).found.get(number(query.radarSearchResultId)));
    return !!car && isFree(world, car);
  },

  'GET /Global/GetMobileMetadata': ({ query }) => {
    if (text(query.key) !== 'RadarSearchConfig') return { parkingAndPolygonLegend: [] };
    return {
      A2BConfig: { SearchRadius: { MaxValue: 800, MinValue: 200, Steps: 200 }, SearchExpirationInMinutes: [60] },
    };
  },
};
