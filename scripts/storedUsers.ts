import { loginEntries } from '../sandbox/calls/security';
import type { Operator } from '../sandbox/server';
import type { Customer } from '../sandbox/world/customers';
import { schemes } from '../src/data/schemes';

/** What the phone has stored of a customer who has signed in before. */
export function storedUsers({ world }: Operator, customer: Customer, region: number) {
  const tokens = loginEntries({ world, body: {} } as Parameters<typeof loginEntries>[0], [customer]);
  const data = { ...customer.data, settings: { ...customer.data.settings, regions: [region] } };
  return JSON.stringify(schemes.User.parse({ user: { tokens, data } } as never, customer.phones[0]));
}
