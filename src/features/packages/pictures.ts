import { isCity } from '../../core/editions';
import { disc, line, put, solid } from '../../icons/draw';
import { place } from '../../icons/frames';
import { picture } from '../../icons/popupPictures';
import { box, car, house, ink } from '../../icons/shapes/scenery';
import { bow } from '../../icons/shapes/things';

const coin = (x: number, y: number) =>
  disc(x, y, 12, ink.sun) + disc(x, y, 8, '#FFD980') + line(`M${x} ${y - 3}V${y + 3}`, ink.sun, 3);

const giftBox = (x: number, y: number, color: string, lid: string) =>
  place(
    x,
    y,
    box(4, 24, 52, 40, 5, color) +
      box(0, 16, 60, 14, 4, lid) +
      box(25, 16, 10, 48, 0, ink.sun) +
      put(bow, ink.sun, { box: '10 2 40 40', weight: 4 }),
  );

const street = (ground: string) =>
  box(0, 0, 375, 150, 0, ground) +
  house(262, 136, 3, ink.soft, '101101') +
  house(312, 136, 4, ink.indigo, '01101001') +
  box(0, 136, 375, 14, 0, ink.white);

/** The town of the special package, in the colours of the edition. */
const specialGround = isCity ? '#E4F2D9' : ink.pale;
const spark = (x: number, y: number, color: string) =>
  solid(
    `M${x} ${y - 7}L${x + 2} ${y - 2}L${x + 7} ${y}L${x + 2} ${y + 2}L${x} ${y + 7}L${x - 2} ${y + 2}L${x - 7} ${y}L${x - 2} ${y - 2}z`,
    color,
  );

/** The left half of each picture but the last is free for a title. */
export const pictures = {
  topImage: picture(375, 150, street('#EAEEF9') + car(216, 94, 0.72) + coin(224, 70) + coin(246, 52) + coin(268, 74)),
  noPackage: picture(
    220,
    170,
    disc(110, 84, 78, ink.pale) +
      place(66, 52, solid('M6 30L44 14L82 30L44 46z', ink.soft) + solid('M6 30L44 46V90L6 74z', ink.blue)) +
      place(66, 52, solid('M82 30L44 46V90L82 74z', ink.indigo) + solid('M6 30L44 46L34 58L-6 42z', ink.cyan)) +
      place(66, 52, solid('M82 30L44 46L54 58L94 42z', ink.cyan)) +
      line('M92 40C92 28 102 24 110 28M128 36C126 22 140 16 148 24', ink.indigo, 3),
  ),
  ticket: picture(
    65,
    65,
    `<g transform="rotate(-18 34 34)">${solid('M6 20H58V29A5 5 0 0 0 58 39V48H6V39A5 5 0 0 0 6 29z', ink.sun)}${line('M40 24V27M40 32V35M40 40V43M16 30H31M16 38H26', '#ffffff', 3)}</g>`,
  ),
  gift: picture(103, 40, giftBox(38, -18, ink.pink, ink.magenta) + coin(22, 26) + coin(100, 30)),
  special: picture(
    375,
    150,
    box(0, 0, 375, 150, 0, specialGround) +
      house(8, 136, 2, ink.soft, '0110') +
      house(318, 136, 2, ink.indigo, '1001') +
      box(0, 136, 375, 14, 0, ink.white) +
      giftBox(252, 72, isCity ? '#5DA130' : ink.blue, isCity ? '#8AC75A' : ink.indigo) +
      car(62, 94, 0.72) +
      [spark(60, 84, ink.sun), spark(232, 84, ink.pink), spark(196, 74, ink.cyan)].join(''),
  ),
};
