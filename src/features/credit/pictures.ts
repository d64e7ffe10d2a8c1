import { disc, line, put } from '../../icons/draw';
import { place } from '../../icons/frames';
import { picture } from '../../icons/popupPictures';
import { box, ink } from '../../icons/shapes/scenery';
import { bow } from '../../icons/shapes/things';

const coin = (x: number, y: number) =>
  disc(x, y, 13, ink.sun) + disc(x, y, 9, '#FFD980') + line(`M${x} ${y - 4}V${y + 4}`, ink.sun, 3);

/** A gift among coins. Its left half is free for a title. */
export const packagesCard = picture(
  335,
  132,
  box(0, 0, 335, 132, 16, ink.pale) +
    disc(276, 74, 62, '#CFE5FF') +
    place(
      238,
      26,
      box(6, 30, 64, 50, 6, ink.blue) + box(0, 20, 76, 18, 5, ink.indigo) + box(32, 20, 12, 60, 0, ink.pink),
    ) +
    put(bow, ink.pink, { box: '250 29 52 52', weight: 5 }) +
    coin(226, 98) +
    coin(212, 84) +
    coin(322, 100),
);
