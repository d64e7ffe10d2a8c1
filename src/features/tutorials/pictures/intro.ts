import { mark } from '../../../icons';
import { disc, line, put, solid } from '../../../icons/draw';
import { place } from '../../../icons/frames';
import { box, car, house, ink, openDoor, phone, standingPin, walker } from '../../../icons/shapes/scenery';
import { lockBody, openShackle } from '../../../icons/shapes/things';
import { smilingCar } from '../../../icons/shapes/vehicles';

export const SIZE = { width: 375, height: 420 };

const picture = (body: string) => mark(`${SIZE.width} ${SIZE.height} 12 -18 351 393`, body)();

/** The mirrored picture, for languages that are read from right to left. */
const mirrored = (body: string) => picture(`<g transform="matrix(-1 0 0 1 ${SIZE.width} 0)">${body}</g>`);

/** The height of the street. The sky over it is a disc that ends there. */
const GROUND = 300;
const ground = line(`M26 ${GROUND}H349`, ink.white, 4);
const sky = (color: string) => solid('M83 300A140 140 0 1 1 292 300z', color);

const dayAndNight =
  solid('M187.5 67A140 140 0 0 0 83 300H187.5z', ink.sky) +
  solid('M187.5 67A140 140 0 0 1 292 300H187.5z', ink.night) +
  disc(120, 134, 20, ink.sun) +
  line('M120 102V95M120 173V166M88 134H81M159 134H152M97.5 111.5L92.5 106.5M142.5 111.5L147.5 106.5', ink.sun, 4) +
  solid('M262 112A24 24 0 1 0 283 146A19 19 0 0 1 262 112z', ink.pale) +
  disc(222, 112, 2.5, ink.white) +
  disc(300, 182, 2.5, ink.white) +
  disc(228, 158, 2, ink.white) +
  house(88, GROUND, 3, ink.blue, '000000') +
  house(136, GROUND, 4, ink.indigo, '00000000') +
  house(200, GROUND, 4, ink.street, '10110100') +
  house(248, GROUND, 3, ink.dusk, '011001') +
  ground +
  car(92, 216, 1.25);

/** A hand whose finger touches the given place. */
const tap = (x: number, y: number) =>
  line(
    `M${x - 19} ${y + 4}A19 19 0 0 1 ${x + 14} ${y - 13}M${x - 30} ${y + 6}A30 30 0 0 1 ${x + 22} ${y - 21}`,
    ink.pink,
    4,
  ) +
  `<g transform="translate(${x} ${y}) rotate(-24)">` +
  box(2, 88, 46, 90, 8, ink.pink) +
  box(-9, -4, 20, 80, 10, ink.skin) +
  box(-9, 42, 62, 54, 20, ink.skin) +
  `<rect x="-26" y="46" width="20" height="42" rx="10" fill="${ink.skin}" transform="rotate(-28 -16 66)"/>` +
  line('M11 46V60M25 44V58M39 46V60', ink.knuckle, 2.5) +
  '</g>';

const streets =
  box(0, 0, 128, 226, 14, ink.pale) +
  solid('M0 96C24 90 36 104 30 124C26 140 12 142 0 140z', ink.meadow) +
  solid('M128 20C108 22 92 34 96 52C100 66 118 66 128 62z', ink.meadow) +
  line('M2 66L126 92M34 18L48 178M88 18L78 178M2 152L126 140', ink.white, 8);

const reserving =
  disc(187.5, 207, 140, ink.dusk) +
  phone(
    123,
    76,
    128,
    226,
    streets +
      standingPin(30, 66, 30, ink.blue, ink.white) +
      standingPin(102, 140, 30, ink.blue, ink.white) +
      standingPin(62, 122, 66, ink.pink, ink.white) +
      put(smilingCar, ink.pink, { box: '50 70 24 22', weight: 2.4 }) +
      box(12, 182, 104, 32, 16, ink.blue) +
      box(28, 194, 44, 8, 4, ink.white),
  ) +
  tap(224, 272);

const opening =
  sky(ink.dusk) +
  ground +
  car(158, 216, 1.25, openDoor) +
  phone(
    52,
    112,
    100,
    178,
    box(0, 0, 100, 178, 14, ink.blue) +
      disc(50, 92, 36, ink.white) +
      put(lockBody, ink.blue, { box: '32 70 36 40', weight: 5 }) +
      put(openShackle, ink.blue, { box: '32 70 36 40', weight: 5 }),
  ) +
  line('M194 142A22 22 0 0 1 172 164M213 142A41 41 0 0 1 172 183M232 142A60 60 0 0 1 172 202', ink.pink, 5);

const bill =
  solid('M0 6C0 2 2 0 6 0H66C70 0 72 2 72 6V92L63 85L54 92L45 85L36 92L27 85L18 92L9 85L0 92z', ink.white) +
  disc(36, 30, 17, ink.sun) +
  line('M36 20V30L43 35', ink.night, 3.5) +
  line('M14 59H40M14 71H34', ink.soft, 5) +
  line('M52 59H58M52 71H58', ink.pink, 5);

const leaving =
  sky(ink.dusk) +
  ground +
  `<path d="M58 116C110 92 150 112 128 146" fill="none" stroke="${ink.white}" stroke-width="5" stroke-linecap="round" stroke-dasharray="0.1 12"/>` +
  disc(56, 118, 9, ink.white) +
  standingPin(126, 208, 56, ink.pink, ink.white) +
  car(44, 216, 1.25) +
  place(212, 92, bill) +
  walker(280, 212);

export const intro = {
  IntroImage1: picture(dayAndNight),
  IntroImage1HE: mirrored(dayAndNight),
  IntroImage2: picture(reserving),
  IntroImage2HE: mirrored(reserving),
  IntroImage3: picture(opening),
  IntroImage4: picture(leaving),
  IntroImage4HE: mirrored(leaving),
};
