import type { Customer } from './customers';
import { stateOf, type World } from './world';

const MINUTE = 60_000;

/**
 * The rules for tokens. A token holds its owner and its time, so customers stay signed in when the operator restarts.
 * Access tokens can be made to expire, and refresh tokens can be refused altogether.
 */
export const tokenRules = stateOf(() => ({ lifetime: Infinity, expiredUpTo: 0, refuseRefresh: false }));

const encoded = (kind: string, customer: Customer, time: number) =>
  Buffer.from(`${kind}.${customer.token}.${time}`).toString('base64url');

function owner(world: World, kind: string, token: unknown) {
  const [tokenKind, id, time] = Buffer.from(String(token ?? ''), 'base64url').toString().split('.');
  if (tokenKind !== kind) return undefined;
  const customer = world.customers.find((one) => one.token === id);
  return customer && { customer, time: Number(time) };
}

/** The customer who signed in last, and so probably holds the phone. */
export const lastSignedIn = stateOf((world) => ({ customer: world.customers[0] }));

export function issueTokens(world: World, customer: Customer) {
  lastSignedIn(world).customer = customer;
  const time = Math.max(world.now(), tokenRules(world).expiredUpTo + 1);
  return {
    token: encoded('access', customer, time),
    refreshToken: encoded('refresh', customer, time),
    tokenReLogin: encoded('relogin', customer, time),
  };
}

export function ownerOfAccess(world: World, token: unknown) {
  const found = owner(world, 'access', token);
  const { lifetime, expiredUpTo } = tokenRules(world);
  if (!found || found.time <= expiredUpTo || world.now() - found.time > lifetime) return undefined;
  return found.customer;
}

export function ownerOfRefresh(world: World, token: unknown) {
  return tokenRules(world).refuseRefresh ? undefined : owner(world, 'refresh', token)?.customer;
}

export const ownerOfReLogin = (world: World, token: unknown) => owner(world, 'relogin', token)?.customer;

/** Lets all access tokens expire now. Later ones expire after `minutes`. */
export function expireTokens(world: World, { minutes, refresh }: { minutes?: number; refresh?: boolean }) {
  const rules = tokenRules(world);
  if (minutes === undefined) rules.expiredUpTo = world.now();
  else rules.lifetime = minutes * MINUTE;
  rules.refuseRefresh = !!refresh;
}
