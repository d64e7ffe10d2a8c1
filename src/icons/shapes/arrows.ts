import type { Shape } from '../draw';

export const chevronLeft: Shape = { size: [10, 18], weight: 2, lines: 'M9 1L1 9L9 17' };
/** Small and broad, for marks of 6 to 12 points. */
export const chevronBold: Shape = { size: [8, 8], weight: 2.2, lines: 'M2.4 1.1L5.6 4L2.4 6.9' };
export const chevronThin: Shape = { size: [7, 12], weight: 1.2, lines: 'M.9.7L6.2 6L.9 11.3' };
/** The operator's sign for motion. */
export const doubleChevron: Shape = { size: [6, 4], weight: 1, lines: 'M.7.6L2.3 2L.7 3.4M3.7.6L5.3 2L3.7 3.4' };
export const doubleChevronDown: Shape = {
  size: [7, 10],
  weight: 1.2,
  lines: 'M.9 1L3.5 3.9L6.1 1M.9 5.8L3.5 8.7L6.1 5.8',
};

export const arrowLeft: Shape = { size: [16, 12], weight: 2, lines: 'M15 6H1.3M6.2 1L1.2 6L6.2 11' };
export const longArrowLeft: Shape = { size: [19, 16], weight: 2, lines: 'M18 8H1.3M8 1L1 8L8 15' };
export const arrowToCorner: Shape = { size: [14, 14], weight: 1.4, lines: 'M13.2 13.2L1 1M9.3.8H.8V9.3' };
export const triangleDown: Shape = {
  size: [10, 6],
  solid: 'M.9 0H9.1C9.9 0 10.3.9 9.7 1.5L5.7 5.7C5.3 6.1 4.7 6.1 4.3 5.7L.3 1.5C-.3.9.1 0 .9 0z',
};

/** Round trip: out and back. */
export const arrowOut: Shape = { size: [16, 16], lines: 'M.9 4.5H15M11.3.8L15 4.5L11.3 8.2' };
export const arrowBack: Shape = { size: [16, 16], lines: 'M15.1 11.5H1M4.7 7.8L1 11.5L4.7 15.2' };

/** One way: a winding road from a ring to another. */
export const road: Shape = {
  size: [16, 16],
  lines: 'M4.9 2.8H11.8C13.7 2.8 15.2 4.2 15.2 5.4S13.7 8 11.8 8H4.2C2.3 8 .8 9.4.8 10.6S2.3 13.2 4.2 13.2H11.1',
};
export const roadEnds: Shape = {
  size: [16, 16],
  lines: 'M4.8 2.8a2 2 0 1 1-4 0a2 2 0 1 1 4 0M15.2 13.2a2 2 0 1 1-4 0a2 2 0 1 1 4 0',
};

export const refresh: Shape = {
  size: [16, 17],
  lines: 'M1.1 8.5A6.9 6.9 0 0 1 13.4 4.2M14.9 8.5A6.9 6.9 0 0 1 2.6 12.8M13.9.9V4.5H10.3M2.1 16.1V12.5H5.7',
};

export const infinity: Shape = {
  size: [20, 10],
  lines:
    'M10 5C8.5 2.5 7 .75 4.9.75a4.25 4.25 0 0 0 0 8.5C7 9.25 8.5 7.5 10 5S13 .75 15.1.75a4.25 4.25 0 0 1 0 8.5C13 9.25 11.5 7.5 10 5z',
};

/** A door to go through: the bracket and the arrow take colours of their own. */
export const doorway: Shape = {
  size: [16, 13.3],
  lines: 'M6 .75H3.75C2.1.75.75 2.1.75 3.75V9.55C.75 11.2 2.1 12.55 3.75 12.55H6',
};
export const arrowThrough: Shape = { size: [16, 13.3], lines: 'M5.9 6.65H15M11.8 3.4L15.1 6.65L11.8 9.9' };
