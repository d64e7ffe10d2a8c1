import dayjs from 'dayjs';

import { setTimeOffset, validator } from '../../core/clock';
import { wordedDate } from '../../core/dates';
import { departureTimeDate, DURATION_TYPE, type Action, type RootState } from '../../store';
import { v2planMyTripReducer } from '../../store/slices/roundTripSearch';
import { pickerBounds } from '../myRides/booked/bounds';
import { getReturnDate } from '../trip/returnTime';
import { saveA2AConsts } from './limits';

const FORMAT = 'YYYY-MM-DD HH:mm';
const at = (time: string) => dayjs(time).toDate();
const written = (time: Date) => dayjs(time).format(FORMAT);

beforeEach(() => {
  jest.useFakeTimers();
  setTimeOffset(dayjs().utcOffset());
});
afterEach(() => jest.useRealTimers());

it.each([
  ['2026-05-04 10:15', 0, '2', '2026-05-04 12:15'],
  ['2026-05-04 10:15', 3, '0.5', '2026-05-07 10:45'],
  ['2026-05-04 10:15', 1, '23', '2026-05-06 09:15'],
  // In these nights the clocks change.
  ['2026-03-28 22:00', 0, '6', '2026-03-29 05:00'],
  ['2026-03-28 22:00', 1, '0', '2026-03-29 22:00'],
  ['2026-10-24 22:00', 1, '6', '2026-10-26 03:00'],
])('a trip from %s of %i days and %s hours comes back at %s', (departure, days, hours, expected) => {
  const durationIndex = { [DURATION_TYPE.DAYS]: days, [DURATION_TYPE.HOURS]: 1 };
  const state = { v2planMyTripReducer: { durationIndex, hoursSelection: ['-', hours] } } as RootState;
  expect(written(getReturnDate(at(departure), state))).toBe(expected);
});

it.each([
  ['10:00', '10:00', '10:15'],
  ['10:07', '10:15', '10:15'],
  ['10:10', '10:15', '10:30'],
  ['10:44', '10:45', '11:00'],
  ['10:56', '11:00', '11:15'],
  ['23:57', '00:00', '00:15'],
])('at %s a trip begins at %s, and may be put to %s at the earliest', (now, first, earliest) => {
  jest.setSystemTime(at(`2026-03-10 ${now}`));
  expect([departureTimeDate(), validator.departureMinDateTime()].map((time) => dayjs(time).format('HH:mm'))).toEqual([
    first,
    earliest,
  ]);
});

const limits = { minDurationA2a: 2, maxDurationA2a: 10, upToDateInAdvance: { amount: 3, type: 'months' } };
const booking = { startDate: '2026-05-04T10:00:00', endDate: '2026-05-04T14:00:00' };
const rental = { ...booking, endDate: '2026-05-09T10:00:00', a2aMidTerm: true, mid: { mindays: 4 } };

it.each([
  ['the return', booking, true, '2026-05-04 12:00', '2026-05-14 10:00'],
  ['the departure', booking, false, '2026-05-01 09:15', '2026-07-31 09:15'],
  [
    'a return longer than changes allow',
    { ...booking, endDate: '2026-05-15T09:00:00' },
    true,
    '2026-05-04 12:00',
    '2026-05-15 09:00',
  ],
  ['the return of a rental', rental, true, '2026-05-08 10:00', '2026-06-03 10:00'],
])('lets %s change within bounds', (_what, record, isReturn, earliest, latest) => {
  jest.setSystemTime(at('2026-05-01 09:07'));
  const { minimumDate, maximumDate } = pickerBounds(record, isReturn, limits);
  expect([minimumDate, maximumDate].map(written)).toEqual([earliest, latest]);
});

it.each([
  [{ minDuration: '2', maxDuration: '7' }, ['2', 43, 7, 'months']],
  [{ minDuration: 24, maxDuration: 2.5, upToDateInAdvance: { amount: 'x', type: 'moons' } }, ['2', 43, 10, 'months']],
  [{ minDuration: 0.5, upToDateInAdvance: { amount: 2, type: 'weeks' } }, ['0.5', 46, 10, 'weeks']],
  ['', ['2', 43, 10, 'months']],
])('takes the limits %j for what they are', (setting, expected) => {
  const sent: Action[] = [];
  saveA2AConsts(setting as never)(((action: Action) => sent.push(action)) as never, undefined as never);
  const { hoursSelection, maxDurationA2a, upToDateInAdvance } = v2planMyTripReducer(undefined, sent[0]);
  expect([hoursSelection[0], hoursSelection.length, maxDurationA2a, upToDateInAdvance.type]).toEqual(expected);
});

it.each([
  ['monthAndYear', 'February 2024', 'פברואר 2024'],
  ['dateHourDot', 'Feb 5 • 09:07', '5 בפברואר • 09:07'],
  ['dayMonthHourWithDot', 'Mon, Feb 5 • 09:07', '5 בפברואר • 09:07'],
  ['dayMonthTimeDot', '5 Feb • 09:07', '5 בפברואר • 09:07'],
  ['dayMonthHour', 'Mon, 5 Feb, 09:07', 'יום ב׳, 5 בפברואר, 09:07'],
] as const)('words a time as %s, and none as nothing', (kind, english, hebrew) => {
  const languages = ['en', 'he'];
  expect(languages.map((language) => wordedDate('2024-02-05T09:07', kind, language))).toEqual([english, hebrew]);
  expect(languages.map((language) => wordedDate(undefined, kind, language))).toEqual(['', '']);
});
