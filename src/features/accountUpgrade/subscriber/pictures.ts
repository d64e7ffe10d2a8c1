import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';
import { smilingCar } from '../../../icons/shapes/vehicles';
import { accent, confetti, ink, pale, WHITE } from '../../registration/pictures/parts';

const onRoad = (body: string) => mark('260 170', disc(130, 84, 76, pale) + body + line('M16 142H244', ink, 3))();

/** The subscriber's own car, and those to share. */
export const welcome = onRoad(
  confetti +
    put(smilingCar, accent, { box: '128 66 84 56', weight: 3.4 }) +
    put(smilingCar, ink, { box: '40 48 110 78', weight: 3.6 }) +
    disc(152, 40, 19, accent) +
    line('M152 31V49M143 40H161', WHITE, 4),
);

export const youngDriver = onRoad(
  put(smilingCar, ink, { box: '96 52 108 76', weight: 3.6 }) + put(person, accent, { box: '42 50 54 78' }),
);
