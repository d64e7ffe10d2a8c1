/*
 * Draws the two trip purposes, a person and a group of office towers, each in a plain and a chosen
 * state. The state swaps paints and opacities while the outlines stay the same, so the picture
 * does not jump when it is picked. Gradients come as a def and a url, and a mark must include the
 * def of any url it paints with. All four marks are built once, as the module loads.
 */
import { solid } from '../draw';
import { mark } from '../format';
import { gradient } from '../frames';

/** The two purposes of a trip, each grey until it is chosen. */

const chosen = gradient('0 0 1 0', ['#83A6FF', '#5A78FF 1']);

/**
 * Has the same stops as side further down, but runs in a different direction.
 */
const greyShirt = gradient('0 0 0 1', ['#91A8CF', '#97ADD3 1 .79']);
const chinShade = gradient('0 1 0 0', ['#EAEEF9', '#CED5E6 .991']);
/**
 * Lies about two units lower than the white shape painted just before it, so a white edge shows
 * along the collar and shoulders.
 */
const SHIRT = 'M5 70C5 59.5 14 53.5 27.5 49.5C31 56.5 45 56.5 48.5 49.5C62 53.5 68 59.5 68 70z';

/**
 * Painted from back to front: head and neck, the shaded half of the face, the chin's shadow, white
 * collar, shirt, hair. The shirt is half transparent until chosen. Just the shirt gradient in use
 * is defined, while the chin's is needed in both states.
 */
const bust = (selected: boolean) =>
  mark(
    '73 73',
    (selected ? chosen.def : greyShirt.def) +
      chinShade.def +
      solid(
        'M10 66C10 57 19 51 29.5 48V38C25.5 34 23 28.5 23 22C23 11.5 29.5 4.5 38 4.5S53 11.5 53 22C53 28.5 50.5 34 46.5 38V48C57 51 64 57 64 66z',
        '#EAEEF9',
      ) +
      solid('M38 4.5C46.5 4.5 53 11.5 53 22C53 28.5 50.5 34 46.5 38C44 42 41 45 38 45z', '#E3E7F5') +
      solid('M29.5 37.5C34 42.5 42 42.5 46.5 37.5V44C42 46.5 34 46.5 29.5 44z', chinShade.url) +
      solid('M5 70C5 58.5 14 52 28 47.5C31 54.5 45 54.5 48 47.5C62 52 68 58.5 68 70z', 'white') +
      `<g opacity="${selected ? 1 : 0.5}">${solid(SHIRT, selected ? chosen.url : greyShirt.url)}</g>` +
      solid(
        'M23.6 24.5C22 19.5 22.3 14.5 24.5 11C25.5 6.5 31 3.6 37 4.4C39 3.4 47 2.6 50.5 7.4C53.6 11.2 54 18.5 52.4 24.5C52 21 51.4 17.6 50 15C46.5 10.8 38 13.8 31.5 10.6C30 13.8 27.6 14.4 26.4 15.6C25 18 24.2 21 23.6 24.5z',
        '#1C3754',
      ),
  );

const face = gradient('0 0 0 1', ['#DFE6F6', '#F8FAFF 1']);
const side = gradient('1 0 0 0', ['#91A8CF', '#97ADD3 1 .79']);
const glass = gradient('0 0 1 0', ['#667CA6', '#667CA6 1 .29']);
const blueSide = gradient('0 0 1 0', ['#597DFE', '#5B7EFE 1']);

/**
 * An opacity of 0 counts as not given and leaves a solid rectangle, so omit the box to hide it.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, opacity?: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${opacity ? ` opacity="${opacity}"` : ''}/>`;
/**
 * Calls draw with 0 up to count - 1 and joins the results with no separator; a count of 0 gives
 * empty text.
 */
const rows = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const glints = (x: number, y: number, width: number, height: number) =>
  rows(3, (index) => {
    // Splits the width into three and starts one unit in. For x 7 and width 10 the strips begin at
    // 8.0, 11.3 and 14.7 after rounding.
    const left = x + 1 + (index * width) / 3;
    // Goes up from the bottom edge, leaning 1.5 to the right, then one across and back down. The
    // minus sign before the height also separates the two numbers, so the height must be positive.
    return `<path opacity=".2" fill="white" d="M${left.toFixed(1)} ${y + height}l1.5-${height}h1l-1.5 ${height}z"/>`;
  });

function towers(selected: boolean) {
  // The plain ground is a flat colour, not a gradient, so it needs no definition below.
  const [tower, towerSide, ground] = selected
    ? [chosen.url, blueSide.url, chosen.url]
    : [face.url, side.url, '#A9BCDC'];
  // face, side and glass are painted in both states and always defined; chosen and blueSide join
  // them when selected. The boxes overlap on purpose, with the left block first, then the main
  // tower, then the right one, so reordering them changes what hides what. Rows step by a fixed
  // amount: the six windows on the left start at 28 and the last at 28 + 5 * 6.4 = 60.
  return mark(
    '69 73',
    [face, side, glass, ...(selected ? [chosen, blueSide] : [])].map(({ def }) => def).join('') +
      box(43, 16, 5, 56, '#C5CEE1') +
      box(5, 24, 14, 48, face.url) +
      box(19, 24, 8, 48, side.url, 0.5) +
      rows(6, (index) => box(7, 28 + index * 6.4, 10, 4, glass.url) + glints(7, 28 + index * 6.4, 10, 4)) +
      box(36.4, 1, 0.7, 6, '#BCC7DF') +
      box(29, 7, 15, 3, tower) +
      box(25, 10, 15, 62, tower) +
      rows(5, (index) => box(27 + index * 2.5, 11, 1, 53, selected ? 'white' : glass.url)) +
      box(40, 10, 8, 62, towerSide, selected ? 0.7 : 0.5) +
      box(25, 64, 23, 8, side.url, 0.5) +
      glints(25, 64, 23, 8) +
      box(34, 68, 2.5, 4, selected ? 'white' : '#899CBD') +
      solid('M52 17.5L64 22V72H52z', '#C8D3E7') +
      solid('M46 14L58 18.5V72H46z', face.url) +
      solid('M46 14L64 21V22.5L46 15.5z', '#BFCCE1') +
      rows(
        16,
        (index) => box(47.6, 24 + index * 2.7, 3.8, 1.1, glass.url) + box(52.6, 24 + index * 2.7, 3.8, 1.1, glass.url),
      ) +
      box(0, 71.7, 69, 1.3, ground),
  );
}

export const tripPurposes = {
  privateUser: bust(false),
  privateUserSelected: bust(true),
  bussinesOffice: towers(false),
  bussinesOfficeSelected: towers(true),
};
