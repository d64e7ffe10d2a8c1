import dayjs from 'dayjs';

import type { FlowState } from '../../store';

/** The time until which a one-way vehicle is held for its customer, if the server tells it. */
export function holdEnd({ lastUpdated, reservationDate }: FlowState) {
  const left = reservationDate?.extensionTimeSecondsPassed;
  return left === undefined || left === null ? undefined : dayjs(lastUpdated).add(left, 'second').toDate();
}
