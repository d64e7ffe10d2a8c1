import { asCustomer } from '../tripState/relogin';

type Call = (...given: any[]) => Promise<any>;

/**
 * The same calls, but the `pressed` ones first renew tokens that have run out. Those are what the signed-in customer
 * starts by a press, perhaps after hours with the phone in a pocket.
 */
export function renewing<Calls extends Record<string, Call>>(calls: Calls, ...pressed: (keyof Calls)[]): Calls {
  const renewed = pressed.map((name) => [name, (...given: unknown[]) => asCustomer(() => calls[name](...given))]);
  return { ...calls, ...Object.fromEntries(renewed) };
}
