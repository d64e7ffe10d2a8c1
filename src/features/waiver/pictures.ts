import { conf } from '../../core/editions';
import { disc, line, put, solid } from '../../icons/draw';
import { picture } from '../../icons/popupPictures';
import { car } from '../../icons/shapes/vehicles';

const { primary, secondary, textColor: ink } = conf.colors;
const accent = primary === ink ? secondary : primary;
const WHITE = '#FFFFFF';

const shield = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${
    solid('M22 0C29 4 36 6 44 6V26C44 40 35 49 22 54C9 49 0 40 0 26V6C8 6 15 4 22 0z', accent) +
    line('M12 26L19.5 34L33 18', WHITE, 5)
  }</g>`;

/** A car under a shield; beside them there is room for a few words. */
export const pictures = {
  waiverImageV2: picture(
    300,
    120,
    `<rect width="300" height="120" rx="20" fill="${ink}"/>` +
      `<g opacity=".15">${disc(90, 60, 54, WHITE)}</g>` +
      put(car, WHITE, { box: '30 48 104 54', weight: 4 }) +
      shield(110, 16),
  ),
  Waver: picture(
    231,
    144,
    `<g opacity=".15">${disc(115, 74, 68, accent)}</g>` +
      put(car, ink, { box: '45 58 140 72', weight: 5 }) +
      shield(142, 14),
  ),
};
