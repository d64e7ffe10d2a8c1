import dayjs from 'dayjs';

import type { FlowState } from '../../store';

/** Until when a one-way vehicle waits for its customer, if the server tells. */
export function holdEnd({ lastUpdated, reservationDate }: FlowState) {
  const left = reservationDate?.extensionTimeSecondsPassed;
  return left === undefined || left === null ? undefined : dayjs(lastUpdated).add(left, 'second').toDate();
}
