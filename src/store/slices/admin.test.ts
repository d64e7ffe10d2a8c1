import { DbActionTypes } from '../actionTypes';
import { admin } from './admin';

const apply = (payload: object, state?: ReturnType<typeof admin>) =>
  admin(state, { type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload });

it('keeps the settings when a configuration comes without any', () => {
  const first = apply({ version: 1 });
  expect(first).toMatchObject({ isInit: true, settings: { carSharingServices: { roundTrip: true, oneWay: true } } });

  const second = apply({ version: 2, settings: { waiverFlag: true } }, first);
  expect(apply({ version: 3 }, second)).toMatchObject({ version: 3, settings: { waiverFlag: true } });
});

it.each([
  ['no styles', undefined, {}],
  ['no colours', { font: 'Heebo' }, {}],
  [
    'one own colour',
    { colors: { isColorA2A: false, colorA2A: 'red', isColorA2B: true, colorA2B: 'blue', svgA2A: 'pin' } },
    { markerColorA2B: 'blue', markerSVGA2A: 'pin' },
  ],
])('draws markers from the styles: %s', (_name, styles, markers) => {
  expect(apply({ styles }).markers).toEqual(markers);
});
