import { type IconTable, mark } from './format';
import { plain } from './plain';

export const mapPinIcons = {
  scooter: mark('43 49', plain('0 0 43 49')),
  kickscooter: mark('43 49', plain('0 0 43 49')),
  bicycle: mark('40 45 0 0 35 40', plain('0 0 35 40')),
  eBike: mark('43 49', plain('0 0 43 49')),
  carA2b: mark('43 49', plain('0 0 43 49')),
  carA2a: mark('44 49', plain('0 0 44 49')),
  a2aNIHP: mark('43 49', plain('0 0 43 49')),
  clusterSame: mark('40 45 0 0 35 40', plain('0 0 35 40')),
  clusterDiffrent: mark('40 45 0 0 35 40', plain('0 0 35 40')),
  clusterDiffrentQrl: mark('35 46', plain('0 0 35 46')),
  walkingMan: mark('7 11', plain('0 0 7 11')),
  batteryFull: mark('9 15', plain('0 0 9 15')),
  batteryHalf: mark('9 15', plain('0 0 9 15')),
  batteryLow: mark('9 15', plain('0 0 9 15')),
  cheveron: mark('40 45 0 0 35 40', plain('0 0 35 40')),
} satisfies IconTable;
