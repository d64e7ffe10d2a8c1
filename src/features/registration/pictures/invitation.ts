import { conf, isCity } from '../../../core/editions';
import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';
import { smilingCar } from '../../../icons/shapes/vehicles';

const ink = conf.colors.textColor;
const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#FF2A7F', '#E3F0FF'];

const heart = 'M0 9C-6 4.5 -9.5 1 -9.5 -3A5 5 0 0 1 0 -5A5 5 0 0 1 9.5 -3C9.5 1 6 4.5 0 9z';

/** Two people who share a car. */
export const sharedCar = mark(
  '260 150',
  disc(130, 76, 70, pale) +
    put(person, ink, { box: '34 52 54 68' }) +
    put(person, accent, { box: '172 52 54 68' }) +
    put(smilingCar, ink, { box: '95 74 70 50', weight: 3.4 }) +
    `<path d="${heart}" transform="translate(130 42) scale(1.5)" fill="${accent}"/>` +
    line('M16 124H244', ink, 3),
)();
