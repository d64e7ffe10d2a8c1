import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';

import { allowed } from './allowed';
import type { DatePickerDialog as Dialog, DatePickerDialogProps } from './dialogProps';

type AndroidOptions = Parameters<typeof DateTimePickerAndroid.open>[0];

function open({ mode, value, minimumDate, maximumDate, minuteInterval, onConfirm, onCancel }: DatePickerDialogProps) {
  const common = {
    minimumDate,
    maximumDate,
    minuteInterval: minuteInterval as AndroidOptions['minuteInterval'],
    is24Hour: true,
    onDismiss: onCancel,
  };
  const confirm = (date: Date) => onConfirm(allowed(date, { mode, minuteInterval, minimumDate, maximumDate }));

  DateTimePickerAndroid.open({
    ...common,
    mode: 'date',
    value,
    onValueChange: (_, day) => {
      if (mode === 'date') confirm(day);
      else
        DateTimePickerAndroid.open({ ...common, mode: 'time', value: day, onValueChange: (__, date) => confirm(date) });
    },
  });
}

/** Android asks for the day first, then for the time. */
export const DatePickerDialog: Dialog = (props) => {
  useEffect(() => {
    open(props);
    return () => {
      DateTimePickerAndroid.dismiss('date');
      DateTimePickerAndroid.dismiss('time');
    };
    // The system draws these dialogs, and they keep what they were opened with.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return null;
};
