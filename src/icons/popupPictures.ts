import type { ImageStyle } from 'react-native';

import { conf } from '../core/editions';
import type { ByVehicleType } from '../core/operatorNumbers';
import { mark } from '.';
import { disc, line, put, solid, type Shape } from './draw';
import { place } from './frames';
import { person } from './shapes/people';
import { cross, letterP } from './shapes/signs';
import { qr } from './shapes/things';
import { bicycle, helmet, kickScooter, moped, smilingCar } from './shapes/vehicles';

const { primary, secondary, textColor: ink } = conf.colors;
const accent = primary === ink ? secondary : primary;

const WHITE = '#FFFFFF';
const RED = '#FF4B5A';
const SUN = '#FFC140';

/**
 * A drawing in the form that popups and cards take. Since most are never shown, its address is written when it is first
 * read.
 */
export function picture(width: number, height: number, body: string, style?: ImageStyle) {
  let source: { uri: string } | undefined;
  return {
    get source() {
      // Phones read such an address only in this coding.
      source ??= { uri: `data:image/svg+xml;base64,${btoa(mark(`${width} ${height}`, body)())}` };
      return source;
    },
    style: { width, height, ...style },
  };
}

const pale = (body: string) => `<g opacity=".18">${body}</g>`;

const card = (color: string) => `<rect x="4" y="18" width="64" height="44" rx="7" fill="${color}"/>`;

const badge = (x: number, y: number, color: string, inside: string) =>
  disc(x, y, 16, WHITE) + disc(x, y, 13, color) + place(x, y, inside);

const clock = line('M0 -7V0L4.5 3', WHITE, 2.6);
const arrowUp = line('M0 6V-6M-5 -1L0 -6L5 -1', WHITE, 2.8);
const refresh = line('M-6 -1A6 6 0 0 1 5 -4M6 1A6 6 0 0 1 -5 4M5.5 -7.5V-3.7H1.7M-5.5 7.5V3.7H-1.7', WHITE, 2.2);

/** A map pin with a vehicle in it, and a clock: the vehicle is held for a while. */
const held = (vehicle: Shape) =>
  picture(
    73,
    105,
    pale(`<ellipse cx="36.5" cy="97" rx="22" ry="6" fill="${accent}"/>`) +
      solid('M36.5 97C22 82 5 64 5 42A31.5 31.5 0 0 1 68 42C68 64 51 82 36.5 97z', accent) +
      disc(36.5, 42, 23, WHITE) +
      put(vehicle, ink, { box: '20.5 29 32 25', weight: 2.6 }) +
      badge(57, 72, ink, clock),
  );

const car = held(smilingCar);
const onTwoWheels = { moped: held(moped), scooter: held(kickScooter), bicycle: held(bicycle) };
const heldByType: ByVehicleType<typeof car | undefined> = {
  1: car,
  2: onTwoWheels.moped,
  3: onTwoWheels.scooter,
  4: onTwoWheels.bicycle,
  5: onTwoWheels.bicycle,
  6: onTwoWheels.scooter,
  7: onTwoWheels.moped,
  8: onTwoWheels.moped,
  9: onTwoWheels.moped,
};

/** By the server's number of the kind. */
export const heldVehicle = (vType = 1) => heldByType[vType] ?? car;

