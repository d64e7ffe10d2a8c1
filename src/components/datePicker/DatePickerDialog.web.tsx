import dayjs from 'dayjs';
import { useState } from 'react';

import { fontFamily } from '../text/fontFamily';
import { useLabels } from '../text/labels';
import { allowed } from './allowed';
import type { DatePickerDialog as Dialog } from './dialogProps';
import { PickerSheet } from './PickerSheet';

const kinds = {
  date: { type: 'date', format: 'YYYY-MM-DD' },
  datetime: { type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm' },
};

/** The browser's own field for dates. Any minute can be typed there, so the nearest allowed date is handed over. */
export const DatePickerDialog: Dialog = ({ value, onConfirm, onCancel, ...rules }) => {
  const { type, format } = kinds[rules.mode];
  const written = (date?: Date) => date && dayjs(date).format(format);
  const [text, setText] = useState(written(value));
  const label = useLabels();

  const confirm = () => {
    const chosen = dayjs(text);
    if (chosen.isValid()) onConfirm(allowed(chosen.toDate(), rules));
  };

  return (
    <PickerSheet onConfirm={confirm} onCancel={onCancel}>
      <input
        type={type}
        aria-label={label('dateAndTime')}
        value={text}
        min={written(rules.minimumDate)}
        max={written(rules.maximumDate)}
        step={rules.mode === 'date' ? undefined : rules.minuteInterval * 60}
        onChange={(event) => setText(event.target.value)}
        style={{
          height: 48,
          padding: '0 12px',
          border: '1px solid #9b9b9b',
          borderRadius: 12,
          font: `16px ${fontFamily()}, sans-serif`,
        }}
      />
    </PickerSheet>
  );
};
