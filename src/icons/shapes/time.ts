/*
 * Path text for clocks, calendars, bells and signs of sleep, in the same form as the other shape
 * data: a size, lines and sometimes a weight. Several clocks have a gap in their rim, and separate
 * arrows, a plus or a pencil are drawn to fit that gap on the same size. The two wide clocks join
 * rim and arrow into a single path, so they take one colour.
 */
import type { Shape } from '../draw';

/**
 * The rim has radius 9.75 around 10.5, 10.5 and is made of two half arcs, since one arc cannot
 * close on its own start.
 */
export const clock: Shape = {
  size: [21, 21],
  lines: 'M20.25 10.5a9.75 9.75 0 1 1-19.5 0a9.75 9.75 0 1 1 19.5 0M10.5 4.8V10.5L14.8 13',
};

/** A clock open on its right side, for an arrow that comes or goes. */
export const clockOpenRight: Shape = { size: [17, 16], lines: 'M11.9 2.1A7.25 7.25 0 1 0 11.9 13.9' };
/**
 * The hand turns at 7.5, 8 and becomes the arrow's shaft, which leaves through the rim's gap on
 * the right.
 */
export const arrowOutOfClock: Shape = { size: [17, 16], lines: 'M7.5 4V8H16M13.5 5.5L16.1 8L13.5 10.5' };
/**
 * Here the hands and the arrow are separate strokes; the arrow enters from x 16.2 and its head
 * stops at 10.4, short of the hands.
 */
export const arrowIntoClock: Shape = { size: [17, 16], lines: 'M7.5 4V8L5.8 9.8M16.2 8H10.5M13 5.5L10.4 8L13 10.5' };

/**
 * The top edge is open between x 4 and 12 so that the tabs can stand there. The second stroke is
 * the folded lower right corner.
 */
export const calendarPage: Shape = {
  size: [16, 16],
  lines:
    'M4 2.6H2.9C1.7 2.6.75 3.5.75 4.7V13.1C.75 14.3 1.7 15.25 2.9 15.25H9.8L15.25 9.8V4.7C15.25 3.5 14.3 2.6 13.1 2.6H12M9.8 15.25V11.4C9.8 10.5 10.5 9.8 11.4 9.8H15.25',
};
export const calendarTabs: Shape = { size: [16, 16], lines: 'M4.6.75V3.9M8 .75V3.9M11.4.75V3.9M4 7.2H12' };
export const wallCalendar: Shape = {
  size: [29, 25],
  lines:
    'M4.25 4.25H24.75C26.7 4.25 28.25 5.8 28.25 7.75V20.75C28.25 22.7 26.7 24.25 24.75 24.25H4.25C2.3 24.25.75 22.7.75 20.75V7.75C.75 5.8 2.3 4.25 4.25 4.25zM.9 10.5H28.1M8.5.75V7M20.5.75V7',
};

export const stopwatch: Shape = {
  size: [20, 24],
  weight: 1.7,
  lines: 'M18.9 14a8.9 8.9 0 1 1-17.8 0a8.9 8.9 0 1 1 17.8 0M7.5 1H12.5M10 1V5M16.5 7.3L18 5.8',
};
/** A stopwatch with lines of speed on its left. */
export const speedTimer: Shape = {
  size: [20.4, 13.6],
  weight: 1.3,
  lines: 'M13.7.8A6 6 0 1 1 8.5 3.8M13.7.8V3M13.7 6.8L10.9 4M.7 3.8H5.3M2.4 6.8H5.3M.7 9.8H5.8',
};
/**
 * Two curved sides that never meet: the neck is 3 wide at y 9, and the short line at 14.5 is the
 * sand.
 */
export const hourglass: Shape = {
  size: [16, 18],
  lines:
    'M.75.75H15.25M.75 17.25H15.25M2.8.9C2.8 5.5 6.5 6.8 6.5 9S2.8 12.5 2.8 17.1M13.2.9C13.2 5.5 9.5 6.8 9.5 9S13.2 12.5 13.2 17.1M6 14.5H10',
};
export const bell: Shape = {
  size: [24, 25],
  weight: 1.8,
  lines:
    'M4 19.5H20L18.1 16.8V11.3C18.1 7.9 15.4 5.2 12 5.2S5.9 7.9 5.9 11.3V16.8zM12 5.2V3M9.6 19.7C9.6 21.7 10.6 23.2 12 23.2S14.4 21.7 14.4 19.7',
};
export const bellSound: Shape = {
  size: [24, 25],
  weight: 1.8,
  lines: 'M1.3 8.5C1.6 5.8 3 3.5 5.1 2M22.7 8.5C22.4 5.8 21 3.5 18.9 2',
};
export const moon: Shape = {
  size: [44, 45],
  weight: 3,
  lines: 'M19.5 2A20.5 20.5 0 1 0 41.8 28.5C30.5 31 19 22 18 11C17.8 7.5 18.3 4.5 19.5 2z',
};

/** A clock with a gap at the upper right, where a plus fits in. */
export const clockOpenCorner: Shape = { size: [16, 16], lines: 'M15.2 7A7.25 7.25 0 1 1 9 .82M8 4.2V8.2L10.7 9.7' };
/**
 * Its middle at 13.1, 3 lies in the gap that clockOpenCorner leaves in its rim.
 */
export const cornerPlus: Shape = { size: [16, 16], lines: 'M13.1.75V5.25M10.85 3H15.25' };
export const cornerPencil: Shape = { size: [16, 16], weight: 1, lines: 'M11.2 5.2L11.6 3.5L14.2.9L15.5 2.2L12.9 4.8z' };
export const serviceBell: Shape = {
  size: [20, 14],
  lines: 'M.75 13.25H19.25M2.5 10.8A7.5 7.5 0 0 1 17.5 10.8zM10 3.2V.8M8 .8H12',
};

/**
 * The same rim as clockOpenRight, shared by two shapes 21.4 wide, which gives their arrows room
 * out to 20.6. The text added after it starts with M, so a new stroke begins and no separator is
 * needed.
 */
const WIDE_CLOCK = 'M11.9 2.1A7.25 7.25 0 1 0 11.9 13.9';
export const departure: Shape = {
  size: [21.4, 16],
  lines: `${WIDE_CLOCK}M7.5 4V8.2L9.2 9.2M12 8H20.5M17.7 5.2L20.6 8L17.7 10.8`,
};
export const returning: Shape = {
  size: [21.4, 16],
  lines: `${WIDE_CLOCK}M7.5 4V8L5.8 9.8M20.6 8H11.6M14.4 5.2L11.5 8L14.4 10.8`,
};
/**
 * Three Z signs that shrink towards the lower left: 10.5, 7.5 and 5 units wide.
 */
export const snores: Shape = {
  size: [28, 34],
  weight: 2.2,
  lines: 'M16 1.5H26.5L16 12H26.5M8 16H15.5L8 23.5H15.5M1.5 27.5H6.5L1.5 32.5H6.5',
};
