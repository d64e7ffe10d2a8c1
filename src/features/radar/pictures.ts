import { conf, isCity } from '../../core/editions';
import { disc, line, put } from '../../icons/draw';
import { place } from '../../icons/frames';
import { picture } from '../../icons/popupPictures';
import { car } from '../../icons/shapes/vehicles';

const WHITE = '#FFFFFF';
const ink = conf.colors.textColor;
const accent = isCity ? '#8AC75A' : '#FF2A7F';

const ring = (radius: number, opacity: number) =>
  `<circle cx="60" cy="60" r="${radius}" fill="${accent}" fill-opacity="${opacity}" stroke="${accent}" stroke-opacity=".35"/>`;

const badge = (color: string, sign: string) =>
  disc(92, 28, 19, WHITE) + disc(92, 28, 16, color) + place(92, 28, line(sign, WHITE, 3.2));

const radar = (color: string, sign: string) =>
  picture(
    120,
    120,
    ring(56, 0.1) + ring(38, 0.16) + put(car, ink, { box: '30 44 60 32', weight: 2.4 }) + badge(color, sign),
  );

/** The pictures of the radar's popups, in the colours of the edition. */
export const radarPictures = {
  match: radar('#4DB35E', 'M-6 .5L-1.5 5L6.5 -4.5'),
  noMatch: radar('#8A8AA8', 'M-5 -5L5 5M5 -5L-5 5'),
  notAvailable: radar('#FFB020', 'M0 -7V1.5M0 6.4V6.6'),
  rideIsActive: radar('#338BF1', 'M0 -6.6V-6.4M0 -1.5V7'),
};
