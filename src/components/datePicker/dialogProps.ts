import type { ReactNode } from 'react';

export interface DatePickerDialogProps {
  mode: 'date' | 'datetime';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval: number;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

export type DatePickerDialog = (props: DatePickerDialogProps) => ReactNode;
