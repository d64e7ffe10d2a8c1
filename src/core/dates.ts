import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import utc from 'dayjs/plugin/utc';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(duration);
dayjs.extend(utc);

const HEBREW_DAYS = ['א׳', 'ב׳', 'ג׳', 'ד׳', 'ה׳', 'ו׳', 'ש׳'].map((letter) => `יום ${letter}`);
const HEBREW_MONTHS = [
  'ינואר',
  'פברואר',
  'מרץ',
  'אפריל',
  'מאי',
  'יוני',
  'יולי',
  'אוגוסט',
  'ספטמבר',
  'אוקטובר',
  'נובמבר',
  'דצמבר',
];
const SPANISH_DAYS = ['Dom', 'Lun', 'Mar', 'Mié', 'Juev', 'Vie', 'Sáb'];
const SPANISH_MONTHS = ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun', 'Jul', 'Ago', 'Sept', 'Oct', 'Nov', 'Dic'];
const SPANISH_MONTHS_SHORT = [
  'ene.',
  'feb.',
  'mar.',
  'abr.',
  'may.',
  'jun.',
  'jul.',
  'ago.',
  'sep.',
  'oct.',
  'nov.',
  'dic.',
];

const EXPIRED = -1;
const WILL_EXPIRED_THIS_MONTE = 0;
const VALID = 1;

const DAY_SECONDS = 86400;
const HOUR_SECONDS = 3600;

interface Pieces {
  weekday: string;
  day: number;
  month: string;
  year: number;
  time: string;
  at: Dayjs;
}

type Wordings = Record<string, (pieces: Pieces) => string>;

/** Kinds of Hebrew wording; the empty kind is the usual one. */
const hebrew: Wordings = {
  '': ({ day, month, at }) => `${day} ב${month}, ${at.format('HH:mm')}`,
  monthAndYear: ({ month, year }) => `${month} ${year}`,
  dayMonthAndYear: ({ weekday, day, month, year }) => `${weekday}, ${day} ב${month} ${year}`,
  dayMonthHour: ({ weekday, day, month, time }) => `${weekday}, ${day} ב${month},${time}`,
};

const spanish: Wordings = {
  '': ({ weekday, day, month }) => `${weekday}, ${month} ${day}`,
  monthAndYear: ({ month, year }) => `${month} ${year}`,
  dateMonthAndYear: ({ day, month, year }) => `${day} ${month}, ${year}`,
  dayMonthAndYear: ({ weekday, day, month }) => `${weekday}, ${day} ${month}`,
  MonthDateAndYear: ({ day, month, year }) => `${month} ${day}, ${year}`,
  wholeDate: ({ day, month, year }) => `${day} ${month} ${year}`,
  dayMonthHour: ({ weekday, day, month, time }) => `${weekday}, ${day} ${month}, ${time}`,
  dayMonthHourWithDot: ({ weekday, day, month, time }) => `${weekday}, ${month} ${day} • ${time}`,
  dateHourDot: ({ day, month, time }) => `${month} ${day} • ${time}`,
  dateHour: ({ day, month, time }) => `${month} ${day} • ${time}`,
  dateHourWithoutDot: ({ day, month, time }) => `${month} ${day} , ${time}`,
  dayMonthTimeDot: ({ day, month, time }) => `${day} ${month} • ${time}`,
  day: ({ weekday }) => `${weekday}, `,
  dayMonthHourWithoutDot: ({ weekday, day, month, time }) => `${weekday}, ${month} ${day}, ${time}`,
  dayMonthYear: ({ weekday, day, month, year }) => `${weekday}, ${day} ${month} ${year}`,
  monthAndShortYear: ({ month, year }) => `${month} ${year}`,
};

const wording = (kinds: Wordings, weekdays: string[], months: string[]) => (instant?: ConfigType, kind?: string) => {
  const at = dayjs(instant);
  if (!at.isValid()) return undefined;
  return kinds[kind ?? '']?.({
    weekday: weekdays[at.day()],
    day: at.date(),
    month: months[at.month()],
    year: at.year(),
    time: at.format('H:mm'),
    at,
  });
};

type Kind =
  | 'monthAndYear'
  | 'monthAndShortYear'
  | 'dateMonthAndYear'
  | 'MonthDateAndYear'
  | 'wholeDate'
  | 'dateHour'
  | 'dateHourDot'
  | 'dayMonthHourWithDot'
  | 'dayMonthTimeDot'
  | 'dayMonthHour'
  | 'dayMonthHourWithoutDot';

/** English kinds as patterns; without a kind it is the whole date with its time. */
const english: Record<Kind | '', string> = {
  '': 'ddd, MMM D, HH:mm',
  monthAndYear: 'MMMM YYYY',
  // With the whole year after all: "Dec 26" would read as a day.
  monthAndShortYear: 'MMM YYYY',
  dateMonthAndYear: 'D MMM, YYYY',
  MonthDateAndYear: 'MMM D, YYYY',
  wholeDate: 'MMMM Do, YYYY',
  dateHour: 'MMM DD, HH:mm',
  dateHourDot: 'MMM D • HH:mm',
  dayMonthHourWithDot: 'ddd, MMM D • HH:mm',
  dayMonthTimeDot: 'D MMM • HH:mm',
  dayMonthHour: 'ddd, D MMM, HH:mm',
  dayMonthHourWithoutDot: 'ddd, MMM D, HH:mm',
};

function parseEnglishDate(instant?: ConfigType, kind = '') {
  const at = dayjs(instant);
  return at.isValid() ? at.format(english[kind as Kind]) : undefined;
}

