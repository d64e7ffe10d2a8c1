import { logEvent } from '../../core/logEvent';
import { ATTEMPT_ID } from '../../data';
import { startTrace, type Trace } from '../../platform/analytics';
import { getItem } from '../../platform/storage';
import type { AppThunk } from '../../store';

export const TAP_TO_CREATE = 'Tap_Button_Create_Ride';
export const POPUP_APPEARED = 'PopUp_Appeared';

export const readAttemptId = () => getItem(ATTEMPT_ID).catch(() => null);

/** Tells analytics of a step to a one-way reservation. Gives the id of the attempt, null when there is none. */
export const reportStep =
  (event: string, description: string, clientPath?: string): AppThunk<Promise<string | null>> =>
  async (_dispatch, getState) => {
    const uid = await readAttemptId();
    const { db, location } = getState();
    logEvent(event, db.user?.personal?.customerToken, description, clientPath, uid, location, 'a2b');
    return uid;
  };

/** Measures a step to a one-way reservation. */
export const traceStep =
  (name: string, description: string): AppThunk<Promise<Trace>> =>
  async (_dispatch, getState) => {
    const uid = await readAttemptId();
    return startTrace(name, {
      event_name: TAP_TO_CREATE,
      x_customer: getState().db.user?.personal?.customerToken || 'no token',
      event_description: description,
      ...(uid && { uid }),
    });
  };
