/*
 * Path text for small pictures of everyday objects, held as plain data: a size, then stroked
 * lines, a filled solid or both, and at times a line weight. No colour is stored here; the code
 * that places a shape supplies it, along with the box it goes into. Many pictures are split into
 * two exports of the same size, so that the parts can take different colours and still line up
 * when put in the same box. Move a coordinate in one part and its partner usually has to follow.
 */
import type { Shape } from '../draw';

/**
 * The outline keeps .75 away from all four edges, so a line up to 1.5 wide stays inside the 16 by
 * 12 size.
 */
export const card: Shape = {
  size: [16, 12],
  lines:
    'M2.75.75H13.25C14.4.75 15.25 1.6 15.25 2.75V9.25C15.25 10.4 14.4 11.25 13.25 11.25H2.75C1.6 11.25.75 10.4.75 9.25V2.75C.75 1.6 1.6.75 2.75.75z',
};
/**
 * Runs from .9 to 15.1, just inside the card's sides at .75 and 15.25, so its ends meet the
 * outline without sticking out.
 */
export const cardStripe: Shape = { size: [16, 12], lines: 'M.9 4.4H15.1' };
export const cardDigits: Shape = { size: [16, 12], lines: 'M3.6 8.2H5.4M8 8.2H9.8' };

/**
 * The card's outline again, but open on the right between y 3.3 and 8.7, where the clasp sits.
 */
export const wallet: Shape = {
  size: [16, 12],
  lines:
    'M15.25 3.3V2.75C15.25 1.6 14.4.75 13.25.75H2.75C1.6.75.75 1.6.75 2.75V9.25C.75 10.4 1.6 11.25 2.75 11.25H13.25C14.4 11.25 15.25 10.4 15.25 9.25V8.7',
};
/**
 * Fills y 4.3 to 7.7, which leaves one unit free above and below it in the wallet's gap. Being a
 * fill with no line around it, it can reach the full width of 16.
 */
export const clasp: Shape = {
  size: [16, 12],
  solid: 'M11.3 4.3H15.2A.8.8 0 0 1 16 5.1V6.9A.8.8 0 0 1 15.2 7.7H11.3a1.7 1.7 0 0 1 0-3.4z',
};

/**
 * Three strokes: the box below y 9, the wider lid from 5.75 to 9, and the ribbon down the middle
 * at x 8.
 */
export const giftBox: Shape = {
  size: [16, 16],
  lines:
    'M2.25 9V13.25C2.25 14.4 3.1 15.25 4.25 15.25H11.75C12.9 15.25 13.75 14.4 13.75 13.25V9M.75 5.75H15.25V9H.75zM8 5.9V15.1',
};
/**
 * Two loops mirrored about x 8 that start and end at y 5.6, so the knot rests on the lid's top
 * line at 5.75.
 */
export const bow: Shape = {
  size: [16, 16],
  lines:
    'M8 5.6C8 3.5 7.2.75 5.2.75C3.5.75 2.7 2.3 3.4 3.6C4.2 5.1 6.2 5.6 8 5.6C9.8 5.6 11.8 5.1 12.6 3.6C13.3 2.3 12.5.75 10.8.75C8.8.75 8 3.5 8 5.6z',
};

export const lockBody: Shape = {
  size: [18, 20],
  lines:
    'M3.75 8.25H14.25C15.9 8.25 17.25 9.6 17.25 11.25V16.25C17.25 17.9 15.9 19.25 14.25 19.25H3.75C2.1 19.25.75 17.9.75 16.25V11.25C.75 9.6 2.1 8.25 3.75 8.25z',
};
/** The body of a lock, whose line leaves a gap at the lower right. */
export const openLockBody: Shape = {
  size: [18, 20],
  lines:
    'M12.4 19.25H3.75C2.1 19.25.75 17.9.75 16.25V11.25C.75 9.6 2.1 8.25 3.75 8.25H14.25C15.9 8.25 17.25 9.6 17.25 11.25V15',
};
/**
 * The arc spans 9 units with radius 4.5, an exact half circle whose top lies at y .75. Both legs
 * stop at 8.2, where the body's top line at 8.25 takes over.
 */
