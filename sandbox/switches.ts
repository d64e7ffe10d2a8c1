import type { FastifyInstance } from 'fastify';
import { addBluetoothSwitches } from './bluetoothSwitches';
import { radarMessage } from './calls/radar';
import { addCodes } from './codes';
import { configurationMode, type ConfigurationMode } from './configuration';
import { faults, type Fault } from './faults';
import type { Hub } from './hub';
import { addRegistrationSwitches } from './registrationSwitches';
import { addRideSwitches } from './rideSwitches';
import { PASSWORD } from './world/customers';
import { allReservations, freeVehicles, isLive, move } from './world/reservations';
import { expireTokens } from './world/tokens';
import { nearest, placed } from './world/town';
import { hasUnit } from './world/units';
import { ONE_WAY } from './world/vehicles';
import { CENTRE, stateOf, type Position, type World } from './world/world';

/** Places to which the switches can move the customer. Of several reserved vehicles, the latest one counts. */
const PLACES: Record<string, (world: World) => Position | undefined> = {
  'Old Harbour': () => CENTRE,
  'The reserved vehicle': (world) => allReservations(world).find((one) => isLive(world, one))?.vehicle,
  'The nearest free car': (world) =>
    nearest(
      freeVehicles(world).filter((one) => one.vType === 1 && one.project === ONE_WAY),
      world.position,
    ),
  'The nearest car with Bluetooth': (world) =>
    nearest(
      freeVehicles(world).filter((one) => hasUnit(one) && one.project === ONE_WAY),
      world.position,
    ),
  'Over the river, Northgate': () => placed([-0.00232, -0.00861]),
  'In Juniper Park, where no ride ends': () => placed([-0.0022, 0.0125]),
  'Out of town': () => placed([0.09, 0.02]),
};

function placeNamed(world: World, name = '') {
  const place = PLACES[name]?.(world);
  return place && { latitude: place.latitude, longitude: place.longitude };
}

/** What the phone answers when the app asks where it is. */
type Location = 'found' | 'refused' | 'silent';

export const phoneLocation = stateOf(() => ({ location: 'found' as Location }));

export interface Switches {
  current: () => World;
  reset: () => void;
  hub: Hub;
}

export const places = Object.keys(PLACES);

/** The switches under `/sandbox/`, for tests and curious people. Each takes and gives JSON. */
export function addSwitches(app: FastifyInstance, { current, reset, hub }: Switches) {
  addRideSwitches(app, current);
  addRegistrationSwitches(app, current);
  addBluetoothSwitches(app, current);
  addCodes(app, current);

  app.get('/sandbox/position', (_request, reply) => {
    const { location } = phoneLocation(current());
    if (location === 'silent') return reply.hijack();
    if (location === 'refused') return reply.code(403).send({ refused: true });
    return current().position;
  });
  app.post<{ Body: Partial<Position> & { location?: Location; place?: string } }>('/sandbox/position', ({ body }) => {
    const world = current();
    const phone = phoneLocation(world);
    phone.location = body.location ?? phone.location;
    const { latitude, longitude } = { ...world.position, ...placeNamed(world, body.place), ...body };
    move(world, { latitude: Number(latitude), longitude: Number(longitude) });
    return { ...world.position, ...phone };
  });

  app.get('/sandbox/sms', () => current().sms);
  app.get('/sandbox/customers', () => {
    const { customers } = current();
    const people = new Set(customers.map(({ data }) => data.personal.identityNumber));
    return [...people].map((identityNumber) => {
      const memberships = customers.filter(({ data }) => data.personal.identityNumber === identityNumber);
      const [{ phones, pin, data }] = memberships;
      const { firstName, lastName, email } = data.personal;
      return {
        name: `${firstName} ${lastName}`,
        memberships: memberships.map((one) => one.membership),
        phones,
        email,
        identityNumber,
        password: PASSWORD,
        pin,
        token: memberships[0].token,
      };
    });
  });

  app.get('/sandbox/faults', () => faults(current()));
  app.post<{ Body: Fault }>('/sandbox/faults', ({ body }) => {
    faults(current()).list.push(body);
    return faults(current());
  });
  app.delete('/sandbox/faults', () => {
    faults(current()).list = [];
    return faults(current());
  });
  app.post<{ Body: { offline: boolean } }>('/sandbox/network', ({ body }) => {
    faults(current()).offline = String(body.offline) === 'true';
    if (faults(current()).offline) hub.disconnect('cut');
    return faults(current());
  });

  app.post<{ Body: { mode: ConfigurationMode; milliseconds?: number } }>('/sandbox/configuration', ({ body }) =>
    Object.assign(configurationMode(current()), body),
  );
  app.get('/sandbox/settings', () => current().settings);
  app.post<{ Body: Record<string, unknown> }>('/sandbox/settings', ({ body }) =>
    Object.assign(current().settings, body),
  );

  app.post<{ Body: { minutes?: number; refresh?: boolean } }>('/sandbox/tokens', ({ body }) => {
    expireTokens(current(), body ?? {});
    return { expired: true };
  });

  app.post<{ Body: Record<string, unknown> }>('/sandbox/hub', ({ body }) => ({ receivers: hub.push(body) }));
  app.post<{ Body: { how: 'cut' | 'end' } }>('/sandbox/hub/connection', ({ body }) => {
    hub.disconnect(body.how);
    return { connected: hub.connected.length };
  });
  app.post<{ Body: { found: boolean } }>('/sandbox/radar', ({ body }) => ({
    receivers: hub.push(radarMessage(current(), body.found)),
  }));
  app.get('/sandbox/hub', () => ({ connected: hub.connected.length, acknowledged: hub.acknowledged }));

  app.post('/sandbox/reset', () => {
    reset();
    return { reset: true };
  });
}
