import serveFolder from '@fastify/static';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Language } from './call';
import { readCalls } from './callTable';
import { places } from './switches';
import { texts } from './texts';
import { modelOf } from './world/models';
import { photos } from './world/photos';
import { damagePicture, parkingPicture, vehiclePicture } from './world/pictures';
import { planPicture, plans } from './world/plans';
import { currencyOf } from './world/prices';
import { townMap } from './world/town';
import type { World } from './world/world';

const SVG = 'image/svg+xml';
const PAGE = join(__dirname, 'page');

const sendPage = (reply: FastifyReply, file: string) => reply.type('text/html').send(readFileSync(file, 'utf8'));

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

  app.get<{ Params: { id: string } }>('/sandbox/parkings/:id.svg', ({ params }, reply) =>
    reply.type(SVG).send(parkingPicture(Number(params.id))),
  );

  app.get<{ Params: { language: Language; id: string }; Querystring: { region?: string } }>(
    '/sandbox/plans/:language/:id.svg',
    ({ params, query }, reply) => {
      const plan = plans.find(({ id }) => id === Number(params.id));
      if (!plan) return reply.callNotFound();
      return reply.type(SVG).send(planPicture(plan, params.language).replaceAll('₪', currencyOf(Number(query.region))));
    },
  );

  app.get<{ Params: { name: string } }>('/sandbox/photos/:name', ({ params }, reply) => {
    const photo = photos(current()).find(({ name }) => name === params.name);
    return photo ? reply.type('image/jpeg').send(photo.bytes) : reply.callNotFound();
  });
}

/** The page with the phone and the switches; `app` is the address that its frame shows. */
export async function addPage(app: FastifyInstance, current: () => World, appAddress: string) {
  const names = (await readCalls()).map(([, path]) =>
    path.split('/').findLast((word) => word && !word.startsWith(':')),
  );
  const codes = Object.entries(texts.en).flatMap(([key, text]) => {
    const code = /^error_customMessage_(\d+)$/.exec(key)?.[1];
    return code ? [[code, text]] : [];
  });
  app.get('/', (_request, reply) => sendPage(reply, join(PAGE, 'index.html')));
  app.get('/sandbox/page', () => ({
    app: appAddress,
    places,
    calls: [...new Set(names)].sort(),
    codes: Object.fromEntries(codes),
    settings: Object.keys(current().settings),
  }));
  await app.register(serveFolder, { root: PAGE, prefix: '/sandbox/page/', decorateReply: false });
}

/** A finished export of the app, under the address that it was built for. */
export async function addApp(app: FastifyInstance, folder: string) {
  const root = resolve(folder);
  const index = join(root, 'index.html');
  if (!existsSync(index)) throw new Error(`There is no exported app in ${root}`);
  app.get('/app', (_request, reply) => sendPage(reply, index));
  await app.register(serveFolder, { root, prefix: '/app/', decorateReply: false });
}
