import { conf, isCity } from '../../../core/editions';
import { disc, line, put, solid } from '../../../icons/draw';
import { place } from '../../../icons/frames';
import { picture } from '../../../icons/popupPictures';
import { box } from '../../../icons/shapes/scenery';
import { smilingCar } from '../../../icons/shapes/vehicles';

const ink = conf.colors.textColor;
const WHITE = '#ffffff';
const GREEN = isCity ? '#8AC75A' : '#338BF1';
const ORANGE = '#FFA132';
const PALE = isCity ? '#E4F2D9' : '#E3F0FF';
const SAND = '#FFF0DC';

const signs = {
  check: line('M12 26L19.5 34L33 18', WHITE, 5),
  plus: line('M22 16V38M11 27H33', WHITE, 5),
  clock: line('M22 15V28L30 33', WHITE, 5),
};

const shield = (x: number, y: number, scale: number, color: string, sign: keyof typeof signs) =>
  place(
    x,
    y,
    solid('M22 0C29 4 36 6 44 6V26C44 40 35 49 22 54C9 49 0 40 0 26V6C8 6 15 4 22 0z', color) + signs[sign],
    scale,
  );

/** Texts lie over its left half, or between the two shields. */
const banner = (height: number, ground: string, drawn: string) =>
  picture(320, height, box(0, 0, 320, height, 18, ground) + drawn);

const between = (color: string, sign: keyof typeof signs) =>
  shield(12, 38, 0.8, color, sign) + `<g opacity=".35">${shield(274, 38, 0.8, color, sign)}</g>`;

export const banners = {
  offer: banner(
    132,
    PALE,
    `<g opacity=".5">${disc(258, 66, 58, WHITE)}</g>` +
      put(smilingCar, ink, { box: '212 58 84 60', weight: 4 }) +
      shield(258, 14, 1, GREEN, 'plus'),
  ),
  covered: banner(123, PALE, between(GREEN, 'check')),
  end: banner(123, SAND, between(ORANGE, 'clock')),
};

const scene = (ground: string, color: string, sign: keyof typeof signs) =>
  picture(
    343,
    216,
    disc(171, 108, 104, ground) +
      line('M40 188H303', ink, 3) +
      put(smilingCar, ink, { box: '96 92 150 100', weight: 5 }) +
      shield(188, 14, 1.9, color, sign),
  );

/** What the pages about it begin with. */
export const scenes = {
  offer: scene(PALE, GREEN, 'plus'),
  covered: scene(PALE, GREEN, 'check'),
  end: scene(SAND, ORANGE, 'clock'),
};
