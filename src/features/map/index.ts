import type { AppThunk } from '../../store';

/** Brings the customer's notification setting in line with the phone's permission. Comes with the map. */
export const checkForChangeInNotification = (): AppThunk => () => {};
