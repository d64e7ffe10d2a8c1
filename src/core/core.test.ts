import dayjs from 'dayjs';

import { getCurrent, setTimeOffset, validator } from './clock';
import { DatesUtils } from './dates';
import { onToast, showCustomMessage, type ToastRequest } from './messages';
import { figures } from './money';
import { NoAnswerError } from './noAnswer';
import { setTranslations } from './texts';
import { isURL } from './utils';

const at = (time: string, day = '2026-03-10') => dayjs(`${day}T${time}`).toDate();

describe('booking times on the operator clock', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    setTimeOffset(dayjs().utcOffset());
  });
  afterEach(() => jest.useRealTimers());

  it.each([
    ['10:00:30', '10:15:30'],
    ['10:09:00', '10:15:00'],
    ['10:10:00', '10:30:00'],
    ['10:15:00', '10:30:00'],
    ['23:50:00', '00:00:00'],
    ['23:57:00', '00:15:00'],
  ])('at %s the earliest departure is %s', (now, departure) => {
    jest.setSystemTime(at(now));
    expect(dayjs(validator.departureMinDateTime()).format('HH:mm:ss')).toBe(departure);
  });

  it('follows the operator, not the phone', () => {
    setTimeOffset(dayjs().utcOffset() - 60);
    jest.setSystemTime(at('15:00:00'));
    expect(getCurrent()).toEqual(at('14:00:00'));
  });

  it.each([
    ['half a minute ago', '09:59:30', '12:00', true, true],
    ['a minute ago', '09:59:00', '12:00', false, true],
    ['for 59 minutes', '11:00:00', '11:59', true, true],
    ['for less than 59 minutes', '11:00:01', '11:59', true, false],
  ])('judges a ride %s', (_, start, end, departure, ending) => {
    jest.setSystemTime(at('10:00:00'));
    expect(validator.validateDeparture(at(start), at(end))).toBe(departure);
    expect(validator.validateReturnDate(at(start), at(end))).toBe(ending);
  });

  it('refuses a return before a departure days ahead', () => {
    jest.setSystemTime(at('10:00:00'));
    const departure = at('12:00', '2026-03-12');
    expect(validator.validateDeparture(departure, at('10:00', '2026-03-12'))).toBe(true);
    expect(validator.validateReturnDate(departure, at('10:00', '2026-03-12'))).toBe(false);
    expect(validator.validateReturnDate(departure, at('11:00', '2026-03-11'))).toBe(false);
  });
});

it('words dates in Hebrew and Spanish', () => {
  const monday = at('09:07', '2024-02-05');
  expect(DatesUtils.parseHebDate(monday)).toBe('5 בפברואר, 09:07');
  expect(DatesUtils.parseHebDate(monday, 'dayMonthHour')).toBe('יום ב׳, 5 בפברואר,9:07');
  expect(DatesUtils.parseHebDate(monday, 'dateHourDot')).toBeUndefined();
  expect(DatesUtils.parseSpanishDate(null)).toBeUndefined();
  expect(DatesUtils.parseSpanishDate(monday, 'dayMonthHourWithDot')).toBe('Lun, Feb 5 • 9:07');
  expect(DatesUtils.getDateForDisplay(monday, 'ddd, MMM DD, HH:mm')).toEqual({
    day: 'Mon,',
    dateHour: ' Feb 05, 09:07',
  });
  expect(DatesUtils.getTimeDifference('05/02/2024 10:08:00', monday)).toBe('61:00');
  expect(DatesUtils.absoluteTime(monday)).toBe('2024-02-05T09:07:00.000Z');
});

it('writes cents only where there are some', () => {
  expect([8.4, '17.1', 48, 0.005, undefined, 'none'].map(figures)).toEqual(['8.40', '17.10', '48', '0.01', '0', '0']);
});

it('tells a refusal by its code and a lost answer as a lost connection', () => {
  const shown: ToastRequest[] = [];
  const stop = onToast((request) => shown.push(request));
  setTranslations({ error_customMessage_4079: 'Close the doors', error_customMessage_0: 'Something went wrong' });
  [{ response: { data: 4079 } }, { response: { data: 1 } }, new Error('timeout'), new NoAnswerError()].forEach(
    showCustomMessage,
  );
  stop();
  expect(shown.map((toast) => toast.text2 ?? toast.text1)).toEqual([
    'Close the doors',
    'Something went wrong',
    'Something went wrong',
    'Please connect and try again.',
  ]);
});

it.each([
  ['https://pay.example.com:8080/a/b?x=1&y=2#end', true],
  ['999.1.1.1:80/x', true],
  ['a.de', true],
  ['Error', true],
  ['de', false],
  ['4079', false],
  ['two words', false],
  ['a-de', false],
  ['', false],
  [`${'a'.repeat(100_000)}!`, false],
])('%.30s is a web address: %s', (text, expected) => expect(isURL(text)).toBe(expected));
