import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { onToast } from '../core/messages';
import { NoAnswerError } from '../core/noAnswer';
import type { Action, AppDispatch } from '../store';
import { callServer } from './callServer';

/** Stands in for one of the app's actions. */
const action = (type: string) => ({ type }) as unknown as { type: 'cancel_reservation' };
const refused = (data: unknown) => Promise.reject({ response: { data } });

interface Wish {
  call: () => Promise<unknown>;
  /** When the wish ends, in milliseconds. */
  until?: number;
  /** Another customer signs in before the answer. */
  isLeft?: boolean;
}

it.each<[string, Wish, string[]]>([
  ['an answer', { call: async () => 7 }, ['began', 'succeeded 7']],
  ['a refusal with a popup', { call: () => refused(4077) }, ['began', 'failed', 'popup']],
  ['any other refusal', { call: () => refused('x') }, ['began', 'failed', 'toast Error occurred']],
  [
    'no answer',
    { call: () => Promise.reject(new NoAnswerError()) },
    ['began', 'failed', 'toast No internet connection'],
  ],
  ['an answer that nobody waits for', { call: async () => 7, until: 0 }, ['began']],
  ['a refusal that nobody waits for', { call: () => refused('x'), until: 0 }, ['began']],
  ['a popup that would come too late', { call: () => refused(4077), until: 500 }, ['began', 'failed']],
  ['an answer to a customer who has left', { call: async () => 7, isLeft: true }, ['began']],
])('tells of %s', async (_name, { call, until = Infinity, isLeft }, expected) => {
  jest.useFakeTimers();
  const told: string[] = [];
  const user = (customerToken: string) => ({ db: { user: { personal: { customerToken } } } });
  const note = (state: any, { type, to }: Action) => {
    if (!type.startsWith('@')) told.push(type);
    return to ? user(to) : state;
  };
  const store = createStore(note, user('maya') as any, applyMiddleware(thunk));
  const dispatch = store.dispatch as AppDispatch;
  onToast(({ text1 }) => told.push(`toast ${text1}`));
  const start = Date.now();

  const asked = dispatch(
    callServer(call, {
      began: action('began'),
      succeeded: (answer) => action(`succeeded ${answer}`),
      failed: action('failed'),
      refusals: { 4077: { show: action('popup') } },
      isWanted: () => Date.now() - start < until,
    }),
  );
  if (isLeft) dispatch({ ...action('@left'), to: 'dan' });
  await asked;
  await jest.advanceTimersByTimeAsync(1000);
  expect(told).toEqual(expected);
  jest.useRealTimers();
});
