import { isAxiosError } from 'axios';

import { NoAnswerError } from '../../../core/noAnswer';
import { CLOSED_ACCOUNT } from '../../../core/operatorNumbers';
import { answered, asCustomer, callServer, clearStateIterator, reloginAfter, UserRepository } from '../../../data';
import { wait } from '../../../platform/wait';
import { DeleteAccountActionTypes as Delete, type AppThunk, type UserData } from '../../../store';

const UNAUTHORIZED = 401;
const SHOWN_AFTER = 1000;

/**
 * How long refused tokens prove that a lost deletion was done: they were valid when it was sent. Later the session may
 * have ended by itself.
 */
const PROVEN_FOR = 10 * 60_000;

/** The customer whose deletion got no answer, and the time of it. */
let lost: { customer?: string; at: number } | undefined;

/** Whether the customer is gone: then the server refuses the tokens, and also those that renew them. */
async function isGone() {
  try {
    return (await answered(UserRepository.getUserData())).data.personal?.customerStatusId === CLOSED_ACCOUNT;
  } catch (error) {
    const login = reloginAfter(error);
    if (!login) throw error;
    return login.then(
      () => false,
      (failure: unknown) => {
        if (failure === UNAUTHORIZED) return true;
        throw failure;
      },
    );
  }
}

/** Deletes the account, unless an earlier try without an answer has done so. */
async function remove(user: UserData | null) {
  const customer = user?.personal?.customerToken;
  const isFresh = lost?.customer === customer && Date.now() - (lost?.at ?? 0) < PROVEN_FOR;
  const isDone = isFresh && (await isGone());
  lost = undefined;
  if (isDone) return;
  // This renews the tokens. When the server refuses them right after it, the account may be gone: phones and proxies
  // repeat a call, and only the second answer arrives.
  await asCustomer(() => answered(UserRepository.getUserData()));
  try {
    await UserRepository.deleteAccount(user);
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === UNAUTHORIZED && (await isGone())) return;
    if (error instanceof NoAnswerError) lost = { customer, at: Date.now() };
    throw error;
  }
}

const state = (isLoading: boolean, error: boolean, showDisclaimerPopup: boolean) => ({
  payload: { isLoading, error, showDisclaimerPopup },
});

/**
 * Deletes the customer's account for good. `onAgreed` closes the sheet. A popup then tells what happens next and signs
 * the customer out.
 */
export const deleteAccount =
  (user: UserData | null, onAgreed: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const began = { type: Delete.DELETE_ACCOUNT_REQUEST, ...state(true, false, false) };
    const isDeleted = await dispatch(callServer(() => remove(user), { began }));
    if (isDeleted) {
      clearStateIterator();
      onAgreed();
    }
    await wait(SHOWN_AFTER);
    if (isDeleted) dispatch({ type: Delete.DELETE_ACCOUNT_SUCCESS, ...state(false, false, true) });
    else dispatch({ type: Delete.DELETE_ACCOUNT_FAILED, ...state(false, true, false) });
  };