export const shackle: Shape = { size: [18, 20], lines: 'M4.5 8.2V5.25a4.5 4.5 0 0 1 9 0V8.2' };
/**
 * Keeps the right leg of the closed shackle, but the arc ends at about x 4.6, y 4.35, so the left
 * end hangs free above the body.
 */
export const openShackle: Shape = { size: [18, 20], lines: 'M13.5 8.2V5.25a4.5 4.5 0 0 0-8.9-.9' };
/** The shackle of an open lock, swung out to the left of the body. */
export const swungShackle: Shape = { size: [18, 20], lines: 'M5.85 8.2V5.25a4.5 4.5 0 0 0-9 0V7.4' };
/**
 * Centred on the body: x 9 is half the width, and y 12.5 to 15 has its middle at 13.75, halfway
 * between 8.25 and 19.25.
 */
export const keyhole: Shape = { size: [18, 20], weight: 2, lines: 'M9 12.5V15' };

/**
 * Four strokes in order: the band, a half circle of radius 5.8; the left cup; the right cup; and
 * the microphone arm, which curves from the right cup to the bottom.
 */
export const headset: Shape = {
  size: [16, 16],
  lines:
    'M2.2 8.3V7.1A5.8 5.8 0 0 1 13.8 7.1V8.3M1.7 8.3H3.7V12.5H1.7C1.2 12.5.75 12.1.75 11.5V9.3C.75 8.7 1.2 8.3 1.7 8.3zM14.3 8.3H12.3V12.5H14.3C14.8 12.5 15.25 12.1 15.25 11.5V9.3C15.25 8.7 14.8 8.3 14.3 8.3zM13.3 12.7C13.1 14.3 12 15.25 10.3 15.25H9',
};
export const headsetArc: Shape = { size: [16, 16], lines: 'M5.7 5.2C6.9 4.1 9.1 4.1 10.3 5.2' };

export const envelope: Shape = {
  size: [18, 13],
  lines:
    'M2.75.75H15.25C16.4.75 17.25 1.6 17.25 2.75V10.25C17.25 11.4 16.4 12.25 15.25 12.25H2.75C1.6 12.25.75 11.4.75 10.25V2.75C.75 1.6 1.6.75 2.75.75z',
};
/**
 * The ends at 1.4 and 16.6 lie within the envelope's rounded corners, and the point falls on the
 * middle, x 9.
 */
export const envelopeFlap: Shape = { size: [18, 13], lines: 'M1.4 2L9 7.4L16.6 2' };

export const handset: Shape = {
  size: [20, 20],
  lines:
    'M6 .9L8.3 5.4L6.2 7.7C7.2 9.9 10.1 12.8 12.3 13.8L14.6 11.7L19.1 14C18.9 17.1 17 19.25 14.5 19.25C7.3 18.8 1.2 12.7.75 5.5C.75 3 2.9 1.1 6 .9z',
};
/**
 * Three nearly quarter circles with radii 6, 3.8 and 1.6 around a common centre near x 9.2, y 6.8.
 * They fill the upper right, which leaves the lower left free for a handset.
 */
export const signalArcs: Shape = {
  size: [16, 16],
  lines: 'M9.2.75A6 6 0 0 1 15.25 6.8M9.2 3A3.8 3.8 0 0 1 13 6.8M9.2 5.25A1.6 1.6 0 0 1 10.8 6.85',
};

/**
 * The lens is a circle of radius 6.85 around 7.85, 7.85, drawn as two half arcs because an SVG arc
 * that ends where it starts draws nothing. With weight 2 its outer edge touches 0: 7.85 - 6.85 -
 * 1.
 */
export const magnifier: Shape = {
  size: [19, 19],
  weight: 2,
  lines: 'M14.7 7.85a6.85 6.85 0 1 1-13.7 0a6.85 6.85 0 1 1 13.7 0M12.9 12.9L18 18',
};
/**
 * Both ends lie about 3.2 from the lens centre, so the curve follows the glass well inside its
 * rim.
 */
