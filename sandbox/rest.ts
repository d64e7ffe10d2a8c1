import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { Answer, record, Refusal, refuse, text, type Ask, type Call, type Language } from './call';
import { readCalls } from './callTable';
import { cut, faults, takeFault } from './faults';
import { isCurrentCode } from './oneTimeCode';
import { regionsOf } from './world/editions';
import { ownerOfAccess } from './world/tokens';
import type { World } from './world/world';

/** Uploads don't go through the app's shared client, so they lack the one-time code. */
const UPLOADS = /\/(Document|EndReservationImage|Upload)$/;

const HOME_REGION = 101;

/** The region that the app names, else the edition's first one. */
function regionOf(headers: FastifyRequest['headers']) {
  const source = headers['x-tavro-device-source'];
  return Number(headers['g-region']) || (source ? regionsOf(source)[0].id : HOME_REGION);
}

function languageOf(world: World, header: unknown): Language {
  const known = Object.entries(world.settings.languageKeys).find(([, id]) => String(id) === text(header));
  return (known?.[0] as Language) ?? 'en';
}

function askOf(world: World, request: FastifyRequest): Ask {
  const { headers } = request;
  const visitor = () => {
    const customer = ownerOfAccess(world, headers['x-token']);
    return customer?.token === headers['x-customer'] ? customer : undefined;
  };
  return {
    world,
    headers,
    params: request.params as Record<string, string>,
    query: request.query as Record<string, string>,
    body: record(request.body),
    language: languageOf(world, headers['x-language']),
    region: regionOf(headers),
    get visitor() {
      return visitor();
    },
    get customer() {
      return visitor() ?? refuse('The tokens are not valid', 401);
    },
  };
}

function send(reply: FastifyReply, result: unknown) {
  const { status, body } = result instanceof Answer ? result : { status: 200, body: result };
  reply.code(status);
  if (Buffer.isBuffer(body)) return reply.type('application/pdf').send(body);
  if (typeof body === 'string') return reply.type('text/plain; charset=utf-8').send(body);
  return reply.type('application/json; charset=utf-8').send(body === undefined ? '' : JSON.stringify(body));
}

export const sleep = (time: number) => new Promise((done) => setTimeout(done, time));

function checkOneTimeCode(world: World, request: FastifyRequest) {
  const code = request.headers['x-client-shade'];
  if (code === undefined && UPLOADS.test(request.url.split('?')[0])) return;
  if (!isCurrentCode(text(code), world.settings.totpGeneratorKey, world.now()))
    refuse('The one-time code is wrong', 403);
}

/** Serves a call, with all the faults that the switches have set for it. */
export function serve(current: () => World, call: Call, isOperatorCall = true) {
  return async (request: FastifyRequest, reply: FastifyReply) => {
    const world = current();
    const fault = takeFault(faults(world), request);
    if (fault?.kind === 'cutBefore') return cut(request, reply);
    if (fault?.kind === 'page') return reply.type('text/html').send('<!doctype html><title>Hotel</title>');
    if (fault?.kind === 'silence') return reply.hijack();
    if (fault?.kind === 'delay') await sleep(fault.milliseconds ?? 0);
    try {
      if (isOperatorCall) checkOneTimeCode(world, request);
      if (fault?.kind === 'refuse') refuse(fault.code ?? 0, fault.status);
      if (fault?.kind === 'twice') await call(askOf(world, request));
      const result = await call(askOf(world, request));
      if (fault?.kind === 'cutAfter') return cut(request, reply);
      return send(reply, fault?.kind === 'gateway' ? new Answer(502, '<h1>Bad Gateway</h1>') : result);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      if (fault?.kind === 'cutAfter') return cut(request, reply);
      return send(reply, new Answer(error.status, error.body));
    }
  };
}

export async function addOperatorCalls(app: FastifyInstance, current: () => World) {
  for (const [method, url, call] of await readCalls()) app.route({ method, url, handler: serve(current, call) });
  app.setNotFoundHandler((request, reply) => {
    console.warn(`The local operator knows no ${request.method} ${request.url.split('?')[0]}`);
    return reply.code(404).send();
  });
}
