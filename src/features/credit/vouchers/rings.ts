import { mark } from '../../../icons';

export const SIZE = 52;
const MIDDLE = SIZE / 2;
const SEGMENTS = 20;

const circle = (radius: number, color: string, attributes = '') =>
  `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${radius}" fill="none" stroke="${color}" stroke-width="2" ${attributes}/>`;

const share = (progress: number) => Math.min(Math.max(progress, 0), 100) / 100;

/** A thin ring, filled to the given percentage. */
export function ring(progress: number, color: string) {
  const radius = MIDDLE - 2;
  const whole = 2 * Math.PI * radius;
  const filled = `stroke-dasharray="${whole * share(progress)} ${whole}" transform="rotate(-90 ${MIDDLE} ${MIDDLE})"`;
  return mark(`${SIZE} ${SIZE}`, circle(radius, '#e6e8ee') + (progress > 0 ? circle(radius, color, filled) : ''))();
}

/** The colour of a segment. Together they run through the colours of all vehicles. */
const hue = (part: number) => `hsl(${Math.round(330 - part * 300)} 90% 55%)`;

/** A ring of segments in all colours, filled to the given percentage, with round ends. */
export function colorfulRing(progress: number) {
  const radius = MIDDLE - 3;
  const count = Math.round(share(progress) * SEGMENTS);
  const segments = Array.from({ length: Math.max(count, 1) }, (_, index) => {
    const [from, to] = [index, index + 1].map((step) => (step / SEGMENTS) * 2 * Math.PI);
    const point = (angle: number) =>
      `${(MIDDLE + radius * Math.sin(angle)).toFixed(2)} ${(MIDDLE - radius * Math.cos(angle)).toFixed(2)}`;
    return `<path d="M${point(from)}A${radius} ${radius} 0 0 1 ${point(to)}" fill="none" stroke="${hue(index / SEGMENTS)}" stroke-width="5" stroke-linecap="round"/>`;
  });
  return mark(`${SIZE} ${SIZE}`, segments.join(''))();
}
