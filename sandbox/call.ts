import type { IncomingHttpHeaders } from 'node:http';
import type { Customer } from './world/customers';
import type { World } from './world/world';

export type Language = 'en' | 'he' | 'es';

/** What the app sends with a call. A form turns all values into texts, and leaves out nulls and empty lists. */
export interface Ask {
  world: World;
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  body: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  language: Language;
  region: number;
  /** The signed-in customer. Reading it without valid tokens answers 401. */
  readonly customer: Customer;
  /** The signed-in customer, for calls that guests may make too. */
  readonly visitor: Customer | undefined;
}

/**
 * One call of the operator's server: what it returns is the answer's body. A text goes out as it is,
 * anything else as JSON.
 */
export type Call = (ask: Ask) => unknown;

/** Calls by method and path, for example `GET /Reservations/:id/:project/Get`. */
export type Calls = Record<`${'GET' | 'POST' | 'PUT' | 'DELETE'} /${string}`, Call>;

/** A refusal: an error status with a bare number (or a text) as body. */
export class Refusal extends Error {
  constructor(
    readonly body: number | string,
    readonly status: number,
  ) {
    super(`Refused with ${status}, ${body}`);
  }
}

const REFUSED = 406;

export function refuse(code: number | string, status = REFUSED): never {
  throw new Refusal(code, status);
}

/** A success other than 200. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body?: unknown,
  ) {}
}

export const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));
export const number = (value: unknown) => (text(value).trim() === '' ? NaN : Number(value));
export const flag = (value: unknown) => value === true || text(value).toLowerCase() === 'true' || value === 1;
export const record = (value: unknown) =>
  value && typeof value === 'object' ? (value as Record<string, unknown>) : {};
