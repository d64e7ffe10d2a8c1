import { type Shape, put } from './draw';
import { type IconArgument, type IconTable, mark } from './format';
import { shadow } from './frames';
import { infinity } from './shapes/arrows';
import { bicycle, car, carFront, kickScooter, moped } from './shapes/vehicles';
import { whenAsked } from './whenAsked';

const NAVY = '#1F1F68';
const WHITE = '#FFFFFF';
const ACTIVE = 'active';

const rounded = (x: number, y: number, width: number, height: number) => {
  const radius = height / 2;
  return `M${x + radius} ${y}h${width - height}a${radius} ${radius} 0 0 1 0 ${height}h${height - width}a${radius} ${radius} 0 0 1 0 ${-height}z`;
};

const pill = (x: number, y: number, width: number, height: number, active: boolean) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" ` +
  `fill="${active ? '{1}' : WHITE}" stroke="${active ? '{2}' : '#E2E7ED'}" stroke-width="2"/>`;

const FRAME_SHADOW = shadow(rounded(8, 6, 56, 36), '#000', 0.16, 1.6, 2);

/** A filter of the map's header: a pill in the vehicle's colours while it is on, else white. */
function filter(vehicle: Shape, box: string, restingGrows = true) {
  const drawn = (active: boolean) => {
    const grown = restingGrows && !active ? 0.5 : 0;
    const frame = pill(7 - grown, 5 - grown, 58 + 2 * grown, 38 + 2 * grown, active);
    return FRAME_SHADOW + frame + put(vehicle, active ? WHITE : NAVY, { box, weight: 1.7 });
  };
  const [on, off] = [drawn(true), drawn(false)];
  return mark('72 52', (_inner: IconArgument, _outer: IconArgument, state: IconArgument) =>
    state === ACTIVE ? on : off,
  );
}

const roundTrip = (active: boolean) => {
  const [glyph, gap] = active ? [WHITE, '{1}'] : ['{1}', WHITE];
  return (
    FRAME_SHADOW +
    pill(6.492, 5.43, 58.033, 38.183, active) +
    put(car, glyph, { box: '21.5 20.5 25 13', weight: 1.7 }) +
    put(infinity, gap, { box: '34 13.5 16 8', weight: 4 }) +
    put(infinity, glyph, { box: '34 13.5 16 8', weight: 1.7 })
  );
};
const [roundTripOn, roundTripOff] = [roundTrip(true), roundTrip(false)];

/** The map's quick filters: inner colour, outer colour, state. */
export const quickFilterIcons = whenAsked(() => ({
  a2bCarOld: mark('77 45', (_color, state) => {
    const active = state === ACTIVE;
    const frame = `<rect x="6.5" y="4.5" width="64" height="32" rx="16" fill="${active ? '{1}' : WHITE}" stroke="{1}"/>`;
    const opacity = state === 'inactive' ? 0.2 : undefined;
    return frame + put(carFront, active ? WHITE : '#171717', { box: '23 9 31 23', opacity });
  }),
  a2bCar: filter(car, '21.5 16.5 29 15'),
  bike: filter(bicycle, '22 14 28 20', false),
  moped: filter(moped, '25 15 22 18'),
  scooter: filter(kickScooter, '23.5 14 25 20'),
  a2aCar: mark('72 53', (_inner, _outer, state) => (state === ACTIVE ? roundTripOn : roundTripOff)),
}) satisfies IconTable);
