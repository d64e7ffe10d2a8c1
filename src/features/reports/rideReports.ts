import type { AppThunk } from '../../store';
import { measure, report } from './report';
import { POPUP_APPEARED, readAttemptId } from './roadReports';

export const IN_RIDE = 'Tap_Button_In_Ride';
export const END_OF_RIDE = 'Tap_Button_End_Ride';

export interface Press {
  /** In a ride unless told. */
  event?: string;
  description: string;
  /** The path of the server call that follows. */
  clientPath?: string;
  /** What measures the press, where something does. */
  trace?: string;
  isOnlyMeasured?: boolean;
}

const NO_TOKEN = 'no token contact pelmar';

/** Tells analytics of a press in a one-way car ride. Gives the function that ends the measurement. */
export const reportPress =
  ({ event = IN_RIDE, description, clientPath, trace, isOnlyMeasured }: Press): AppThunk<Promise<() => void>> =>
  async () => {
    const uid = await readAttemptId();
    const told = { event, description, guest: NO_TOKEN };
    const measured = trace ? measure(trace, { ...told, uid: String(uid) }) : undefined;
    if (!isOnlyMeasured) report({ ...told, clientPath, uid, fleet: 'a2b' });
    return () => measured?.stop();
  };

/** The same of a press that nothing waits for: its measurement ends at once. */
export const reportShortPress =
  (press: Press): AppThunk =>
  (dispatch) => {
    dispatch(reportPress(press)).then((finish) => finish(), console.warn);
  };

/** The same of a popup, once it is known which ride it belongs to. */
export const reportPopup =
  (description: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (await readAttemptId()) await dispatch(reportPress({ event: POPUP_APPEARED, description }));
  };
