import { type IconTable, mark } from './format';
import { plain } from './plain';

export const quickFilterIcons = {
  a2bCarOld: mark('77 45', plain('0 0 77 45')),
  a2bCar: mark('72 52', plain('0 0 72 52')),
  bike: mark('72 52', plain('0 0 72 52')),
  moped: mark('72 52', plain('0 0 72 52')),
  scooter: mark('72 52', plain('0 0 72 52')),
  a2aCar: mark('72 53', plain('0 0 72 53')),
} satisfies IconTable;
