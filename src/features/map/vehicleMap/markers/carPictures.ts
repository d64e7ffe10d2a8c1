import type { MapVehicle } from '../../../../store';
import type { PictureName } from '../pictures';

type FuelLevel = 'low' | 'med' | 'high' | '';

/** The order in depth: fuller cars lie above emptier ones, and all of them above the clusters. */
const heights: Record<FuelLevel, number> = { '': 200, low: 201, med: 202, high: 203 };

const oneWay: Record<FuelLevel, PictureName> = {
  low: 'carOneWayBL1',
  med: 'carOneWayBL2',
  high: 'carOneWayBL3',
  '': 'carOneWayBL1',
};

const bars: Record<FuelLevel, string> = { low: '1', med: '2', high: '3', '': '' };

/** The level, or none when the server left it out or sent an unknown one. */
const known = (level?: string): FuelLevel => (level && level in heights ? (level as FuelLevel) : '');

export const zIndexOf = (level?: string) => heights[known(level)];

export const carPicture = (carType: 'a2A' | 'a2B', level?: string): PictureName =>
  carType === 'a2A' ? 'a2ACar' : oneWay[known(level)];

/**
 * The name of the picture in the city edition. It also tells whether the car stands in a parking, and whether it is
 * electric.
 */
export function cityCarPicture({ p, f }: Pick<MapVehicle, 'p' | 'f'>, level?: string) {
  const place = p || !known(level) ? 'InParking' : 'InBlueAndWhite';
  return `qrlCar${place}${f === 'e' ? 'Electric' : ''}${bars[known(level)]}` as PictureName;
}
