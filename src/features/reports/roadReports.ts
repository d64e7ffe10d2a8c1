import { ATTEMPT_ID } from '../../data';
import type { Trace } from '../../platform/analytics';
import { getItem } from '../../platform/storage';
import type { AppThunk } from '../../store';
import { measure, report } from './report';

export const TAP_TO_CREATE = 'Tap_Button_Create_Ride';
export const POPUP_APPEARED = 'PopUp_Appeared';

/** Where the phone keeps the id that joins all reports of one request for help. */
export const HELP_ID = 'help_service_uid';

export const readAttemptId = (key = ATTEMPT_ID) => getItem(key).catch(() => null);

/** Tells analytics of a step towards a one-way reservation. Returns the id of the attempt, or null without one. */
export const reportStep =
  (event: string, description: string, clientPath?: string): AppThunk<Promise<string | null>> =>
  async () => {
    const uid = await readAttemptId();
    report({ event, description, clientPath, uid, fleet: 'a2b' });
    return uid;
  };

/** Measures a step towards a one-way reservation. */
export const traceStep =
  (name: string, description: string): AppThunk<Promise<Trace>> =>
  async () =>
    measure(name, { event: TAP_TO_CREATE, description, uid: await readAttemptId() });
