import { appIcons } from './appIcons';
import { disc, put, solid } from './draw';
import { type IconTable, mark, tree } from './format';
import { circle, element, gradient, pair, shadow } from './frames';
import { generalIcons } from './generalIcons';
import { exclamation, heart, innerHeart, openRing, rings } from './shapes/signs';
import { receipt } from './shapes/things';
import { speedTimer } from './shapes/time';
import { car, moped } from './shapes/vehicles';
import { tripIcons } from './tripIcons';
import { whenAsked } from './whenAsked';

const pink = gradient('7.495 29.685 61.294 29.685', ['#FF66A9', '#F53689 1'], 'userSpaceOnUse');
const fade = gradient('37.26 26.901 50.104 36.715', ['#E81778', '#E01F79 1 0'], 'userSpaceOnUse');

/** An exclamation mark on a disc with a long shadow. */
const cancelAttention = mark(
  '70 70',
  pink.def +
    fade.def +
    shadow(circle(34.6, 29.8, 25.5), '#F74190', 0.3, 3, 5) +
    disc(34.6, 29.8, 26.6, pink.url) +
    solid('M37 16L56.9 44.3A26.6 26.6 0 0 1 46.5 53.6L33 42z', fade.url) +
    put(exclamation, 'white', { box: '30.7 15.4 8.2 27.1' }),
);

export const rideInfoIcons = whenAsked(() => ({
  heartEmpty: element('.3 .3 27.4 24.4', heart),
  fullHeart: tree('1 1 26 23', `<path d="${heart.lines}" transform="translate(1 1) scale(.925)" fill="{fill}"/>`, {
    'stroke-width': 1.455,
    'stroke-linecap': 'round',
  }),
  mail: appIcons._mail,
  gift: appIcons.gift,
  x: tripIcons.close,
  target: element('0 0 21 21', rings),
  receipt: element('0 0 18 23', receipt),
  car: element('2.5 0 50.5 27', car, '#9B9B9B', { opacity: 0.592 }, { flip: true }),
  a2a: tripIcons.a2a,
  a2b: element('.5 .5 20.4 13.6', speedTimer, '#02CDF5'),
  marker: tripIcons.marker,
  moped: element('.8 .9 29 19.9', moped, '#000000'),
  moped_xml: generalIcons.moped_xml,
  a2bCaeIcon: appIcons.shortTripIcon,
  a2aCaeIcon: appIcons.shortTripIcon,
  favorites: tree('0 0 24 24', pair(openRing, '#989898', innerHeart, '#989898', { box: '0 0 24 24' }), {
    fill: '#989898',
  }),
  cancelAttention: cancelAttention,
}) satisfies IconTable);
