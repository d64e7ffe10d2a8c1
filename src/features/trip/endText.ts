import type { ConfigType } from 'dayjs';

import { DatesUtils } from '../../core/dates';

const { dateFormat, getDateForDisplay, parseHebDate, parseSpanishDate } = DatesUtils;

/** The end of a round trip, in words that follow "Ends on". */
export function endText(end: ConfigType, language?: string) {
  if (language === 'he') return `: ${parseHebDate(end)}`;
  if (language === 'es') return ` ${parseSpanishDate(end, 'day')}${parseSpanishDate(end, 'dateHourWithoutDot')}`;
  const { day, dateHour } = getDateForDisplay(end, dateFormat.dateWithHour);
  return ` ${day}${dateHour}`;
}
