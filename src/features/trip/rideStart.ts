import dayjs from 'dayjs';

import type { FlowState } from '../../store';

/** The time since which a one-way ride has been charged. Absent when it hasn't begun. */
export function rideStart({ lastUpdated, reservationDate }: FlowState) {
  const driven = reservationDate?.billingStartTimeSecondsPassed;
  return driven ? dayjs(lastUpdated).subtract(driven, 'second').toDate() : undefined;
}
