import serveFolder from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { photos } from './calls/damage';
import { modelOf } from './world/models';
import { damagePicture, vehiclePicture } from './world/pictures';
import { townMap } from './world/town';
import type { World } from './world/world';

const SVG = 'image/svg+xml';

/** The map ground and the pictures that answers point to. */
export function addFiles(app: FastifyInstance, current: () => World) {
  app.get('/sandbox/town.geojson', (_request, reply) => reply.type('application/geo+json').send(townMap()));

  app.get<{ Params: { id: string } }>('/sandbox/vehicles/:id.svg', ({ params }, reply) => {
    const model = modelOf(Number(params.id));
    return model ? reply.type(SVG).send(vehiclePicture(model)) : reply.callNotFound();
  });

  app.get<{ Params: { id: string } }>('/sandbox/damages/:id.svg', ({ params }, reply) =>
    reply.type(SVG).send(damagePicture(Number(params.id))),
  );

  app.get<{ Params: { name: string } }>('/sandbox/photos/:name', ({ params }, reply) => {
    const photo = photos(current()).get(params.name);
    return photo ? reply.type('image/jpeg').send(photo) : reply.callNotFound();
  });
}

/** A finished export of the app, under the address that it was built for. */
export async function addApp(app: FastifyInstance, folder: string) {
  const root = resolve(folder);
  if (!existsSync(join(root, 'index.html'))) throw new Error(`There is no exported app in ${root}`);
  await app.register(serveFolder, { root, prefix: '/app/' });
  app.get('/app', (_request, reply) => reply.redirect('/app/'));
}
