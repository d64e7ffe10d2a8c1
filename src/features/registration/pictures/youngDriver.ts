import { put } from '../../../icons/draw';
import { picture } from '../../../icons/popupPictures';
import { person } from '../../../icons/shapes/people';
import { smilingCar } from '../../../icons/shapes/vehicles';
import { accent, ink, pale } from './parts';

/** A young person beside a first car. */
export const youngDriver = picture(
  108,
  83,
  `<circle cx="54" cy="42" r="40" fill="${pale}"/>` +
    put(smilingCar, ink, { box: '40 30 60 42', weight: 3 }) +
    put(person, accent, { box: '10 22 32 48' }),
);
