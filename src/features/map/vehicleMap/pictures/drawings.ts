import { disc, line, put } from '../../../../icons/draw';
import { infinity } from '../../../../icons/shapes/arrows';
import { bolt, letterP } from '../../../../icons/shapes/signs';
import { car, kickScooter, moped } from '../../../../icons/shapes/vehicles';

const PINK = '#ff2a7f';
const NAVY = '#1f1f68';
const GREEN = '#6fae3f';
const BLUE = '#338bf1';
const PURPLE = '#9100e9';
const YELLOW = '#ffc140';
const WHITE = '#fff';

const WIDTH = 40;
const HEIGHT = 48;

/** A drop that stands on its tip at the bottom of the picture, with the ground's shadow around it. */
const DROP = 'M20 1.5A17.5 17.5 0 0 1 37.5 19C37.5 29.5 27 37 20 46C13 37 2.5 29.5 2.5 19A17.5 17.5 0 0 1 20 1.5z';

const pin = (color: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">` +
  `<ellipse cx="20" cy="45.5" rx="5.5" ry="2" fill="#000" opacity=".2"/>` +
  `<path d="${DROP}" fill="${color}" stroke="${WHITE}" stroke-width="1.6"/>${content}</svg>`;

const carGlyph = (box = '8 10 24 13') => put(car, WHITE, { box, weight: 1.9 });

const BARS = 3;

/** The bars under a car that show how full its tank or battery is. */
const fuel = (level: number) =>
  Array.from({ length: BARS }, (_, bar) => {
    const opacity = bar < level ? 1 : 0.35;
    return `<rect x="${10.7 + bar * 6.4}" y="26.2" width="5.2" height="2.8" rx="1.2" fill="${WHITE}" opacity="${opacity}"/>`;
  }).join('');

const badge = (x: number, color: string, content: string) =>
  disc(x, 6.8, 6.6, WHITE) + disc(x, 6.8, 5.5, color) + content;

const parkingBadge = badge(33, BLUE, put(letterP, WHITE, { box: '30 3.5 6 6.6' }));

/** A sign with a blue and white kerb, where only residents and these cars may park. */
const kerbBadge = badge(33, WHITE, line('M30 9.6L32.8 4M33.3 9.9L36.3 4.2', BLUE, 2.2));

const electricBadge = badge(7, YELLOW, put(bolt, NAVY, { box: '3.8 2.9 6.4 7.8' }));

/** A smaller car, so that its roof doesn't touch the signs. */
const cityCar = (level: string) => carGlyph(`10 ${level ? 14 : 16} 20 10.4`);

const levels = ['', '1', '2', '3'];

const cityCars = (name: string, place: string, shown: string[]) =>
  Object.fromEntries(
    shown.flatMap((level) =>
      ['', 'Electric'].map((drive) => [
        `qrl${name}${drive}${level}`,
        pin(GREEN, cityCar(level) + (level && fuel(Number(level))) + place + (drive && electricBadge)),
      ]),
    ),
  );

const flag = (colors: [string, string, string], isUpright = false) =>
  pin(
    NAVY,
    '<clipPath id="round"><circle cx="20" cy="19" r="13"/></clipPath><g clip-path="url(#round)">' +
      colors
        .map((color, stripe) => {
          const start = (isUpright ? 7 : 6) + stripe * 8.7;
          return isUpright
            ? `<rect x="${start}" y="6" width="9" height="26" fill="${color}"/>`
            : `<rect x="7" y="${start}" width="26" height="9" fill="${color}"/>`;
        })
        .join('') +
      '</g>',
  );

const HOUSE = 'M11 20L20 11.5L29 20M13.5 18V27.5H26.5V18M18 27.5V21.5H22V27.5';
const LOGO = 'M27 26L23.5 22.5M28 18.5A8 8 0 1 1 12 18.5A8 8 0 1 1 28 18.5z';

/** The markers of the maps by name, as SVG text. `scripts/mapPictures.ts` makes the phones' files of them. */
export const drawings: Record<string, string> = {
  carOneWayBL1: pin(PINK, carGlyph() + fuel(1)),
  carOneWayBL2: pin(PINK, carGlyph() + fuel(2)),
  carOneWayBL3: pin(PINK, carGlyph() + fuel(3)),
  a2ACar: pin(NAVY, carGlyph('8 9 24 13') + put(infinity, WHITE, { box: '13 24 14 6.5', weight: 1.7 })),
  moped: pin(PURPLE, put(moped, WHITE, { box: '9.5 10.5 21 17', weight: 1.9 })),
  kickScooter: pin(YELLOW, put(kickScooter, NAVY, { box: '9 10 22 17.6', weight: 1.9 })),
  ...cityCars('CarInParking', parkingBadge, levels),
  ...cityCars('CarInBlueAndWhite', kerbBadge, levels.slice(1)),
  dorviaFlag: flag(['#1f9e9e', '#ffffff', '#9100e9']),
  ostrelFlag: flag(['#ffc140', '#ffffff', '#338bf1'], true),
  sorvenaFlag: flag(['#ff8223', '#ffffff', '#1f9e9e']),
  varnholtFlag: flag(['#9100e9', '#ffc140', '#9100e9'], true),
  kelvrauFlag: flag(['#ff2a7f', '#ffffff', '#6fae3f']),
  lundeFlag: flag(['#6fae3f', '#ffe27a', '#338bf1'], true),
  logoQrl: pin(GREEN, line(LOGO, WHITE, 3)),
  hubImage: pin(BLUE, line(HOUSE, WHITE, 2.2)),
  park: pin(PINK, put(letterP, WHITE, { box: '12 9 16 20', weight: 3 })),
  ParkingQrl: pin(GREEN, put(letterP, WHITE, { box: '12 9 16 20', weight: 3 })),
};
