import { isCity } from '../../../core/editions';
import { mark } from '../../../icons';
import { disc, line, put, solid } from '../../../icons/draw';
import { place } from '../../../icons/frames';
import { box, car, house, ink, phone } from '../../../icons/shapes/scenery';
import { letterP } from '../../../icons/shapes/signs';

const sky = isCity ? '#E4F2D9' : ink.pale;
const sign = isCity ? '#8AC75A' : ink.blue;
const paving = '#C9D3E6';

const GROUND = 186;

const street = (width: number, ground = GROUND) =>
  box(0, ground, width, 60, 0, paving) + line(`M0 ${ground}H${width}`, ink.white, 4);

const parkingSign = (x: number, ground: number) =>
  line(`M${x} ${ground}V${ground - 86}`, ink.street, 5) +
  box(x - 19, ground - 118, 38, 38, 8, sign) +
  put(letterP, ink.white, { box: `${x - 10} ${ground - 112} 20 26`, weight: 5 });

const cloud = (x: number, y: number) =>
  solid(`M${x} ${y}a10 10 0 0 1 8 -15a15 15 0 0 1 28 -3a11 11 0 0 1 12 18z`, ink.white);

const town =
  cloud(40, 50) +
  cloud(268, 38) +
  house(16, GROUND, 4, ink.soft, '01001000') +
  house(64, GROUND, 3, ink.indigo, '100100') +
  house(262, GROUND, 3, ink.indigo, '001001') +
  house(316, GROUND, 5, ink.soft, '0010010010');

/** A car at its parking, as the ride's last page shows it. */
export const parkedCar = mark(
  '375 234',
  box(0, 0, 375, 234, 0, sky) + town + street(375) + parkingSign(288, GROUND + 6) + car(98, GROUND - 72, 1.12),
)();

/** A car that rests with a cup of coffee beside it. */
export const restingCar = mark(
  '300 170 0 0 375 212',
  disc(188, 112, 100, sky) +
    house(118, GROUND, 3, ink.soft, '010010') +
    house(226, GROUND, 2, ink.indigo, '1001') +
    line(`M40 ${GROUND}H335`, ink.street, 4) +
    car(92, GROUND - 76, 1.1) +
    place(
      282,
      GROUND - 46,
      solid('M0 12H32V32A10 10 0 0 1 22 42H10A10 10 0 0 1 0 32z', ink.pink) +
        line('M32 18H36A6 6 0 0 1 36 30H32', ink.pink, 4) +
        line('M9 4C6 0 12 -4 9 -9M21 4C18 0 24 -4 21 -9', ink.soft, 3),
    ) +
    line('M224 62H240L224 80H240M250 40H262L250 54H262', ink.street, 4),
)();

/** A phone that takes the whole car into its picture. */
export const carInView = mark(
  '375 200',
  box(0, 0, 375, 200, 0, sky) +
    house(20, 160, 4, ink.soft, '01001000') +
    house(312, 160, 3, ink.indigo, '100100') +
    box(0, 160, 375, 40, 0, paving) +
    phone(
      76,
      36,
      223,
      124,
      box(0, 84, 223, 40, 0, paving) +
        car(36, 28, 1) +
        line('M22 36V20H38M201 36V20H185M22 92V108H38M201 92V108H185', ink.pink, 5),
    ),
)();

const confettiColors = [ink.pink, ink.sun, ink.blue, ink.cyan, sign];

/** Paper that rains down around the words in the middle. */
const shreds = (width: number, height: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const x = (index * 83 + 17) % width;
    const y = (index * 47 + (index % 3) * 29) % height;
    const isOverWords = ((x / width - 0.5) / 0.46) ** 4 + ((y / height - 0.5) / 0.36) ** 4 < 1;
    if (isOverWords) return '';
    const color = confettiColors[index % confettiColors.length];
    return index % 3
      ? `<rect x="${x}" y="${y}" width="11" height="5" rx="2" fill="${color}" transform="rotate(${(index * 37) % 180} ${x} ${y})"/>`
      : disc(x, y, 3.4, color);
  }).join('');

export const confetti = mark('375 229', shreds(375, 229, 80))();

/** The street at the bottom of the page that tells what a card held. */
export const buildings = mark(
  '320 150',
  house(14, 146, 3, ink.soft, '010010') +
    house(62, 146, 5, ink.indigo, '1001000110') +
    house(110, 146, 4, ink.soft, '00100100') +
    house(166, 146, 5, ink.indigo, '0010011000') +
    house(214, 146, 3, ink.soft, '100001') +
    house(262, 146, 4, ink.indigo, '01001000') +
    line('M2 147H318', ink.street, 4),
)();

export const gift = mark(
  '96 92',
  box(8, 38, 80, 52, 6, ink.pink) +
    box(2, 24, 92, 20, 6, ink.magenta) +
    box(41, 24, 14, 66, 0, ink.sun) +
    line('M48 24C30 24 20 14 28 6C36 0 46 10 48 24C50 10 60 0 68 6C76 14 66 24 48 24z', ink.sun, 6),
)();
