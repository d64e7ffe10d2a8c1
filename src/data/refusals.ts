import { showCustomMessage } from '../core/messages';
import { NoAnswerError } from '../core/noAnswer';
import { SignedOutError } from '../core/signedOut';
import type { AppDispatch, AppThunk, RootState, StoreAction } from '../store';

interface Refused {
  error: unknown;
  dispatch: AppDispatch;
  getState: () => RootState;
  /** Opens a popup once the screen before it has closed, unless nobody waits for it any more. */
  open(popup: StoreAction | AppThunk, after?: number): void;
}

/** What one of the server's codes leads to: a popup after some milliseconds, or whatever else has to be done. */
export type Refusal = { show: StoreAction; after?: number } | ((refused: Refused) => unknown);

/** By the server's codes; `other` is for all further ones, `lost` for no answer at all. */
export type Refusals = Record<number, Refusal> & { other?: Refusal; lost?: Refusal };

const SOON = 1000;

/** The server's number for why it refused; NaN for any other failure. */
export const refusalCode = (error: unknown) =>
  Number((error as { response?: { data?: unknown } } | undefined)?.response?.data ?? NaN);

/**
 * What a failure leads to. `other` is for refusals alone: a server in trouble sends no number and has refused nothing.
 */
function refusalFor(refusals: Refusals, error: unknown) {
  if (error instanceof NoAnswerError) return refusals.lost;
  const code = refusalCode(error);
  return refusals[code] ?? (code > 0 && !(error instanceof SignedOutError) ? refusals.other : undefined);
}

/** Tells the customer why the server refused: by the code's own popup or page, else by a toast. */
export const answerRefusal =
  (refusals: Refusals, error: unknown, isWanted = () => true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const refusal = refusalFor(refusals, error);
    if (!refusal) {
      showCustomMessage(error);
      return;
    }
    const open: Refused['open'] = (popup, after = SOON) => {
      setTimeout(() => isWanted() && dispatch(popup), after);
    };
    if (typeof refusal === 'object') {
      open(refusal.show, refusal.after);
      return;
    }
    try {
      await refusal({ error, dispatch, getState, open });
    } catch (failure) {
      console.warn('A refusal could not be told in full', failure);
    }
  };
