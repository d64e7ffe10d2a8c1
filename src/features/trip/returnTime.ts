import dayjs, { type ConfigType } from 'dayjs';

import { DURATION_TYPE, type RootState } from '../../store';

type Form = RootState['v2planMyTripReducer'];

const HOUR = 3_600_000;

interface PlannedTrip {
  departureTime: ConfigType;
  durationIndex: Form['durationIndex'];
  hoursSelection: Form['hoursSelection'];
}

/**
 * The end of a round trip of the chosen duration. Its days are calendar days, also when the clocks change in between.
 */
export function createDepartureTimeAndReturnValue({ durationIndex, departureTime, hoursSelection }: PlannedTrip): Date {
  const hours = Number(hoursSelection[durationIndex[DURATION_TYPE.HOURS]]);
  const days = durationIndex[DURATION_TYPE.DAYS];
  return dayjs(dayjs(departureTime).valueOf() + hours * HOUR)
    .add(days, 'day')
    .toDate();
}

export const getReturnDate = (departureTime: ConfigType, { v2planMyTripReducer }: RootState) =>
  createDepartureTimeAndReturnValue({ ...v2planMyTripReducer, departureTime });
