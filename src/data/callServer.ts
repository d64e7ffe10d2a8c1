import type { AppThunk, StoreAction } from '../store';
import { answerRefusal, type Refusals } from './refusals';

interface Steps<Answer> {
  /** Sent to the store before the call. */
  began?: StoreAction;
  /** Sent when the server has answered; a function gets the answer. */
  succeeded?: StoreAction | ((answer: Answer) => StoreAction | AppThunk<unknown>);
  /** Sent when the server refused, or gave no answer. */
  failed?: StoreAction | ((error: unknown) => StoreAction);
  /** What certain refusals lead to; all others, and a lost answer, are told by a toast. With "untold" nothing is. */
  refusals?: Refusals | 'untold';
  /**
   * Whether the screen that asked still waits for the answer. A late answer is dropped, so whoever ends the wish also
   * resets what `began` has set. Leave it out for changes that count wherever the customer has gone.
   */
  isWanted?: () => boolean;
}

/**
 * Makes a call and tells the store how it goes. Resolves with `{ answer }`, or with nothing: when the call failed, when
 * nobody waits for it any more, or when its customer has left.
 */
export const callServer =
  <Answer>(call: () => Promise<Answer>, steps: Steps<Answer>): AppThunk<Promise<{ answer: Answer } | undefined>> =>
  async (dispatch, getState) => {
    const { began, succeeded, failed, refusals = {}, isWanted } = steps;
    const customer = () => getState().db.user?.personal?.customerToken;
    const asker = customer();
    const counts = () => (!asker || asker === customer()) && (!isWanted || isWanted());

    if (began) dispatch(began);
    let answer: Answer;
    try {
      answer = await call();
    } catch (error) {
      if (!counts()) return undefined;
      if (failed) dispatch(typeof failed === 'function' ? failed(error) : failed);
      if (refusals === 'untold') console.warn('A call failed', error);
      else await dispatch(answerRefusal(refusals, error, counts));
      return undefined;
    }
    if (!counts()) return undefined;
    if (succeeded) dispatch(typeof succeeded === 'function' ? succeeded(answer) : succeeded);
    return { answer };
  };
