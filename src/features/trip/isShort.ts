import type { FlowState } from '../../store';

const LAST_MINUTES = 180;

/** Whether the vehicle is held only for a short time more. */
export const isShort = ({ reservationDate }: FlowState) =>
  (reservationDate?.extensionTimeSecondsPassed ?? Infinity) < LAST_MINUTES;
