import dayjs from 'dayjs';

import type { FlowState } from '../../store';

/** Since when a one-way ride costs money, if it does yet. */
export function rideStart({ lastUpdated, reservationDate }: FlowState) {
  const driven = reservationDate?.billingStartTimeSecondsPassed;
  return driven ? dayjs(lastUpdated).subtract(driven, 'second').toDate() : undefined;
}
