import { eventBus } from '../core/eventBus';
import { TripFlowActionTypes as Trip } from '../store';

/** Somebody has signed in: whoever polls the trip state may begin. */
export const announceLogin = () =>
  eventBus.emit(Trip.TAVRO_STATE_INIT_INTERVALS, 'User logged in Start state interval');
