import { atLeast, record } from '../../core/kinds';
import { deviceStorage } from '../../data';

const KEY = 'wrongPins';
/** As the server counts them, and refuses all others for a while. */
const TRIES = 3;
const REST = 10 * 60_000;

/** Wrong PINs that the phone itself has refused, and when the last one was typed. */
const known = record({ count: atLeast(0), last: atLeast(0) });

/** What a PIN is worth that is compared without the server. After too many wrong ones the right one counts for nothing. */
export async function judgePin(typed: string, pin: unknown): Promise<'right' | 'wrong' | 'blocked'> {
  const { count = 0, last = 0 } = known(await deviceStorage.find(KEY).catch(console.warn)) ?? {};
  // A clock that was set back keeps nobody out.
  const before = Math.abs(Date.now() - last) < REST ? count : 0;
  if (before > TRIES) return 'blocked';
  const isRight = typed === String(pin);
  const kept = isRight ? deviceStorage.remove(KEY) : deviceStorage.set(KEY, { count: before + 1, last: Date.now() });
  await kept.catch(console.warn);
  return isRight ? 'right' : 'wrong';
}