export const glint: Shape = { size: [19, 19], lines: 'M8.2 4.7C9.7 4.9 10.8 6 11 7.5' };

export const funnel: Shape = {
  size: [16, 16],
  lines: 'M1.7.75H14.3C15.2.75 15.6 1.8 15 2.4L10 8V13L6 15.2V8L1 2.4C.4 1.8.8.75 1.7.75z',
};
export const funnelBar: Shape = { size: [16, 16], lines: 'M5.8 3.8H10.2' };

export const listBars: Shape = { size: [19, 19], weight: 2, lines: 'M6.5 2.5H18M6.5 9.5H18M6.5 16.5H18' };
/**
 * Lines .01 long show as round dots, as wide as the weight, when they are drawn with round caps; a
 * length of zero is less dependable. The y values 2.5, 9.5 and 16.5 match listBars.
 */
export const listDots: Shape = { size: [19, 19], weight: 3, lines: 'M1.5 2.5H1.51M1.5 9.5H1.51M1.5 16.5H1.51' };
export const menuBars: Shape = { size: [17, 14], weight: 2, lines: 'M1 1H16M1 7H12M1 13H16' };
export const evenBars: Shape = { size: [18, 13], weight: 2, lines: 'M1 1H17M1 6.5H17M1 12H17' };

/**
 * The first stroke cuts the upper right corner from 8.7, .75 to 13.25, 5.3. The second draws the
 * folded flap between those same two points, so both must move together.
 */
export const sheet: Shape = {
  size: [14, 16],
  lines:
    'M8.7.75H3.25C1.85.75.75 1.85.75 3.25V12.75C.75 14.15 1.85 15.25 3.25 15.25H10.75C12.15 15.25 13.25 14.15 13.25 12.75V5.3zM8.7.75V3.7C8.7 4.6 9.4 5.3 10.3 5.3H13.25',
};
/**
 * The top line is 1.5 long instead of 6, which keeps it clear of the folded corner.
 */
export const sheetLines: Shape = { size: [14, 16], lines: 'M4 5.3H5.5M4 8.4H10M4 11.5H10' };

export const pencil: Shape = {
  size: [16, 16],
  lines: 'M10.7 1.5C11.7.5 13.2.5 14.2 1.5L14.5 1.8C15.5 2.8 15.5 4.3 14.5 5.3L5.4 14.4L.9 15.1L1.6 10.6z',
};
/**
 * Crosses the shaft at a right angle. Its ends stop about .1 short of the two long edges, so it
 * must shift if the shaft does.
 */
export const pencilLine: Shape = { size: [16, 16], lines: 'M8.8 3.6L12.4 7.2' };

/**
 * Six teeth of four points each, set around 8, 8: the tips lie 7.25 from the centre and the roots
 * 5.3. A different number of teeth needs all 24 points worked out again.
 */
export const gear: Shape = {
  size: [16, 16],
  lines:
    'M6.27 2.99L6.74.86L9.26.86L9.73 2.99L11.48 4L13.55 3.34L14.81 5.52L13.21 6.99L13.21 9.01L14.81 10.48L13.55 12.66L11.48 12L9.73 13.01L9.26 15.14L6.74 15.14L6.27 13.01L4.52 12L2.45 12.66L1.19 10.48L2.79 9.01L2.79 6.99L1.19 5.52L2.45 3.34L4.52 4z',
};
/**
 * Two arcs of radius 2.1 with gaps between them; the second is the first turned half round about
 * 8, 8.
 */
export const gearHub: Shape = { size: [16, 16], lines: 'M6 7.5A2.1 2.1 0 0 1 9.6 6.6M10 8.5A2.1 2.1 0 0 1 6.4 9.4' };

/** The picture for rides: a box, with the bars of earlier ones above it. Its line leaves a gap at the lower right. */
export const stack: Shape = {
  size: [16, 16],
  lines:
    'M11.5 15.25H3.25C1.85 15.25.75 14.15.75 12.75V9.25C.75 7.85 1.85 6.75 3.25 6.75H12.75C14.15 6.75 15.25 7.85 15.25 9.25V12',
};
/**
 * The bars get narrower upwards, 10.6 and then 6.6 wide, both centred on x 8 like the box below
 * them.
 */
