import { fireEvent, screen } from '@testing-library/react-native';

import { draw } from '../testing';
import { allowed } from './allowed';
import { CustomDatePicker } from './CustomDatePicker';

const at = (time: string) => new Date(`2026-03-10T${time}`);

it.each([
  ['10:08:00', 15, '10:15:00'],
  ['10:07:50', 15, '10:00:00'],
  ['10:07:00', 5, '10:05:00'],
  ['09:00:00', 15, '09:50:00'],
  ['17:59:00', 15, '17:30:00'],
])('takes %s with a step of %s minutes as %s', (time, minuteInterval, expected) => {
  const rules = { minimumDate: at('09:50:00'), maximumDate: at('17:30:00'), minuteInterval };
  expect(allowed(at(time), { ...rules, mode: 'datetime' })).toEqual(at(expected));
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('answers the action that it was drawn with for these dates', () => {
  const answered: string[] = [];
  const picker = (name: string, minimumDate?: Date) => (
    <CustomDatePicker
      isVisible
      dateTime={at('10:00')}
      minimumDate={minimumDate}
      onCancel={() => undefined}
      onDateConfirm={(date) => answered.push(`${name} ${date.getHours()}`)}
    />
  );
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

  draw(picker('first'));
  screen.rerender(picker('second'));
  confirm();
  screen.rerender(picker('third', at('09:00')));
  jest.advanceTimersByTime(500);
  confirm();
  expect(answered).toEqual(['first 10', 'third 10']);
});
