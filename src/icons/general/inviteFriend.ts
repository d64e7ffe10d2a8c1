/*
 * Builds the picture from helpers that take a position and return markup or path data, joined in
 * painting order. Every layer has its own canvas and coordinates, so moving a person does not move
 * the phone or the screen. In all three the middle figure sits lower than its neighbours.
 */
import { disc, line, put, solid } from '../draw';
import { tree } from '../format';
import { place } from '../frames';
import { check } from '../shapes/signs';

/** The three layers of the invite-a-friend picture: people, phone screens, phones. */

const captions = line('M-19 37H19M-12 45H12', '#F5F5F5', 4);
/**
 * Drawn around 0, 0 and then moved. The shoulders end at 16, 19.2, which is 25 from the centre, so
 * their lower arc follows the rim of the backdrop disc. Hair comes after the head to cover it.
 */
const friend = (x: number, y: number, skin: string, top: string) =>
  place(
    x,
    y,
    disc(0, 0, 25, '#F5F5F5') +
      solid('M-16 19.2C-16 10 -9 6.5 0 6.5S16 10 16 19.2A25 25 0 0 1 -16 19.2z', top) +
      solid('M-4 2H4V8.5A4 4 0 0 1 -4 8.5z', skin) +
      disc(0, -4, 8.5, skin) +
      solid('M-9 -3C-10 -12 -5 -15.5 0 -15.5S10 -12 9 -3C7 -5 6 -8 5 -9.5C2 -7.5 -5 -7.5 -7 -8z', '#333') +
      captions,
  );
/**
 * The tick's box is centred on the disc: x - 5 with width 10, and 114 + 8 / 2 = 118.
 */
const accepted = (x: number) => disc(x, 118, 9, '#69F0AE') + put(check, '#FFFFFF', { box: `${x - 5} 114 10 8` });

/**
 * Only the middle friend's top takes the caller's paint. The outline runs from 51 to 125, centred
 * on that friend at 88.
 */
export const inviteFriendTopPart = tree(
  '.5 .9 174.9 146.6',
  friend(25.5, 55, '#BE7C5E', '#F55F44') +
    friend(150, 55, '#FDB797', '#4D8AF0') +
    friend(88, 75, '#FDA57D', '{fill}') +
    accepted(25.5) +
    accepted(150) +
    line(
      'M51 147V14C51 7.5 55.5 2.2 62 2.2H71C73 2.2 73 7 76 7H100C103 7 103 2.2 105 2.2H114C120.5 2.2 125 7.5 125 14V147',
      '#FFFFFF',
      2.5,
    ),
);

/**
 * Returns bare path data, so that three closed outlines can share one path and one fill.
 */
const screen = (x: number, y: number) =>
  `M${x + 8} ${y}H${x + 16}C${x + 18} ${y} ${x + 18} ${y + 5} ${x + 21} ${y + 5}H${x + 39}C${x + 42} ${y + 5} ${x + 42} ${y} ${x + 44} ${y}H${x + 52}A8 8 0 0 1 ${x + 60} ${y + 8}V${y + 121}A8 8 0 0 1 ${x + 52} ${y + 129}H${x + 8}A8 8 0 0 1 ${x} ${y + 121}V${y + 8}A8 8 0 0 1 ${x + 8} ${y}z`;

export const inviteFriendMiddlePart = tree(
  '.9 .2 198.1 156.2',
  solid(screen(1, 0.3) + screen(70, 27) + screen(139, 0.3), '{fill}'),
  { fill: '#B0F0FC' },
);

/**
 * The faint rectangle is 2 wider on both sides and ends 5 below the body, so it shows as a soft
 * edge.
 */
const phone = (x: number, y: number) =>
  `<rect x="${x - 2}" y="${y + 3}" width="70" height="140" rx="12" fill="#FFFFFF" opacity=".5"/>` +
  `<rect x="${x}" y="${y}" width="66" height="138" rx="11" fill="#FFFFFF"/>` +
  line(`M${x + 27} ${y + 6}H${x + 37}`, '#DBDBDB', 2) +
  disc(x + 42, y + 6, 1.2, '#DBDBDB');
const plane = (x: number, y: number) =>
  `<path d="M${x} ${y + 8}L${x + 20} ${y}L${x + 14} ${y + 17}L${x + 9} ${y + 11}z"/>`;

export const inviteFriendBottomPart = tree(
  '0 0 299 211',
  '<path opacity=".05" d="M60 20C110-12 190 4 240 22C290 40 310 90 294 135C278 180 210 215 150 210C90 206 12 195 2 130C-6 82 20 44 60 20z"/>' +
    phone(44, 22) +
    phone(117, 50) +
    phone(190, 22) +
    plane(14, 60) +
    plane(262, 150) +
    plane(100, 4),
);