const hebrewDot = ({ day, month, at }: Pieces) => `${day} ב${month} • ${at.format('HH:mm')}`;
const hebrewWeekday = ({ weekday, day, month, at }: Pieces) => `${weekday}, ${day} ב${month}, ${at.format('HH:mm')}`;

const hebrewDay = ({ day, month, year }: Pieces) => `${day} ב${month} ${year}`;

/** Hebrew wording by the kinds of the other languages. */
const parseHebrewDate = wording(
  {
    '': hebrew[''],
    monthAndYear: hebrew.monthAndYear,
    monthAndShortYear: hebrew.monthAndYear,
    dateMonthAndYear: hebrewDay,
    MonthDateAndYear: hebrewDay,
    wholeDate: hebrewDay,
    dateHour: hebrew[''],
    dateHourDot: hebrewDot,
    dayMonthHourWithDot: hebrewDot,
    dayMonthTimeDot: hebrewDot,
    dayMonthHour: hebrewWeekday,
    dayDateHours: hebrewWeekday,
    dayMonthHourWithoutDot: hebrew[''],
  },
  HEBREW_DAYS,
  HEBREW_MONTHS,
);

const shortMonths = HEBREW_MONTHS.map((name) => (name.length > 4 ? `${name.slice(0, 3)}׳` : name));
const parseHebDateShort = wording({ '': hebrew[''] }, HEBREW_DAYS, shortMonths);

/** A time in the words of the selected language; a missing one gives no words. */
export function wordedDate(instant: ConfigType, kind: Kind, language?: string | null) {
  if (!instant) return '';
  const parse = { he: parseHebrewDate, es: DatesUtils.parseSpanishDate }[language ?? ''] ?? parseEnglishDate;
  return parse(instant, kind) ?? '';
}

const dayFirst = (instant: ConfigType) =>
  typeof instant === 'string' ? dayjs(instant, 'DD/MM/YYYY HH:mm:ss') : dayjs(instant);

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Minutes and seconds; whole hours count as minutes. */
export const stopwatch = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** Words for dates and durations, in the phone's time zone. An absent text means: show nothing. */
export const DatesUtils = {
  EXPIRED,
  WILL_EXPIRED_THIS_MONTE,
  VALID,

  dateFormat: {
    date: 'MMM DD YYYY',
    dateWithHourAndMonth: 'ddd, MMM DD, HH:mm',
    monthAndYear: 'MMMM  YYYY',
    dateWithHour: 'ddd, MMM DD, HH:mm',
    dateWithHourAndYear: ' MMM DD YYYY  HH:mm',
    MonthDayAndYear: 'MMM DD, YYYY',
    dateMonthDayYearHourMin: 'MM-DD-YYYY HH:mm',
    dayMonthYearHourMin: 'DD-MM-YYYY HH:mm',
    serverFormat: 'YYYY-MM-DD HH:mm',
    dayMonthHourMin: 'ddd, MMM D, HH:mm',
    dayHourMin: 'ddd, HH:mm',
    hours: 'HH:mm ',
    hoursAM: 'HH:mm',
    dayDateFormat: 'ddd, DD MMM YYYY',
  },

  parseHebDate: wording(hebrew, HEBREW_DAYS, HEBREW_MONTHS),
  parseHebDateShort,
  parseHebrewDate,
  parseEnglishDate,
  parseSpanishDate: wording(spanish, SPANISH_DAYS, SPANISH_MONTHS),
  getSpanishMonth: () => SPANISH_MONTHS_SHORT,

  getDateForDisplay(instant: ConfigType, pattern: string) {
    const [day, second = '', ...others] = dayjs(instant).format(pattern).split(',');
    return { day: `${day},`, dateHour: `${second},${others.join(',')}` };
  },

  getDateForDisplayDayMonthYearHourMin(instant: ConfigType, pattern: string) {
    const [date, time] = dayjs(instant).format(pattern).split(' ');
    return `${date} • ${time}`;
  },

  /** Minutes and seconds left until `end`. */
  getTimeDifference(end: ConfigType, reference: ConfigType) {
    const left = dayFirst(end).diff(dayFirst(reference), 'second', true);
    return left < 0 ? undefined : stopwatch(left);
  },

  getHoursBetweenDate(later: ConfigType, earlier: ConfigType) {
    const seconds = dayjs(later).diff(earlier, 'second');
    const days = Math.floor(seconds / DAY_SECONDS);
    const rest = seconds - days * DAY_SECONDS;
    const hours = Math.floor(rest / HOUR_SECONDS);
    const minutes = Math.floor((rest - hours * HOUR_SECONDS) / 60);
    return `${days ? `${days} days ` : ''}${hours ? `${hours}h ` : ''}${minutes ? `${minutes} min` : ''}`;
  },

  transformDuration(end: ConfigType, start: ConfigType) {
    const parts = dayjs.duration(dayjs(end).diff(start));
    const whole = (part: number) => Math.max(0, Math.floor(part));
    return {
      days: whole(parts.days()),
      hours: whole(parts.hours()),
      minutes: whole(parts.minutes()),
      secondes: whole(parts.seconds()),
    };
  },

  /** The local reading of the clock, labelled as UTC. */
  absoluteTime: (instant: ConfigType) => dayjs(instant).utc(true).toISOString(),

  /** Card expiry is judged by the server. */
  validateCreditDate: (_month?: unknown, _year?: unknown) => VALID,
};
