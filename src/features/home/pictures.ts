import { CITY_EDITION, conf, isCity, pale, REGIONAL_EDITIONS } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { mark } from '../../icons';
import { disc, line, put, solid } from '../../icons/draw';
import { pin } from '../../icons/shapes/places';
import { qr } from '../../icons/shapes/things';
import { car } from '../../icons/shapes/vehicles';

const WHITE = '#FFFFFF';
const RINGS = 'M19.2 12A7.2 7.2 0 1 1 12 4.8M15.4 12A3.4 3.4 0 1 1 12 8.6M12 12L18.6 5.4';
const WAVES = 'M2.2 7.2A11 11 0 0 0 2.2 16.8M21.8 7.2A11 11 0 0 1 21.8 16.8';

/** The radar's picture, at rest and while it searches. */
export const radarPictures = {
  resting: mark('20 20 2 2 20 20', line(RINGS, onPrimary, 1.7) + disc(12, 12, 1.7, onPrimary))(),
  active: isCity
    ? mark('20 20 2 2 20 20', line(RINGS, onPrimary, 1.7) + disc(18.2, 5.8, 3, WHITE))()
    : mark('24 20 0 2 24 20', line(`${RINGS}${WAVES}`, onPrimary, 1.7) + disc(18.2, 5.8, 3, '#FF2A7F'))(),
};

/** The picture of a vehicle's code. */
export const scanPicture = mark('24 24', put(qr, conf.colors.textColor, { box: '1 1 22 22' }))();

const isGreen = [CITY_EDITION, ...REGIONAL_EDITIONS].includes(conf.overRideBundleId);
const [ground, accent] = isGreen ? ['#C9E5B5', '#8AC75A'] : ['#C3DEFB', '#02CDF5'];
const ink = conf.colors.textColor;

/** The left edge, width and top of each house. */
const houses = [
  [186, 26, 22],
  [216, 20, 34],
  [262, 30, 16],
  [296, 24, 30],
]
  .map(([x, width, top]) => solid(`M${x} 58V${top + 4}a4 4 0 0 1 4 -4H${x + width - 4}a4 4 0 0 1 4 4V58z`, ground))
  .join('');

const town =
  houses +
  put(pin, accent, { box: '244 3 18 23' }) +
  line('M176 58H327', ink, 2) +
  put(car, ink, { box: '206 27 66 32', weight: 2.2 });

/** A car in town, with room for a text at the side where lines begin. */
export const joinPicture = (isRightToLeft: boolean) =>
  mark(
    '335 68',
    `<rect width="335" height="68" rx="16" fill="${pale}"/>` +
      (isRightToLeft ? `<g transform="matrix(-1 0 0 1 335 0)">${town}</g>` : town),
  )();
