import dayjs, { type ConfigType } from 'dayjs';

import { DURATION_TYPE, type RootState } from '../../store';

type Form = RootState['v2planMyTripReducer'];

const HOUR = 3_600_000;

interface PlannedTrip {
  departureTime: ConfigType;
  durationIndex: Form['durationIndex'];
  hoursSelection: Form['hoursSelection'];
}

/** When a round trip of the chosen duration comes back. Days are those of the calendar, whatever the clocks do. */
export function createDepartureTimeAndReturnValue({ durationIndex, departureTime, hoursSelection }: PlannedTrip): Date {
  const hours = Number(hoursSelection[durationIndex[DURATION_TYPE.HOURS]]);
  const days = durationIndex[DURATION_TYPE.DAYS];
  return dayjs(dayjs(departureTime).valueOf() + hours * HOUR)
    .add(days, 'day')
    .toDate();
}

export const getReturnDate = (departureTime: ConfigType, { v2planMyTripReducer }: RootState) =>
  createDepartureTimeAndReturnValue({ ...v2planMyTripReducer, departureTime });
