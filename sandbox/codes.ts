import type { FastifyInstance } from 'fastify';
import { allReservations, freeVehicles, isLive } from './world/reservations';
import { metresBetween } from './world/town';
import { fleet, ONE_WAY, type Vehicle } from './world/vehicles';
import type { World } from './world/world';

const KINDS: Record<number, string> = {
  1: 'Car',
  2: 'Moped',
  3: 'Kick scooter',
  4: 'Bicycle',
  5: 'E-bike',
  6: 'Wind scooter',
  7: 'Scanned moped, 7',
  8: 'Scanned moped, 8',
  9: 'Scanned moped, 9',
};

/** The type of scooters from another maker. Their code is the plate, that of all others the operator's number. */
const WIND = 6;

const codeOn = (world: World, vehicle: Vehicle) => ({
  id: vehicle.id,
  vType: vehicle.vType,
  kind: KINDS[vehicle.vType],
  plate: vehicle.plate,
  code: vehicle.vType === WIND ? vehicle.plate : String(vehicle.id),
  distance: Math.round(metresBetween(vehicle, world.position)),
  latitude: vehicle.latitude,
  longitude: vehicle.longitude,
});

/** The codes on the vehicles, as numbers and as pictures. */
export function addCodes(app: FastifyInstance, current: () => World) {
  /** The reserved vehicles and the nearest free one of each kind, or the one that is named. */
  app.get<{ Querystring: { id?: string } }>('/sandbox/codes', ({ query }) => {
    const world = current();
    if (query.id) {
      return fleet(world)
        .vehicles.filter(({ id, plate }) => [String(id), plate].includes(query.id!.trim()))
        .map((one) => codeOn(world, one));
    }
    const free = freeVehicles(world)
      .filter(({ project }) => project === ONE_WAY)
      .map((one) => codeOn(world, one))
      .sort((a, b) => a.distance - b.distance);
    const reserved = allReservations(world).filter((one) => isLive(world, one));
    return [
      ...reserved.map(({ vehicle }) => ({ ...codeOn(world, vehicle), isReserved: true })),
      ...Object.keys(KINDS).flatMap((vType) => free.find((one) => one.vType === Number(vType)) ?? []),
    ];
  });

  app.get<{ Querystring: { text?: string } }>('/sandbox/code.svg', async ({ query }, reply) => {
    const { default: encodeQR } = await import('qr');
    return reply.type('image/svg+xml').send(encodeQR(query.text ?? '', 'svg', { border: 2 }));
  });
}
