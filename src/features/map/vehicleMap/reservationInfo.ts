import dayjs, { type ConfigType } from 'dayjs';

import { DatesUtils } from '../../../core/dates';
import { PROJECT_TYPE_A2A } from '../../../data';
import type { VehicleDetails } from '../../../store';

const worded = (time?: ConfigType) => (time ? dayjs(time).format(DatesUtils.dateFormat.dateWithHourAndYear) : '');

/** What the summary before a round trip shows. Without a time its text stays empty. */
export const reservationInfoObject = (car: VehicleDetails, departureTime?: ConfigType, returnTime?: ConfigType) => ({
  car,
  departureTime: worded(departureTime),
  returnTime: worded(returnTime),
  price: null,
  projectType: PROJECT_TYPE_A2A,
  creditCards: null,
  defaultCard: null,
  showEndDateError: false,
});
