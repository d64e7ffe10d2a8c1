import { conf, isCity } from '../../core/editions';
import { disc, line, put, solid } from '../../icons/draw';
import { picture } from '../../icons/popupPictures';
import { check, cross } from '../../icons/shapes/signs';

const ink = conf.colors.textColor;
const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#02CDF5', '#E3F0FF'];
const WHITE = '#FFFFFF';
const RED = '#FF4B5A';

const SHIELD = 'M35 4L64 14V38C64 56 52 69 35 76C18 69 6 56 6 38V14z';

const phoneWith = (sign: string) =>
  picture(
    126,
    138,
    disc(63, 70, 58, pale) +
      `<rect x="36" y="18" width="54" height="104" rx="11" fill="${ink}"/>` +
      `<rect x="42" y="28" width="42" height="78" rx="4" fill="${WHITE}"/>` +
      line('M57 114H69', WHITE, 3) +
      sign,
  );

/** The pictures of the popups about the customer's phone number. */
export const phonePopupPictures = {
  authshield: picture(
    70,
    80,
    solid(SHIELD, accent) +
      solid('M35 4L64 14V38C64 56 52 69 35 76z', ink) +
      put(check, WHITE, { box: '20 27 30 24', weight: 5 }),
  ),
  successVerify: phoneWith(disc(63, 66, 17, accent) + put(check, WHITE, { box: '53 57 20 18', weight: 4 })),
  failVerify: phoneWith(disc(63, 66, 17, RED) + put(cross, WHITE, { box: '55 58 16 16', weight: 4 })),
};
