import type { DatePickerDialogProps } from './dialogProps';

type Rules = Pick<DatePickerDialogProps, 'mode' | 'minuteInterval' | 'minimumDate' | 'maximumDate'>;

/** The nearest date that the picker may give: on its minute step and within its bounds. */
export function allowed(date: Date, { mode, minuteInterval, minimumDate, maximumDate }: Rules): Date {
  const near = new Date(date);
  if (mode === 'datetime') near.setMinutes(Math.round(near.getMinutes() / minuteInterval) * minuteInterval, 0, 0);
  if (minimumDate && near < minimumDate) return minimumDate;
  if (maximumDate && near > maximumDate) return maximumDate;
  return near;
}
