import { isCity } from '../../../core/editions';
import { disc, line, put } from '../../../icons/draw';
import { place } from '../../../icons/frames';
import { picture } from '../../../icons/popupPictures';
import { box } from '../../../icons/shapes/scenery';
import { magnifier } from '../../../icons/shapes/things';

const [accent, pale, ink] = isCity ? ['#8AC75A', '#E4F2D9', '#003b89'] : ['#338BF1', '#E3F0FF', '#1f1f68'];
const WHITE = '#ffffff';

const sheet = (color: string, lines: string) =>
  box(0, 0, 58, 76, 6, color) + line('M11 16H32', accent, 5) + line('M11 30H47M11 41H47M11 52H28', lines, 4);

/** In the colours of the edition. */
export const pictures = {
  invoices: picture(
    128,
    132,
    disc(64, 66, 62, pale) +
      `<g transform="rotate(-9 50 60)">${place(26, 26, sheet(ink, accent))}</g>` +
      place(44, 30, sheet(WHITE, '#c9d3ea')) +
      disc(96, 98, 15, accent) +
      line('M96 90V104M90 99L96 105L102 99', WHITE, 3),
  ),
  empty: picture(
    180,
    150,
    disc(90, 74, 70, pale) +
      place(56, 26, sheet(WHITE, '#dfe5f2')) +
      put(magnifier, ink, { box: '84 66 56 56', weight: 6 }),
  ),
};