export const stackBars: Shape = { size: [16, 16], lines: 'M2.7 3.8H13.3M4.7.75H11.3' };

export const crown: Shape = { size: [17, 15], lines: 'M2.6 14.2L.9 3.3L5.1 6.6L8.5.8L11.9 6.6L16.1 3.3L14.4 14.2z' };
export const crownBar: Shape = { size: [17, 15], lines: 'M5.5 11H11.5' };

/** A fuel pump with its hose on the right. */
export const fuelPump: Shape = {
  size: [22, 21],
  lines:
    'M2.75 20.1V3.25C2.75 1.85 3.85.75 5.25.75H11.25C12.65.75 13.75 1.85 13.75 3.25V20.1M.75 20.25H15.75M5.9 4.2H10.6V8.2H5.9zM13.9 11.5H15.1C16.2 11.5 17 12.3 17 13.4V16.2a2.1 2.1 0 0 0 4.2 0V8C21.2 7.4 21 6.9 20.6 6.5L17.6 3.5',
};

export const camera: Shape = {
  size: [23, 20],
  lines:
    'M3.25 4.25H6.3L8 .75H15L16.7 4.25H19.75C21.15 4.25 22.25 5.35 22.25 6.75V16.75C22.25 18.15 21.15 19.25 19.75 19.25H3.25C1.85 19.25.75 18.15.75 16.75V6.75C.75 5.35 1.85 4.25 3.25 4.25zM15.7 11.5a4.2 4.2 0 1 1-8.4 0a4.2 4.2 0 1 1 8.4 0',
};

/**
 * Three corner squares, each with a .01 long line at its middle that shows as a dot under round
 * caps. The lower right corner has loose strokes instead of a square.
 */
export const qr: Shape = {
  size: [16, 16],
  weight: 1.2,
  lines:
    'M.8.8H5.8V5.8H.8zM10.2.8H15.2V5.8H10.2zM.8 10.2H5.8V15.2H.8zM3.3 3.3H3.31M12.7 3.3H12.71M3.3 12.7H3.31M8 .8V3M8 5.5V8H5M.8 8H2.5M10.5 8H13M15.2 8V10.2M8 10.5V15.2M10.5 10.5H12.5V12.5M10.5 15.2H12.5M15.2 12.8V15.2',
};
/**
 * S takes its first control point by mirroring the last one of the curve before it, so a change to
 * the left half of the glass also bends the right half.
 */
export const bulb: Shape = {
  size: [11, 14],
  weight: 1.2,
  lines:
    'M3.3 13.2V11.5C1.7 10.6.7 9 .7 7.2V5.5C.7 2.8 2.8.7 5.5.7S10.3 2.8 10.3 5.5V7.2C10.3 9 9.3 10.6 7.7 11.5V13.2z',
};
/**
 * The height is 17.25 because the lowest line runs at 16.5 and half of a 1.5 wide line needs
 * another .75.
 */
export const torch: Shape = {
  size: [12, 17.25],
  lines: 'M1.5.75H10.5L9 5.25V14.5C9 15.6 8.3 16.5 7.3 16.5H4.7C3.7 16.5 3 15.6 3 14.5V5.25z',
};
export const moneyBag: Shape = {
  size: [25, 25],
  weight: 1.6,
  lines:
    'M9 6.3C4.5 9.3 1.8 13.5 1.8 17.5C1.8 21.5 4.3 23.7 8.5 23.7H16.5C20.7 23.7 23.2 21.5 23.2 17.5C23.2 13.5 20.5 9.3 16 6.3zM9 6.3L7 1.3C9 2.3 10.5 2.3 12.5 1.3C14.5 2.3 16 2.3 18 1.3L16 6.3',
};
/** The sign for translation: a character of one script and a letter of another. */
export const ideograph: Shape = {
  size: [17, 17],
  lines: 'M5 .8V2.7M.8 2.9H9.2M7.1 3.1C6.3 5.9 4.2 8.3 1.1 9.6M2.9 3.1C3.7 5.2 5 6.9 6.9 8.2',
};
/**
 * Stands in the lower right of the same 17 by 17 size in which the ideograph takes the upper left.
 * The bar's ends at 9.6 and 14.8 are where the legs are at y 13.2.
 */