/** The pictures of the popups, in the colours of the edition. */
export const pictures = {
  /** The time for which a vehicle was held is up. */
  timeIsUp: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      disc(40, 40, 26, WHITE) +
      line('M40 14A26 26 0 1 1 39.9 14', ink, 4) +
      line('M40 40V21M40 40H40.1', RED, 4) +
      line('M33 6H47', ink, 4),
  ),
  helmet: picture(80, 80, pale(disc(40, 40, 38, accent)) + put(helmet, ink, { box: '16 18 48 44', weight: 3 })),
  preAuthor: picture(
    80,
    80,
    card(ink) +
      `<rect x="4" y="28" width="64" height="9" fill="${accent}"/>` +
      line('M13 50H27M33 50H39', WHITE, 4) +
      badge(63, 60, RED, put(cross, WHITE, { box: '-5 -5 10 10', weight: 2.8 })),
  ),
  thankYouUpgradeEu: picture(
    80,
    80,
    pale(disc(37, 42, 34, accent)) +
      line('M12 62H62', ink, 3) +
      put(smilingCar, ink, { box: '16 28 42 34', weight: 3 }) +
      solid('M37 6L39.6 11.8L46 12.5L41.3 16.8L42.6 23L37 19.9L31.4 23L32.7 16.8L28 12.5L34.4 11.8z', SUN) +
      badge(63, 62, accent, arrowUp),
  ),
  TimeToUpdateDL: picture(
    80,
    80,
    pale(`<rect width="80" height="80" fill="${accent}"/>`) +
      `<g transform="translate(4 0)">${card(WHITE)}<rect x="11" y="27" width="18" height="24" rx="3" fill="${accent}"/></g>` +
      put(person, WHITE, { box: '18 31 12 17' }) +
      line('M39 31H64M39 40H58', ink, 3.4) +
      badge(60, 58, ink, refresh),
    { borderTopLeftRadius: 15, borderBottomRightRadius: 15 },
  ),
  /** What keeps a ride from ending. */
  engineOn: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      line('M8 62H72', ink, 3) +
      put(smilingCar, ink, { box: '18 30 44 34', weight: 3 }) +
      badge(62, 22, RED, line('M0 -7V0M-4.6 -4.4A6.4 6.4 0 1 0 4.6 -4.4', WHITE, 2.4)),
  ),
  wrongPlace: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      solid('M38 72C26 60 13 47 13 31A25 25 0 0 1 63 31C63 47 50 60 38 72z', ink) +
      disc(38, 31, 16, WHITE) +
      put(letterP, ink, { box: '31 20 15 22', weight: 4 }) +
      badge(60, 58, RED, put(cross, WHITE, { box: '-5 -5 10 10', weight: 2.8 })),
  ),
  openTailbox: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      `<rect x="16" y="38" width="44" height="30" rx="5" fill="${ink}"/>` +
      line('M18 34L54 16', ink, 7) +
      line('M32 52H44', WHITE, 4) +
      badge(62, 60, RED, line('M0 -6V1M0 5.6H.1', WHITE, 3)),
  ),
  /** A code that stands on none of the operator's vehicles. */
  unknownCode: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      put(qr, ink, { box: '20 18 38 38' }) +
      badge(60, 58, RED, put(cross, WHITE, { box: '-5 -5 10 10', weight: 2.8 })),
  ),
  /** A package couldn't be bought. */
  Union: picture(
    80,
    80,
    pale(disc(40, 40, 38, accent)) +
      `<rect x="16" y="38" width="44" height="28" rx="4" fill="${ink}"/>` +
      `<rect x="12" y="28" width="52" height="13" rx="4" fill="${ink}"/>` +
      line('M38 30V64', WHITE, 5) +
      line('M38 27C30 27 24 22 26 17C29 11 37 18 38 27C39 18 47 11 50 17C52 22 46 27 38 27', ink, 4) +
      badge(62, 60, RED, put(cross, WHITE, { box: '-5 -5 10 10', weight: 2.8 })),
  ),
  lowFuelTank: picture(
    115,
    112,
    pale(disc(57, 56, 54, accent)) +
      line('M28 92H84', ink, 4) +
      `<rect x="34" y="22" width="44" height="70" rx="6" fill="${ink}"/>` +
      `<rect x="42" y="30" width="28" height="20" rx="3" fill="${WHITE}"/>` +
      line('M78 60H84C88 60 90 62 90 66V74a5 5 0 0 0 10 0V44L90 34', ink, 4) +
      line('M46 45L54 38', RED, 4) +
      badge(84, 88, RED, line('M0 -6V1M0 5.6H.1', WHITE, 3)),
  ),
};
