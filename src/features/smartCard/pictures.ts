import { conf, isCity } from '../../core/editions';
import { mark } from '../../icons';
import { disc, line, put } from '../../icons/draw';
import { check, cross } from '../../icons/shapes/signs';
import { car } from '../../icons/shapes/vehicles';

const ink = conf.colors.textColor;
const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#5A78FF', '#E3F0FF'];
const RED = '#F05454';

const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

/** The card, with a chip and radio waves. */
const card = (x: number, y: number) =>
  box(x, y, 96, 60, 8, accent) +
  box(x + 12, y + 18, 18, 14, 3, '#FFFFFF') +
  line(`M${x + 66} ${y + 18}a10 10 0 0 1 0 18M${x + 74} ${y + 12}a18 18 0 0 1 0 30`, '#FFFFFF', 3);

const onGround = (body: string) => mark('240 150', disc(120, 76, 72, pale) + body)();
const sign = (color: string, shape: typeof check) =>
  disc(172, 44, 18, color) + put(shape, '#FFFFFF', { box: '163 36 18 16', weight: 3 });

export const smartCardPictures = {
  scExplain: onGround(put(car, ink, { box: '24 64 150 76', weight: 4 }) + card(112, 22)),
  scStepOne: onGround(
    box(40, 30, 160, 92, 12, ink) + box(54, 44, 132, 40, 6, '#FFFFFF') + card(72, 36) + box(40, 90, 160, 32, 8, ink),
  ),
  scStepTwo: onGround(
    card(72, 18) + box(56, 92, 128, 34, 8, '#FFFFFF') + line('M70 109H80M90 109H100M110 109H120', ink, 4),
  ),
  scSuccess: onGround(card(72, 46) + sign('#03A65A', check)),
  scFail: onGround(card(72, 46) + sign(RED, cross)),
};
