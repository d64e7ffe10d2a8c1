import { wait } from './wait';

/**
 * For look-ups: one call may get lost on its way. When it fails, or is silent for so many milliseconds, a second one
 * goes out, and the first good answer counts.
 */
export async function withSpare<Answer>(patience: number, call: () => Promise<Answer>): Promise<Answer> {
  const first = call();
  const outcome = await Promise.race([first.then((answer) => ({ answer })), wait(patience)]).catch(() => undefined);
  if (outcome) return outcome.answer;
  const second = call();
  return Promise.race([first.catch(() => second), second.catch(() => first)]);
}