export const latinA: Shape = { size: [17, 17], lines: 'M8.3 16.2L12.2 7.1L16.1 16.2M9.6 13.2H14.8' };

/**
 * The card runs clockwise, while the head, shoulders and two text bars run the other way. Under
 * SVG's default nonzero fill rule this turns them into holes; reverse one of them and it fills in.
 */
export const licence: Shape = {
  size: [20, 14],
  solid:
    'M2.5 0H17.5C18.9 0 20 1.1 20 2.5V11.5C20 12.9 18.9 14 17.5 14H2.5C1.1 14 0 12.9 0 11.5V2.5C0 1.1 1.1 0 2.5 0z' +
    'M6 2.9a2 2 0 1 0 0 4a2 2 0 0 0 0-4zM6 7.8C3.9 7.8 2.6 9 2.6 11H9.4C9.4 9 8.1 7.8 6 7.8zM11.5 3.2V4.6H17.3V3.2zM11.5 6.4V7.8H15.5V6.4z',
};
/**
 * Uses both kinds of path: a filled disc of radius 4.9 and eight separate rays around it, all
 * centred on 10, 10.
 */
export const sun: Shape = {
  size: [20, 20],
  weight: 2,
  solid: 'M10 5.1a4.9 4.9 0 1 1 0 9.8a4.9 4.9 0 0 1 0-9.8z',
  lines:
    'M10 1V2.2M10 17.8V19M1 10H2.2M17.8 10H19M3.6 3.6L4.5 4.5M15.5 15.5L16.4 16.4M16.4 3.6L15.5 4.5M4.5 15.5L3.6 16.4',
};
export const beetle: Shape = {
  size: [16, 18],
  weight: 1.3,
  lines:
    'M8 4.2C10.9 4.2 12.6 6.5 12.6 10.3C12.6 14.3 10.9 17.3 8 17.3S3.4 14.3 3.4 10.3C3.4 6.5 5.1 4.2 8 4.2zM5.7 4.7C5.7 3 6.6 2 8 2S10.3 3 10.3 4.7M8 8V17M3.5 9.8H.7M12.5 9.8H15.3M4 6.6L1.7 4.9M12 6.6L14.3 4.9M4.2 13.8L1.8 15.7M11.8 13.8L14.2 15.7',
};
/**
 * The bottom edge is left open between x 16 and 20. The stroke starts on the left of that gap and
 * runs all the way round to its right side.
 */
export const keypad: Shape = {
  size: [24, 20],
  lines:
    'M16 19.25H4C2.2 19.25.75 17.8.75 16V4C.75 2.2 2.2.75 4 .75H20C21.8.75 23.25 2.2 23.25 4V16C23.25 17.8 21.8 19.25 20 19.25',
};
export const keys: Shape = {
  size: [24, 20],
  weight: 2.2,
  lines: 'M6 5.5H6.01M12 5.5H12.01M18 5.5H18.01M6 10H6.01M12 10H12.01M18 10H18.01M8 14.6H16',
};
/**
 * Twelve points, 30 degrees apart on a circle of radius 9.3 around 11, 11, are joined by arcs that
 * bulge outwards. Their radius of 2.9 must stay above 2.41, half the distance between neighbours,
 * or SVG enlarges it. The last strokes are the percent sign.
 */
