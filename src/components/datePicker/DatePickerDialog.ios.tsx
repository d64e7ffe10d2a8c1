import DateTimePicker from '@react-native-community/datetimepicker';
import { type ComponentProps, useState } from 'react';

import type { DatePickerDialog as Dialog } from './dialogProps';
import { PickerSheet } from './PickerSheet';

type Minutes = ComponentProps<typeof DateTimePicker>['minuteInterval'];

export const DatePickerDialog: Dialog = ({ value, minuteInterval, onConfirm, onCancel, ...bounds }) => {
  const [date, setDate] = useState(value);
  return (
    <PickerSheet onConfirm={() => onConfirm(date)} onCancel={onCancel}>
      <DateTimePicker
        {...bounds}
        value={date}
        display="spinner"
        locale="en_GB"
        themeVariant="light"
        minuteInterval={minuteInterval as Minutes}
        onValueChange={(_, chosen) => setDate(chosen)}
      />
    </PickerSheet>
  );
};
