import { asCustomer } from '../tripState/relogin';

type Call = (...given: any[]) => Promise<any>;

/**
 * The same calls. Those that the signed-in customer starts by a press renew tokens that ran out while the phone lay in
 * a pocket.
 */
export function renewing<Calls extends Record<string, Call>>(calls: Calls, ...pressed: (keyof Calls)[]): Calls {
  const renewed = pressed.map((name) => [name, (...given: unknown[]) => asCustomer(() => calls[name](...given))]);
  return { ...calls, ...Object.fromEntries(renewed) };
}
