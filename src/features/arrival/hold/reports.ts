import type { AppThunk } from '../../../store';
import { POPUP_APPEARED, readAttemptId, reportStep, TAP_TO_CREATE, traceStep } from '../../reports/roadReports';

/** Tells analytics of a tap on the way to the vehicle, with the call that follows it. */
export const reportTap = (description: string, clientPath?: string) =>
  reportStep(TAP_TO_CREATE, description, clientPath);

/** Like `reportTap`, with a trace that ends at once. */
export const reportTracedTap =
  (trace: string, description: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    (await dispatch(traceStep(trace, description))).stop();
    await dispatch(reportTap(description));
  };

export const reportPopup =
  (description: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (await readAttemptId()) dispatch(reportStep(POPUP_APPEARED, description));
  };