export const percentBadge: Shape = {
  size: [22, 22],
  weight: 1.4,
  lines:
    'M11 1.7A2.9 2.9 0 0 1 15.65 2.95A2.9 2.9 0 0 1 19.05 6.35A2.9 2.9 0 0 1 20.3 11A2.9 2.9 0 0 1 19.05 15.65A2.9 2.9 0 0 1 15.65 19.05A2.9 2.9 0 0 1 11 20.3' +
    'A2.9 2.9 0 0 1 6.35 19.05A2.9 2.9 0 0 1 2.95 15.65A2.9 2.9 0 0 1 1.7 11A2.9 2.9 0 0 1 2.95 6.35A2.9 2.9 0 0 1 6.35 2.95A2.9 2.9 0 0 1 11 1.7z' +
    'M7.5 14.5L14.5 7.5M9 8.2a1.1 1.1 0 1 1-2.2 0a1.1 1.1 0 1 1 2.2 0M15.2 13.8a1.1 1.1 0 1 1-2.2 0a1.1 1.1 0 1 1 2.2 0',
};
/**
 * The tracks break where a knob sits, so the rings stay empty: the first knob covers x 18 to 24,
 * and its track stops at 18 and resumes at 24. To slide a knob, move its track ends too.
 */
export const sliders: Shape = {
  size: [30, 26],
  weight: 2,
  lines:
    'M1 4H18M24 4H29M24 4a3 3 0 1 1-6 0a3 3 0 1 1 6 0M1 13H6M12 13H29M12 13a3 3 0 1 1-6 0a3 3 0 1 1 6 0M1 22H12M18 22H29M18 22a3 3 0 1 1-6 0a3 3 0 1 1 6 0',
};
/**
 * Built like sliders, with knobs of radius 3 at y 18, 8 and 18, and each track broken over the six
 * units its knob takes.
 */
export const uprightSliders: Shape = {
  size: [26, 26],
  weight: 2,
  lines:
    'M4 1V15M4 21V25M7 18a3 3 0 1 1-6 0a3 3 0 1 1 6 0M13 1V5M13 11V25M16 8a3 3 0 1 1-6 0a3 3 0 1 1 6 0M22 1V15M22 21V25M25 18a3 3 0 1 1-6 0a3 3 0 1 1 6 0',
};
export const ringList: Shape = {
  size: [25, 21],
  weight: 1.6,
  lines:
    'M5.2 3a2.2 2.2 0 1 1-4.4 0a2.2 2.2 0 1 1 4.4 0M5.2 10.5a2.2 2.2 0 1 1-4.4 0a2.2 2.2 0 1 1 4.4 0M5.2 18a2.2 2.2 0 1 1-4.4 0a2.2 2.2 0 1 1 4.4 0M9.5 3H24M9.5 10.5H24M9.5 18H24',
};
export const dollar: Shape = {
  size: [16, 16],
  weight: 1.3,
  lines:
    'M10.5 5.9C10.2 5 9.3 4.5 8 4.5C6.6 4.5 5.6 5.2 5.6 6.2C5.6 8.6 10.5 7.3 10.5 9.8C10.5 10.8 9.5 11.5 8 11.5C6.6 11.5 5.7 10.9 5.4 10M8 3V13',
};
/** A charging station, its cable on the right. */
export const charger: Shape = {
  size: [16, 21],
  weight: 1.3,
  lines:
    'M2.3 20.2V2.7C2.3 1.6 3.2.7 4.3.7H9C10.1.7 11 1.6 11 2.7V20.2M.7 20.3H12.6M4.6 3.2H8.7V6H4.6zM7.3 8.8L5.3 12.6H8.2L6.2 16.3M11 10.5H12.3C13.2 10.5 13.7 11 13.7 11.8V15.5C13.7 16.3 14.1 16.7 14.5 16.7S15.3 16.3 15.3 15.5V6.5L13.2 4.5',
};
export const receipt: Shape = {
  size: [18, 23],
  weight: 1.3,
  lines:
    'M12 .7H3.2C1.8.7.7 1.8.7 3.2V22L3.5 20.2L6.2 22L9 20.2L11.8 22L14.5 20.2L17.3 22V6zM12 .7V4.5C12 5.3 12.7 6 13.5 6H17.3M8 5.4C7.7 4.8 7.2 4.5 6.4 4.5C5.5 4.5 4.8 5 4.8 5.8C4.8 7.5 8.1 6.8 8.1 8.5C8.1 9.3 7.4 9.9 6.4 9.9C5.5 9.9 4.9 9.5 4.7 8.9M6.4 3.4V11M4.5 14H13.5M4.5 17H13.5',
};
