import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';
import { refuse, text, type Call } from './call';
import { serve } from './rest';
import { checks, endOf, maskOf, typedCards, type End } from './world/cards';
import type { World } from './world/world';

/** The companies that take cards. They belong to others than the operator, so the app must send them no tokens. */
const strangers =
  (call: Call): Call =>
  (ask) =>
    ask.headers['x-token'] ? refuse('Tokens have no business here', 400) : call(ask);

const store: Call = ({ world, body }) => {
  if (endOf(body.b1) === 'refused') return { z2: '5' };
  const PKey = randomUUID();
  typedCards(world).set(PKey, { number: text(body.b1), validity: text(body.b3) + text(body.b4).padStart(2, '0') });
  return { z2: '0', PKey, '3ds_trxid': PKey };
};

const authenticate: Call = ({ world, body, headers }) => {
  const number = text(body.CardNumber);
  const id = randomUUID();
  const end = endOf(number);
  if (end !== 'bank') return { Status: end === 'refused' ? 'N' : 'Y', ThreeDSServerTransID: id, Token: randomUUID() };
  checks(world).set(id, { number, validity: text(body.CardExpiryDateMonth) + text(body.CardExpiryDateYear) });
  const ChallengeUrl = `http://${headers.host}/provider/bank/${id}`;
  return { Status: 'C', ThreeDSServerTransID: id, Token: randomUUID(), ChallengeUrl };
};

const tokenise: Call = ({ body }) => ({
  Token: endOf(body.CardNum) === 'noToken' ? '0000-0000' : randomUUID(),
  AuthNum: '0012345',
});

const ENDS: Record<End, string> = { pass: 'Approve', refuse: 'Refuse', other: 'Another card' };

const page = (
  body: string,
) => `<!doctype html><meta name="viewport" content="width=device-width"><title>Your bank</title>
<style>body{font:18px sans-serif;text-align:center;padding:2em}button{display:block;width:100%;margin:1em 0;padding:1em}</style>${body}`;

const questions = (id: string, number: string) =>
  page(
    `<h1>Your bank</h1><p>Do you add the card ${maskOf(number)}?</p>` +
      Object.entries(ENDS)
        .map(
          ([end, name]) => `<form method="post" action="/provider/bank/${id}/${end}"><button>${name}</button></form>`,
        )
        .join(''),
  );

/** The servers of these companies. What becomes of a card depends on its last four digits: see `world/cards.ts`. */
export function addProvider(app: FastifyInstance, current: () => World) {
  app.addContentTypeParser(
    /^multipart\/form-data/,
    { parseAs: 'buffer' },
    async (request: { headers: object }, body: Buffer) => {
      const form = await new Response(new Uint8Array(body), { headers: request.headers as HeadersInit }).formData();
      return Object.fromEntries(form as unknown as Iterable<[string, string]>);
    },
  );
  for (const [name, call] of Object.entries({ store, authenticate, tokenise }))
    app.post(`/provider/${name}`, serve(current, strangers(call), false));

  app.get<{ Params: { id: string } }>('/provider/bank/:id', ({ params }, reply) => {
    const check = checks(current()).get(params.id);
    return check ? reply.type('text/html').send(questions(params.id, check.number)) : reply.callNotFound();
  });
  app.post<{ Params: { id: string; end: End } }>('/provider/bank/:id/:end', ({ params }, reply) => {
    const check = checks(current()).get(params.id);
    if (!check) return reply.callNotFound();
    check.end = params.end;
    return reply.type('text/html').send(page('<p>Thank you.</p>'));
  });
}
