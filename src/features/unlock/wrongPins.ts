import { atLeast, record } from '../../core/kinds';
import { deviceStorage } from '../../data';

const KEY = 'wrongPins';
/** As the server counts them, and refuses all others for a while. */
const TRIES = 3;
const REST = 10 * 60_000;

const known = record({ count: atLeast(0), last: atLeast(0) });

/** Wrong PINs that the phone itself has refused, and when the last one was typed. */
let wrong = { count: 0, last: 0 };

/** The page for the PIN asks for it when it opens: the app may have been closed after them. */
export async function recallWrongPins() {
  const { count = 0, last = 0 } = known(await deviceStorage.find(KEY)) ?? {};
  wrong = { count, last };
}

/** What a PIN is worth that is compared without the server. After too many wrong ones the right one counts for nothing. */
export function judgePin(typed: string, pin: unknown): 'right' | 'wrong' | 'blocked' {
  // A clock that was set back keeps nobody out.
  const count = Math.abs(Date.now() - wrong.last) < REST ? wrong.count : 0;
  if (count > TRIES) return 'blocked';
  const isRight = typed === String(pin);
  wrong = isRight ? { count: 0, last: 0 } : { count: count + 1, last: Date.now() };
  deviceStorage.set(KEY, wrong).catch(console.warn);
  return isRight ? 'right' : 'wrong';
}
