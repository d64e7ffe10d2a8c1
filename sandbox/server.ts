import cors from '@fastify/cors';
import websocket from '@fastify/websocket';
import fastify from 'fastify';
import type { AddressInfo } from 'node:net';
import { parse } from 'qs';

import { radarNews } from './calls/radar';
import { addConfigurationService } from './configuration';
import { faults, type Fault } from './faults';
import { addApp, addFiles, addPage } from './files';
import { Hub } from './hub';
import { addMessaging } from './messaging';
import { addPages } from './pages';
import { addProvider } from './provider';
import { addOperatorCalls } from './rest';
import { addSwitches } from './switches';
import { ownerOfAccess } from './world/tokens';
import { createWorld, type World } from './world/world';

export interface OperatorOptions {
  /** 0, the default, takes any free one. */
  port?: number;
  /** Which addresses may call: this machine only, unless told otherwise. */
  host?: string;
  /** The operator's clock, in milliseconds since the epoch. */
  now?: () => number;
  /** The folder of an exported app, to be served under `/app/`. */
  app?: string;
  /** Where else the app is served, for the page with the phone. */
  appAddress?: string;
}

export interface Operator {
  url: string;
  hub: Hub;
  /** What the operator knows at this moment; a reset replaces it. */
  readonly world: World;
  reset(): void;
  /** Lets a call fail, once unless `always` is set. */
  fail(fault: Fault): void;
  close(): Promise<void>;
}

const BIGGEST_PHOTO = 30 * 1024 * 1024;
/** Deep and wide enough that no list turns into a record on the way. */
const FORM_LIMITS = { depth: 20, arrayLimit: 1000, parameterLimit: 10_000 };

export async function startOperator(options: OperatorOptions = {}): Promise<Operator> {
  const { port = 0, host = '127.0.0.1', now = () => Date.now() } = options;
  let world = createWorld(now);
  const current = () => world;
  const hub = new Hub(
    (token) => ownerOfAccess(world, token)?.token,
    () => faults(world).offline,
  );
  const reset = () => {
    world = createWorld(now);
    hub.forget();
  };

  const app = fastify({
    forceCloseConnections: true,
    bodyLimit: BIGGEST_PHOTO,
    routerOptions: { ignoreTrailingSlash: true },
  });
  await app.register(cors, {
    origin: true,
    credentials: true,
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'DELETE'],
    // By this header the app notices that a phone's clock is wrong.
    exposedHeaders: ['Date'],
    maxAge: 600,
  });
  await app.register(websocket);
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, parse(body as string, FORM_LIMITS)),
  );
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(body as string) : {});
    } catch {
      done(Object.assign(new Error('The body is not JSON'), { statusCode: 400 }));
    }
  });

  hub.serve(app);
  addConfigurationService(app, current);
  addProvider(app, current);
  addMessaging(app, current);
  addSwitches(app, { current, reset, hub });
  addFiles(app, current);
  addPages(app);
  if (options.app) await addApp(app, options.app);
  await addPage(app, current, options.appAddress ?? '/app/');
  await addOperatorCalls(app, current);
  app.addHook('onResponse', async ({ url, headers }) => {
    // A phone that asks for its search may have missed messages about it: these are sent first.
    if (url.includes('/GetActiveRadarSearch')) hub.repeat(ownerOfAccess(world, headers['x-token'])?.token ?? '');
    for (const { customer, message } of radarNews(world)) hub.push(message, customer.token);
  });

  await app.listen({ port, host });
  const address = app.server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${address.port}`,
    hub,
    get world() {
      return world;
    },
    reset,
    fail: (fault) => void faults(world).list.push(fault),
    close: () => app.close(),
  };
}
