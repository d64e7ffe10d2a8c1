import type { FastifyInstance } from 'fastify';
import { configurationMode, type ConfigurationMode } from './configuration';
import { faults, type Fault } from './faults';
import type { Hub } from './hub';
import { expireTokens } from './world/tokens';
import type { Position, World } from './world/world';

/** What the phone answers when the app asks where it is. */
type Location = 'found' | 'refused' | 'silent';

export interface Switches {
  current: () => World;
  reset: () => void;
  hub: Hub;
}

/** The switches under `/sandbox/`, for tests and curious people. Each takes and gives JSON. */
export function addSwitches(app: FastifyInstance, { current, reset, hub }: Switches) {
  let location: Location = 'found';

  app.get('/sandbox/position', (_request, reply) => {
    if (location === 'silent') return reply.hijack();
    if (location === 'refused') return reply.code(403).send({ refused: true });
    return current().position;
  });
  app.post<{ Body: Partial<Position> & { location?: Location } }>('/sandbox/position', ({ body }) => {
    location = body.location ?? location;
    const { latitude, longitude } = { ...current().position, ...body };
    current().position = { latitude: Number(latitude), longitude: Number(longitude) };
    return { ...current().position, location };
  });

  app.get('/sandbox/sms', () => current().sms);
  app.get('/sandbox/customers', () =>
    current().customers.map(({ pin, phones, membership, data: { personal } }) => ({
      name: `${personal.firstName} ${personal.lastName}`,
      email: personal.email,
      identityNumber: personal.identityNumber,
      phones,
      membership,
      pin,
    })),
  );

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
    return faults(current());
  });

  app.post<{ Body: { mode: ConfigurationMode; milliseconds?: number } }>('/sandbox/configuration', ({ body }) =>
    Object.assign(configurationMode(current()), body),
  );
  app.get('/sandbox/settings', () => current().settings);
  app.post<{ Body: Record<string, unknown> }>('/sandbox/settings', ({ body }) => Object.assign(current().settings, body));

  app.post<{ Body: { minutes?: number; refresh?: boolean } }>('/sandbox/tokens', ({ body }) => {
    expireTokens(current(), body ?? {});
    return { expired: true };
  });

  app.post<{ Body: Record<string, unknown> }>('/sandbox/hub', ({ body }) => ({ receivers: hub.push(body) }));
  app.get('/sandbox/hub', () => ({ connected: hub.connected.length, acknowledged: hub.acknowledged }));

  app.post('/sandbox/reset', () => {
    location = 'found';
    reset();
    return { reset: true };
  });
}
