import { conf, isCity } from '../../../core/editions';
import { deviceSize, hp } from '../../../core/sizes';
import { mark } from '../../../icons';
import { disc, line, put, solid } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';

const ink = conf.colors.textColor;
const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#02CDF5', '#E3F0FF'];
const WHITE = '#FFFFFF';

const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

const isSmall = deviceSize(hp(100)) === 'small';
const canvas = isSmall ? '71 64 0 0 101 92' : '101 92';
const onGround = (body: string) => mark(canvas, disc(50.5, 46, 44, pale) + body)();

/** What a newcomer needs at hand, in the order in which it is asked for. */
export const needed = {
  driverLicense: onGround(
    box(15, 24, 71, 46, 7, ink) +
      box(22, 32, 20, 26, 4, WHITE) +
      put(person, accent, { box: '25 36 14 19' }) +
      line('M50 37H78M50 46H71M50 55H75', WHITE, 4),
  ),
  selfie: onGround(
    box(29, 10, 43, 74, 8, ink) +
      box(33, 17, 35, 57, 3, WHITE) +
      disc(50.5, 43, 14, accent) +
      disc(45.5, 40, 1.8, ink) +
      disc(55.5, 40, 1.8, ink) +
      line('M44.5 47C47 51 54 51 56.5 47', ink, 2.4) +
      line('M37 27V22H42M64 27V22H59M37 62V67H42M64 62V67H59', ink, 2),
  ),
  creditCard: onGround(
    box(15, 24, 71, 46, 7, accent) +
      box(15, 33, 71, 9, 0, ink) +
      line('M23 59H38', WHITE, 4) +
      disc(70, 58, 6, WHITE) +
      solid('M76 52a6 6 0 1 1 0 12a8 8 0 0 0 0-12z', ink),
  ),
};

/** The line from one thing to the next. */
export const stepLine = mark(
  isSmall ? '71 8 0 0 101 11' : '101 24',
  line(isSmall ? 'M50.5 1V10' : 'M50.5 1V23', '#cfd5e8', 1.5),
)();
