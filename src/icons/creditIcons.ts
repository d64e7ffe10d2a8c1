import { type IconTable, mark } from './format';
import { plain } from './plain';

export const creditIcons = {
  qrlCar: mark('30 21 0 0 85 70', plain('0 0 85 70')),
  giftIconPrn: mark('55 56', plain('0 0 55 56')),
  giftIcon: mark('55 56', plain('0 0 55 56')),
  giftIconQrl: mark('55 56', plain('0 0 55 56')),
  cara2a: mark('30 21', plain('0 0 30 21')),
  cara2b: mark('29 15', plain('0 0 29 15')),
  moped: mark('22 18', plain('0 0 22 18')),
  kickscooter: mark('25 20', plain('0 0 25 20')),
  joker: mark('16 17', plain('0 0 16 17')),
  jokerDot: mark('10 10', plain('0 0 10 10')),
  checkMark: mark('25 30', plain('0 0 25 30')),
  freeCircle: mark('55 55 0 0 46 46', plain('0 0 46 46')),
  freeCircleQrl: mark('55 55 0 0 46 46', plain('0 0 46 46')),
  bicycles: mark('28 21', plain('0 0 28 21')),
  ebike: mark('28 27', plain('0 0 28 27')),
} satisfies IconTable;
