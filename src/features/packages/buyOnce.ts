import { NoAnswerError } from '../../core/noAnswer';
import { trueTime } from '../../core/trueTime';
import type { PackagePurchase } from '../../data';
import { wait } from '../../platform/wait';
import { customerNow, readTotal, unheard, type Purchase } from '../credit/awaitedCredit';

/** When the app looks for the credit of a purchase without an answer: at once, and then after so many milliseconds. */
const LOOKS = [0, 5000, 10_000];

/** How long the same press means the same purchase. Later the customer has seen the credit and wants more. */
const SAME_WISH = 24 * 60 * 60_000;

/** Whether the credit of the purchase has arrived. A ride may have used up some of it. */
const isThere = ({ before, worth }: Purchase, total: number) => total - before > worth / 2;

async function hasArrived(purchase: Purchase, customer?: string) {
  for (const time of LOOKS) {
    await wait(time);
    const total = await readTotal(customer).catch(() => purchase.before);
    if (isThere(purchase, total)) return true;
  }
  return false;
}

/**
 * Buys a package of credit. The server takes money each time it is asked, so a purchase whose answer got lost is looked
 * for in the credit, now and before it is asked for again.
 */
export async function buyOnce(id: number, worth: number, purchase: (id: number) => Promise<PackagePurchase>) {
  const customer = customerNow();
  const before = await readTotal(customer);
  const last = await unheard.of(customer);
  const now = trueTime();
  if (last?.id === id && now - last.at < SAME_WISH && isThere(last, before)) {
    await unheard.set(customer);
    return;
  }
  const own = { id, before, worth, at: now };
  await unheard.set(customer, own);
  try {
    const answer = await purchase(id);
    if (!answer.success) throw new Error(answer.message ?? 'The server sold nothing');
  } catch (error) {
    const isLost = error instanceof NoAnswerError;
    if (!isLost) await unheard.set(customer, last);
    if (!isLost || !(await hasArrived(own, customer))) throw error;
  }
  await unheard.set(customer);
}
