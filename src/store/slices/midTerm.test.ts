import dayjs from 'dayjs';

import { setTimeOffset } from '../../core/clock';
import { departureTimeDate, returnTimeDate } from './midTerm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['10:00:20', '10:00:20'],
  ['10:01:20', '10:15:20'],
  ['10:15:20', '10:15:20'],
  ['10:16:20', '10:30:20'],
  ['10:46:20', '11:00:20'],
  ['10:54:20', '11:00:20'],
  ['10:55:20', '11:00:00'],
  ['23:59:20', '00:00:00'],
])('at %s starts a mid-term rental at %s', (now, start) => {
  jest.setSystemTime(new Date(`2025-03-01T${now}`));
  expect(dayjs(departureTimeDate()).format('HH:mm:ss')).toBe(start);
});

it('doesn’t skip the operator’s next full hour half an hour ahead of the phone', () => {
  const phoneOffset = dayjs().utcOffset();
  setTimeOffset(phoneOffset + 30);
  jest.setSystemTime(new Date('2025-03-01T10:27:20'));
  expect(dayjs(departureTimeDate()).format('HH:mm')).toBe('11:00');
  setTimeOffset(phoneOffset);
});

it('ends it whole days later, on a quarter of an hour', () => {
  jest.setSystemTime(new Date('2025-03-30T23:50:00'));
  expect(dayjs(returnTimeDate()).format('YYYY-MM-DD HH:mm')).toBe('2025-04-03 00:00');
  expect(dayjs(returnTimeDate(7)).format('YYYY-MM-DD HH:mm')).toBe('2025-04-07 00:00');
});
