import dayjs, { type ConfigType } from 'dayjs';

import { DatesUtils } from '../../core/dates';
import { list, withoutNulls, type Kind } from '../../core/kinds';
import { NoAnswerError } from '../../core/noAnswer';
import { answered, http, isOverHttps } from '../client';
import type { RegistrationCustomer } from '../types';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const encoded = (value: unknown) => encodeURIComponent(String(value ?? ''));

/** A path whose values are one segment each; an absent value leaves its segment empty. */
export const path = (texts: TemplateStringsArray, ...values: unknown[]) =>
  texts.reduce((start, text, index) => start + encoded(values[index - 1]) + text);

/** Adds the query in the order of its fields, without those that are absent. */
export function withQuery(url: string, query: Record<string, unknown>) {
  const given = Object.entries(query).filter(([, value]) => value !== undefined && value !== null);
  return given.length ? `${url}?${given.map(([name, value]) => `${name}=${encoded(value)}`).join('&')}` : url;
}

export const serverDate = (date: ConfigType) => dayjs(date).format(DatesUtils.dateFormat.serverFormat);

/** Headers that speak for a customer who hasn't signed in yet, in place of the common ones. */
const headersOf = (customer?: RegistrationCustomer | null) =>
  customer ? { 'x-token': customer.loginToken, 'x-Customer': customer.customerToken } : undefined;

type For = RegistrationCustomer | null;

type Request = [method: Method, url: string, data?: unknown, customer?: For];

// Which function to call:
// - `ask` gives the body of an answer. `ask200` does too, for calls where only status 200 says that all went well.
// - `respond` gives the whole answer as it came, with its status.
// - `change` and `change200` are for changes: the answer says only that they are done.
// - `read` is for look-ups that a screen can do without. Without an answer it gives an empty record; all others fail.

/** The whole answer of a call. */
export const respond = <Body>(...[method, url, data, customer]: Request) =>
  answered(http.request<Body>({ method, url, data, headers: headersOf(customer) }));

/** A body of another kind comes from something between the phone and the server, and is no answer. */
export function known<Body>(kind: Kind<Body>, body: unknown): Body {
  const taken = kind(withoutNulls(body));
  if (taken === undefined) throw new NoAnswerError();
  return taken;
}

/** The body of an answer, without nulls. */
export const ask = async <Body>(kind: Kind<Body>, ...request: Request) => known(kind, (await respond(...request)).data);

/** Like `ask`, for calls where only status 200 says that all went well. */
export async function ask200<Body>(kind: Kind<Body>, ...request: Request) {
  const { status, data } = await respond(...request);
  if (status !== 200) throw data;
  return known(kind, data);
}

/** For answers of which nothing is read, or which their caller judges. */
export const anything: Kind<any> = (body) => body ?? null;

const isNothing = (body: unknown) => body === null || body === '';

/** For answers that the server may leave out. */
export const orNull =
  <Body>(kind: Kind<Body>): Kind<Body | null> =>
  (body) =>
    isNothing(body) ? null : kind(body);

/** For records that the server may leave out. Then none of their fields is known. */
export const recordOrNothing =
  <Known extends object>(kind: Kind<Known>): Kind<Known> =>
  (body) =>
    isNothing(body) ? ({} as Known) : kind(body);

/** For lists that the server may leave out. */
export const listOrNothing =
  <One>(kind: Kind<One>): Kind<One[]> =>
  (body) =>
    isNothing(body) ? [] : list(kind)(body);

/** The bodies by which the server says "done". It may also send none. */
const DONE = ['true', '"ok"', '""', 'null', '{}', undefined];

/** Refusals have numbers of four digits. For some calls they come with status 200. */
const isRefusal = (body: unknown) => body === false || (typeof body === 'number' && body > 999 && body < 10_000);

/** Over HTTPS any answer but a refusal tells that something is done: it may be the number of what was made. */
export const saysDone = (body: unknown) => DONE.includes(JSON.stringify(body)) || (isOverHttps() && !isRefusal(body));

async function done(call: Promise<unknown>) {
  const body = await call;
  if (!saysDone(body)) throw new NoAnswerError();
  return body;
}

/**
 * Sends a change whose answer only confirms it. Any other answer comes from something between the phone and the server,
 * such as a Wi-Fi login page, and counts as none.
 */
export const change = (...request: Request) => done(ask(anything, ...request));

/** Like `change`, where only status 200 confirms it. */
export const change200 = (...request: Request) => done(ask200(anything, ...request));

/** The body of a plain look-up. Without network it is an empty record. */
export const read = async <Body>(kind: Kind<Body>, url: string): Promise<Partial<Body>> =>
  kind(withoutNulls((await http.get(url)).data)) ?? {};
