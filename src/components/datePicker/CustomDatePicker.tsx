import dayjs, { type ConfigType } from 'dayjs';
import { memo, useState } from 'react';

import { DatePickerDialog } from './DatePickerDialog';
import type { DatePickerDialogProps } from './dialogProps';

interface CustomDatePickerProps {
  isVisible: boolean;
  dateTime?: ConfigType;
  mode?: DatePickerDialogProps['mode'];
  minimumDate?: ConfigType;
  maximumDate?: ConfigType;
  minuteInterval?: number;
  onDateConfirm: (date: Date) => void;
  onCancel: () => void;
}

const DEFAULT_STEP = 15;

const isSame = (a: ConfigType, b: ConfigType) =>
  (a ?? undefined) === (b ?? undefined) || (Boolean(a && b) && dayjs(a).valueOf() === dayjs(b).valueOf());

const asDate = (value: ConfigType) => (value ? dayjs(value).toDate() : undefined);

/**
 * The app's picker of dates and times. Draw it to open it, and take it away when it answers. It is drawn again, and
 * takes new actions, only when its visibility, mode or dates change.
 */
export const CustomDatePicker = memo(
  function CustomDatePicker({
    isVisible,
    dateTime,
    mode = 'date',
    minimumDate,
    maximumDate,
    minuteInterval,
    onDateConfirm,
    onCancel,
  }: CustomDatePickerProps) {
    const [opened] = useState(() => ({ isVisible, value: asDate(dateTime) ?? new Date() }));
    if (!opened.isVisible) return null;
    return (
      <DatePickerDialog
        mode={mode}
        value={opened.value}
        minimumDate={asDate(minimumDate)}
        maximumDate={asDate(maximumDate)}
        minuteInterval={minuteInterval || DEFAULT_STEP}
        onConfirm={onDateConfirm}
        onCancel={onCancel}
      />
    );
  },
  (before, after) =>
    before.isVisible === after.isVisible &&
    before.mode === after.mode &&
    isSame(before.dateTime, after.dateTime) &&
    isSame(before.minimumDate, after.minimumDate) &&
    isSame(before.maximumDate, after.maximumDate),
);
