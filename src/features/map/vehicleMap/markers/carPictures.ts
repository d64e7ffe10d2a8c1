import type { MapVehicle } from '../../../../store';
import type { PictureName } from '../pictures';

type FuelLevel = 'low' | 'med' | 'high' | '';

/** Fuller cars lie above emptier ones, and all above the clusters. */
const heights: Record<FuelLevel, number> = { '': 200, low: 201, med: 202, high: 203 };

const oneWay: Record<FuelLevel, PictureName> = {
  low: 'carOneWayBL1',
  med: 'carOneWayBL2',
  high: 'carOneWayBL3',
  '': 'carOneWayBL1',
};

const bars: Record<FuelLevel, string> = { low: '1', med: '2', high: '3', '': '' };

/** A level that the server left out or that nobody knows counts as none. */
const known = (level?: string): FuelLevel => (level && level in heights ? (level as FuelLevel) : '');

export const zIndexOf = (level?: string) => heights[known(level)];

export const carPicture = (carType: 'a2A' | 'a2B', level?: string): PictureName =>
  carType === 'a2A' ? 'a2ACar' : oneWay[known(level)];

/** In the city edition the picture also tells where the car stands and whether it is electric. */
export function cityCarPicture({ p, f }: Pick<MapVehicle, 'p' | 'f'>, level?: string) {
  const place = p || !known(level) ? 'InParking' : 'InBlueAndWhite';
  return `qrlCar${place}${f === 'e' ? 'Electric' : ''}${bars[known(level)]}` as PictureName;
}
