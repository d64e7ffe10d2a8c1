import { type Shape, disc, line, put, solid } from './draw';
import { type IconTable, mark } from './format';
import { gradient, place, rainbow } from './frames';
import { chevronBold, infinity } from './shapes/arrows';
import { walker } from './shapes/people';
import { bolt, exclamation } from './shapes/signs';
import { bicycle, car, kickScooter, moped } from './shapes/vehicles';
import { whenAsked } from './whenAsked';

const NAVY = '#1F1F68';
const GLYPH = 1.6;

const PIN = 'M21.5 0A21 21 0 0 1 27.7 41.05L22.4 47.6C21.9 48.2 21.1 48.2 20.6 47.6L15.3 41.05A21 21 0 0 1 21.5 0z';
const vehiclePin = (color: string, glyph: string, canvas = '43 49') =>
  mark(canvas, solid(PIN, color) + disc(21.5, 21, 17.7, '#fff') + glyph);
const vehicle = (shape: Shape, box: string) => put(shape, NAVY, { box, weight: GLYPH });

const BUBBLE =
  'M17.5.5A16.74 16.74 0 0 1 21.3 33.55L18.2 38.3C17.9 38.8 17.1 38.8 16.8 38.3L13.7 33.55A16.74 16.74 0 0 1 17.5.5z';
const bubble = (edge: string, content: string) =>
  mark('40 45 0 0 35 40', `<path d="${BUBBLE}" fill="#FFF" stroke="${edge}"/>${content}`);

const label = (size: number, baseline: number, spacing?: number) =>
  `<text x="17.5" y="${baseline}" font-size="${size}"${spacing ? ` letter-spacing="${spacing}"` : ''} text-anchor="middle" fill="${NAVY}">{1}</text>`;

const BOLT = bolt.solid ?? '';

const battery = (bars: number) =>
  mark(
    '9 15',
    '<path d="M3.2 1.2H5.8V2.2H6.5C7.5 2.2 8.2 2.9 8.2 3.9V12.5C8.2 13.5 7.5 14.2 6.5 14.2H2.5C1.5 14.2.8 13.5.8 12.5V3.9C.8 2.9 1.5 2.2 2.5 2.2H3.2z" ' +
      `fill="#FFF" stroke="#FFF" stroke-width="1.6"/>` +
      line(
        'M3.5 1.2H5.5M2.5 2.3H6.5C7.3 2.3 7.9 2.9 7.9 3.7V12.4C7.9 13.2 7.3 13.8 6.5 13.8H2.5C1.7 13.8 1.1 13.2 1.1 12.4V3.7C1.1 2.9 1.7 2.3 2.5 2.3z',
        NAVY,
        0.8,
      ) +
      [0, 1, 2]
        .slice(0, bars)
        .map((bar) => `<rect x="2.25" y="${10.23 - bar * 3.16}" width="4.5" height="2.37" rx="1" fill="${NAVY}"/>`)
        .join(''),
  );

const TEARDROP = 'M17.5 0A17.5 17.5 0 0 1 35 17.4C35 28 25.5 37.5 17.5 46C9.5 37.5 0 28 0 17.4A17.5 17.5 0 0 1 17.5 0z';
const TEARDROP_RING =
  'M17.5.75A16.7 16.7 0 0 1 34.25 17.4C34.25 27.5 25.3 36.7 17.5 44.9C9.7 36.7.75 27.5.75 17.4A16.7 16.7 0 0 1 17.5.75z';

const chevronPaint = gradient('.85 .14 .04 1.1');

/** The pins of the maps. `scooter` is the moped. */
export const mapPinIcons = whenAsked(() => ({
  scooter: vehiclePin('#9100E9', vehicle(moped, '11.5 12.5 20 17')),
  kickscooter: vehiclePin('#FFC140', vehicle(kickScooter, '10 11 23 19')),
  bicycle: bubble('#ff8223', put(bicycle, NAVY, { box: '7 10.2 21 14', weight: 1.3 })),
  eBike: vehiclePin(
    '#338BF1',
    vehicle(bicycle, '10 14 23 18') + place(10, 7.8, line(BOLT, '#fff', 2.4) + solid(BOLT, NAVY), 0.85),
  ),
  carA2b: vehiclePin('#FF2A7F', vehicle(car, '9 14.5 25 13')),
  carA2a: vehiclePin(
    NAVY,
    vehicle(car, '8 17.5 23 12') +
      put(infinity, '#fff', { box: '20 10.5 15 7.5', weight: 4 }) +
      put(infinity, NAVY, { box: '20 10.5 15 7.5', weight: GLYPH }),
    '44 49',
  ),
  a2aNIHP: mark('43 49', solid(PIN, NAVY) + put(exclamation, '#fff', { box: '18.5 11 6 20' })),
  clusterSame: bubble('{2}', label(15, 24)),
  clusterDiffrent: bubble(rainbow.url, rainbow.def + label(13, 22, -0.92)),
  clusterDiffrentQrl: mark('35 46', solid(TEARDROP, '#fff') + line(TEARDROP_RING, '#8AC759') + label(16, 25, -0.92)),
  walkingMan: mark('7 11', put(walker, '#fff', { box: '0 0 7 11' })),
  batteryFull: battery(3),
  batteryHalf: battery(2),
  batteryLow: battery(1),
  cheveron: bubble(
    rainbow.url,
    rainbow.def + chevronPaint.def + put(chevronBold, chevronPaint.url, { box: '9.5 9 16.3 16.3' }),
  ),
}) satisfies IconTable);
