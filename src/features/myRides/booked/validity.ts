import dayjs from 'dayjs';

import { getCurrent, validator } from '../../../core/clock';
import { MainStatusEnum, type ReservationDetails } from '../../../data';

export interface Validity {
  departureValid: boolean;
  returnValid: boolean;
  /** The errors as translation keys. */
  departureErrText: string;
  returnErrText: string;
  /** The return doesn't fit the departure, so no date is shown for it. */
  showEndDateError: boolean;
}

/** Whether a booking may have the times on its page. */
export function validateTimes({ startDate, endDate, mainStatus }: Partial<ReservationDetails>): Validity {
  const [start, end] = [startDate ?? NaN, endDate ?? NaN];
  const returnValid = validator.validateReturnDate(start, end);
  const departureValid = mainStatus !== MainStatusEnum.Pending || validator.validateDeparture(start, end);
  const nextQuarter = dayjs(getCurrent()).minute(validator.roundedUp()).second(0);
  const isPast = !startDate || dayjs(startDate).isBefore(nextQuarter);
  return {
    departureValid,
    returnValid,
    departureErrText: !departureValid && isPast ? 'plan_my_round_trip_error_future_departure_date' : '',
    returnErrText: returnValid ? '' : 'plan_my_round_trip_error_general',
    showEndDateError: !returnValid && (!endDate || dayjs(endDate).isBefore(dayjs(startDate).add(1, 'hour'))),
  };
}
