import type { AppThunk } from '../../store';
import { measure, report } from './report';
import { POPUP_APPEARED, readAttemptId } from './roadReports';

export const IN_RIDE = 'Tap_Button_In_Ride';
export const END_OF_RIDE = 'Tap_Button_End_Ride';

export interface Press {
  /** The name of the event. Without it, it is that of a ride. */
  event?: string;
  description: string;
  /** The path of the server call that follows. */
  clientPath?: string;
  /** The trace that measures the press. */
  trace?: string;
  isOnlyMeasured?: boolean;
}

const NO_TOKEN = 'no token contact pelmar';

/** Tells analytics of a press during a one-way ride by car. Returns the function that ends the measurement. */
export const reportPress =
  ({ event = IN_RIDE, description, clientPath, trace, isOnlyMeasured }: Press): AppThunk<Promise<() => void>> =>
  async () => {
    const uid = await readAttemptId();
    const told = { event, description, guest: NO_TOKEN };
    const measured = trace ? measure(trace, { ...told, uid: String(uid) }) : undefined;
    if (!isOnlyMeasured) report({ ...told, clientPath, uid, fleet: 'a2b' });
    return () => measured?.stop();
  };

/** Like `reportPress`, for a press after which nothing is waited for. Its measurement ends at once. */
export const reportShortPress =
  (press: Press): AppThunk =>
  (dispatch) => {
    dispatch(reportPress(press)).then((finish) => finish(), console.warn);
  };

/** Tells analytics of a popup during a ride, once it is known which ride that is. */
export const reportPopup =
  (description: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (await readAttemptId()) await dispatch(reportPress({ event: POPUP_APPEARED, description }));
  };
