import { disc, line, solid } from '../draw';
import { place } from '../frames';

/** What the pictures of a tutorial share, so that the same car drives through all of them. They lie on navy. */
export const ink = {
  night: '#14144B',
  dusk: '#2C2C84',
  street: '#4747A6',
  sky: '#8FDDF8',
  white: '#FFFFFF',
  pale: '#E3F0FF',
  blue: '#338BF1',
  cyan: '#02CDF5',
  pink: '#FF2A7F',
  magenta: '#D81B66',
  sun: '#FFC140',
  skin: '#FFCBA4',
  knuckle: '#E9A578',
  meadow: '#BFE8C9',
  soft: '#B9C6EE',
  indigo: '#5C6BD6',
};

export const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

const wheel = (x: number) => disc(x, 56, 13, ink.night) + disc(x, 56, 6.5, ink.pale) + disc(x, 56, 2.5, ink.night);

/** The car in side view, 152 by 69, front to the right. */
export const car = (x: number, y: number, scale: number, door = '') =>
  place(
    x,
    y,
    solid(
      'M4 50V39C4 32 9 28 16 27L32 24L49 8C53 4 58 2 64 2H92C99 2 106 5 111 10L124 23L138 26C146 28 150 34 150 41V50C150 54 147 57 143 57H11C7 57 4 54 4 50z',
      ink.cyan,
    ) +
      solid('M4 46H150V50C150 54 147 57 143 57H11C7 57 4 54 4 50z', ink.blue) +
      solid('M71 9H91C97 9 101 11 105 14L114 24H71z', ink.pale) +
      solid('M65 9V24H41L54 12C57 10 60 9 65 9z', ink.pale) +
      line('M68 27V46M75 32H82', ink.blue, 2) +
      solid('M141 31C146 32 148 35 149 40H143C140 40 138 38 138 35V33C138 31 139 31 141 31z', ink.sun) +
      solid('M4 34H9C11 34 12 35 12 37V39C12 41 11 42 9 42H4z', ink.pink) +
      wheel(35) +
      wheel(119) +
      door,
    scale,
  );

/** Over the car: its door stands open. */
export const openDoor =
  solid('M70 10H91C97 10 101 12 105 15L114 25V51H70z', ink.night) +
  solid('M76 51V42C76 39 78 37 81 37H88C91 37 93 39 93 42V51zM76 40L72 22C71.5 20 73 18 75 18H78C80 18 81 19 81.4 21L85 40z', ink.pink) +
  solid('M112 20L132 29V62C132 64 130 65 128 64L112 54z', ink.cyan) +
  solid('M115 26L129 32V44L115 38z', ink.pale) +
  line('M125 49L129 51', ink.blue, 2);

/** A map pin whose tip stands at the given place. */
export const standingPin = (x: number, y: number, height: number, color: string, inside: string) =>
  place(
    x,
    y,
    solid('M0 0C-9 -10 -22 -21 -22 -35A22 22 0 0 1 22 -35C22 -21 9 -10 0 0z', color) + disc(0, -35, 13, inside),
    height / 57,
  );

/** A phone of the given size; what it shows starts at its upper left corner. */
export const phone = (x: number, y: number, width: number, height: number, content: string) =>
  place(
    x,
    y,
    box(-6, -6, width + 12, height + 12, 20, ink.white) +
      box(0, 0, width, height, 14, ink.pale) +
      content +
      box(width / 2 - 14, 5, 28, 5, 2.5, ink.night),
  );

/** A house with some of its windows lit: `lit` holds a 1 for each, floor by floor, two a floor. */
export function house(x: number, ground: number, floors: number, color: string, lit: string) {
  const top = ground - floors * 22 - 10;
  const panes = [...lit].map((light, index) =>
    box(x + 8 + (index % 2) * 17, top + 10 + Math.floor(index / 2) * 22, 9, 12, 2, light === '1' ? ink.sun : ink.white),
  );
  return box(x, top, 42, ground - top, 5, color) + panes.join('');
}

/** Somebody on foot, 86 high, going to the right. */
export const walker = (x: number, y: number) =>
  place(
    x,
    y,
    line('M-4 52L-10 66L-22 83', ink.pale, 10) +
      line('M-2 52L9 65L12 83', ink.white, 10) +
      line('M2 30L-14 38L-19 50', ink.magenta, 8) +
      line('M1 32L-2 50', ink.pink, 19) +
      line('M4 30L13 43L25 45', ink.pink, 8) +
      disc(5, 9, 11, ink.skin) +
      solid('M-6 9A11 11 0 0 1 13 1C8 3 4 5 2 9C0 12 -3 13 -5 12z', ink.night),
  );
