import { RadarActionTypes as Radar, type AppDispatch, type AppThunk, type radarStatus } from '../../store';

/** Opens the real-time connection over which the operator reports what the radar found. Comes with the radar. */
export async function signalrInit(_dispatch: AppDispatch) {}

/** Loads the customer's running radar search. Comes with the radar. */
export const getRadarSearch = (): AppThunk => () => {};

/** Shows what the radar has to say. */
export const openPopup = (status: (typeof radarStatus)[keyof typeof radarStatus]) => ({ type: Radar.OPEN_POPUP, status });
