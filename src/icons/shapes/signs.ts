import type { Shape } from '../draw';

/** The family's ring, open at the lower right, on a canvas of 16. What it holds shares that canvas. */
export const openRing: Shape = { size: [16, 16], lines: 'M11.63 14.28A7.25 7.25 0 1 1 14.28 11.63' };
export const ring: Shape = { size: [16, 16], lines: 'M15.25 8a7.25 7.25 0 1 1-14.5 0a7.25 7.25 0 1 1 14.5 0' };
export const openSquare: Shape = {
  size: [16, 16],
  lines:
    'M10.5 15.25H4.25C2.3 15.25.75 13.7.75 11.75V4.25C.75 2.3 2.3.75 4.25.75H11.75C13.7.75 15.25 2.3 15.25 4.25V10.5',
};

export const innerI: Shape = { size: [16, 16], weight: 1.6, lines: 'M8 7.4V11.6M8 4.5H8.01' };
export const innerQuestion: Shape = {
  size: [16, 16],
  lines: 'M5.9 6.1C6 4.9 6.9 4.1 8.1 4.1C9.3 4.1 10.2 4.9 10.2 6C10.2 7.5 8 7.5 8 9.2M8 11.8H8.01',
};
export const innerPerson: Shape = {
  size: [16, 16],
  lines: 'M9.9 5.9a1.9 1.9 0 1 1-3.8 0a1.9 1.9 0 1 1 3.8 0M4.7 12C5 10.3 6.3 9.7 8 9.7S11 10.3 11.3 12',
};
export const innerHeart: Shape = {
  size: [16, 16],
  solid:
    'M8 12L4.7 8.7C3.7 7.7 3.7 6.2 4.6 5.3C5.5 4.4 7 4.4 8 5.4C9 4.4 10.5 4.4 11.4 5.3C12.3 6.2 12.3 7.7 11.3 8.7z',
};
export const innerPlus: Shape = { size: [16, 16], lines: 'M8 4.6V11.4M4.6 8H11.4' };
export const innerHands: Shape = { size: [16, 16], lines: 'M8 4.2V8.2L10.7 9.7' };

export const cross: Shape = { size: [13, 13], weight: 2, lines: 'M1.1 1.1L11.9 11.9M11.9 1.1L1.1 11.9' };
export const thinCross: Shape = { size: [18, 18], lines: 'M.8.8L17.2 17.2M17.2.8L.8 17.2' };
export const check: Shape = { size: [20, 14], weight: 2.2, lines: 'M1.2 7.2L6.9 12.8L18.8 1.2' };
export const exclamation: Shape = {
  size: [6, 20],
  solid:
    'M3 0C4.5 0 5.5 1.1 5.4 2.6L4.6 11.7C4.5 12.7 3.9 13.3 3 13.3S1.5 12.7 1.4 11.7L.6 2.6C.5 1.1 1.5 0 3 0zM3 15a2.5 2.5 0 1 1 0 5a2.5 2.5 0 0 1 0-5z',
};
export const warning: Shape = {
  size: [22, 19],
  lines:
    'M9.3 1.7L1.1 15.5C.4 16.8 1.3 18.25 2.75 18.25H19.25C20.7 18.25 21.6 16.8 20.9 15.5L12.7 1.7C11.9.45 10.1.45 9.3 1.7zM11 6.7V11.2M11 14.5H11.01',
};
export const bolt: Shape = { size: [8, 12], solid: 'M5.3 0L0 6.9H3.3L2.5 12L8 4.8H4.6z' };
export const dots: Shape = {
  size: [4, 13],
  solid:
    'M2 .5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 0 1 0-3zM2 5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 0 1 0-3zM2 9.5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 0 1 0-3z',
};
export const heart: Shape = {
  size: [28, 25],
  lines:
    'M14 24.25L2.9 13.2C.1 10.4.1 5.8 2.8 3C5.6.1 10.2.1 13 3L14 4L15 3C17.8.1 22.4.1 25.2 3C27.9 5.8 27.9 10.4 25.1 13.2z',
};
export const letterP: Shape = { size: [8, 11], weight: 2.2, lines: 'M1.2 9.9V1.1H4.2a2.65 2.65 0 0 1 0 5.3H1.2' };
export const innerExclamation: Shape = { size: [16, 16], weight: 1.6, lines: 'M8 4.2V8.8M8 11.7H8.01' };
export const cornerCross: Shape = { size: [8, 8], lines: 'M.8.8L7.2 7.2M7.2.8L.8 7.2' };
export const thinRing: Shape = {
  size: [30, 30],
  weight: 1,
  lines: 'M29.5 15a14.5 14.5 0 1 1-29 0a14.5 14.5 0 1 1 29 0',
};
export const smallPlus: Shape = { size: [30, 30], weight: 1, lines: 'M15 10.5V19.5M10.5 15H19.5' };
export const rings: Shape = {
  size: [21, 21],
  weight: 0.94,
  lines:
    'M20.53 10.5a10.03 10.03 0 1 1-20.06 0a10.03 10.03 0 1 1 20.06 0M15.18 10.5a4.68 4.68 0 1 1-9.36 0a4.68 4.68 0 1 1 9.36 0',
};
export const eye: Shape = {
  size: [22, 16],
  lines:
    'M.9 8C3.4 3.6 6.9 1.3 11 1.3C15.1 1.3 18.6 3.6 21.1 8C18.6 12.4 15.1 14.7 11 14.7C6.9 14.7 3.4 12.4 .9 8zM14 8a3 3 0 1 1-6 0a3 3 0 1 1 6 0',
};
export const strike: Shape = { size: [22, 16], lines: 'M4 15.2L18 .8' };
