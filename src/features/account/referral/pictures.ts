import { isCity } from '../../../core/editions';
import { disc, put } from '../../../icons/draw';
import { place } from '../../../icons/frames';
import { picture } from '../../../icons/popupPictures';
import { box } from '../../../icons/shapes/scenery';
import { bow } from '../../../icons/shapes/things';

const [wrap, lid, ribbon] = isCity ? ['#8AC75A', '#5DA130', '#003b89'] : ['#338BF1', '#1f1f68', '#FF2A7F'];
const paper = isCity
  ? ['#8AC75A', '#02CDF5', '#FFC140', '#003b89']
  : ['#FF2A7F', '#02CDF5', '#FFC140', '#9100E9', '#338BF1'];

/** Confetti: looks random, and is the same each time. */
const scraps = Array.from({ length: 46 }, (_, index) => {
  const x = (index * 97) % 375;
  const y = 8 + ((index * 61) % 150);
  const color = paper[index % paper.length];
  return index % 3
    ? `<rect x="${x}" y="${y}" width="9" height="4" rx="1" fill="${color}" transform="rotate(${(index * 47) % 180} ${x} ${y})"/>`
    : disc(x, y, 2.6, color);
}).join('');

export const pictures = {
  confetti: picture(375, 170, scraps),
  gift: picture(
    140,
    130,
    place(
      14,
      24,
      box(8, 40, 96, 62, 8, wrap) +
        box(0, 26, 112, 24, 7, lid) +
        box(48, 26, 16, 76, 0, ribbon) +
        put(bow, ribbon, { box: '18 -2 76 76', weight: 8 }),
    ),
  ),
};
