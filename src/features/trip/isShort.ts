import type { FlowState } from '../../store';

const LAST_MINUTES = 180;

/** Whether the vehicle won't wait for much longer. */
export const isShort = ({ reservationDate }: FlowState) =>
  (reservationDate?.extensionTimeSecondsPassed ?? Infinity) < LAST_MINUTES;
