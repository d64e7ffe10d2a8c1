import { type IconTable, mark, tree } from './format';
import { appIcons } from './appIcons';
import { generalIcons } from './generalIcons';
import { tripIcons } from './tripIcons';
import { plain } from './plain';

export const rideInfoIcons = {
  heartEmpty: tree('.3 .3 27.4 24.4', plain('.3 .3 27.4 24.4', '{fill}')),
  fullHeart: tree('1 1 26 23', plain('1 1 26 23', '{fill}')),
  mail: appIcons._mail,
  gift: appIcons.gift,
  x: tripIcons.close,
  target: tree('0 0 21 21', plain('0 0 21 21', '{fill}')),
  receipt: tree('0 0 18 23', plain('0 0 18 23', '{fill}')),
  car: tree('2.5 0 50.5 27', plain('2.5 0 50.5 27', '{fill}')),
  a2a: tripIcons.a2a,
  a2b: tree('.5 .5 20.4 13.6', plain('.5 .5 20.4 13.6', '{fill}')),
  marker: tripIcons.marker,
  moped: tree('.8 .9 29 19.9', plain('.8 .9 29 19.9', '{fill}')),
  moped_xml: generalIcons.moped_xml,
  a2bCaeIcon: appIcons.shortTripIcon,
  a2aCaeIcon: appIcons.shortTripIcon,
  favorites: tree('0 0 24 24', plain('0 0 24 24', '{fill}')),
  cancelAttention: mark('70 70', plain('0 0 70 70')),
} satisfies IconTable;
