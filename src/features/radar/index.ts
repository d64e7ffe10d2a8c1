import type { AppDispatch, AppThunk } from '../../store';

/** Opens the real-time connection over which the operator reports what the radar found. Comes with the radar. */
export async function signalrInit(_dispatch: AppDispatch) {}

/** Loads the customer's running radar search. Comes with the radar. */
export const getRadarSearch = (): AppThunk => () => {};
