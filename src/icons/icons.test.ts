/*
 * Checks every exported icon table by drawing each picture and reading the result with the svg
 * parser, then pins single rules with examples. Tables are found by looking through the exports,
 * so a new one is tested without being listed. The broad tests compare a picture with itself under
 * other arguments, and the later ones look for exact pieces of markup.
 */
import { parse } from 'react-native-svg';

import { setColorsV2 } from '../core/palette';
import * as icons from './index';
import type { Icon, IconArgument, IconTable } from './index';

/**
 * Keeps the exports that are objects, which drops functions such as drawElement. Any other
 * exported object would be taken for a table too.
 */
const tables = Object.entries(icons).filter(([, value]) => typeof value === 'object') as unknown as [
  string,
  IconTable,
][];
const all = tables.flatMap(([table, entries]) =>
  Object.entries(entries).map(([name, icon]): [string, Icon] => [`${table}.${name}`, icon]),
);

/**
 * Icons come in three forms: a function of its arguments, finished markup, or an element. An
 * element uses only the first argument, as its fill.
 */
function draw(icon: Icon, ...args: IconArgument[]) {
  if (typeof icon === 'function') return icon(...args);
  if (typeof icon === 'string') return icon;
  return icons.drawElement(icon, { width: 44, height: 44 }, { fill: args[0] as string });
}

interface Node {
  tag: string;
  props: Record<string, unknown>;
  children: (Node | string)[];
}

/** The picture as a phone reads it, before it becomes elements. */
function read(svg: string): Node {
  let root: unknown;
  parse(svg, (tree) => {
    // The list of children is copied, so it stays as parsed even if parse later replaces the
    // entries of its own list.
    root = { ...tree, children: [...tree.children] };
    return tree;
  });
  return root as Node;
}

/**
 * Writes only the nesting of tags, leaving out attributes and text: an svg with a path and a group
 * around a circle gives 'svg(path(),g(circle()))'.
 */
const shapeOf = ({ tag, children }: Node): string =>
  `${tag}(${children.map((child) => (typeof child === 'string' ? '' : shapeOf(child))).join()})`;

/**
 * Text that would close an attribute or open a tag if it were written in unchanged, one for each
 * of the first three arguments.
 */
const HOSTILE = ['"/><script>x</script><path d="', '\\', "'><image href=x onerror=y>"];

// The tables above are already listed by now, because module code runs before hooks.
beforeAll(() => setColorsV2());

it.each(tables)('draws whole pictures from %s, whatever they are handed', (_table, entries) => {
  for (const [name, icon] of Object.entries(entries)) {
    const normal = read(draw(icon, '#1f1f68', '#ff2a7f'));
    // The name is part of the compared value so that a failure tells which icon it was.
    expect([name, normal.tag, normal.children.length > 0]).toEqual([name, 'svg', true]);

    for (const args of [[], [undefined, null, ''], HOSTILE]) {
      const svg = draw(icon, ...args);
      const picture = read(svg);
      expect(svg).not.toMatch(/undefined|null|NaN|\[object|<script|<image href=x/);
      // Arguments may change colours and size, but not the tags or the viewBox.
      expect([name, shapeOf(picture), picture.props.viewBox]).toEqual([name, shapeOf(normal), normal.props.viewBox]);
    }
  }
});

it('keeps the colours of gradients beside each other, each picture with its own', () => {
  const known = new Map<string, string>();
  for (const [name, icon] of all) {
    const svg = draw(icon, 'red', 'blue');
    const own = [...svg.matchAll(/<linearGradient id="([^"]+)".*?<\/linearGradient>/g)].map(([definition, id]) => {
      // A first sighting is compared with itself and passes. After that, the same id must come
      // with the same definition, since pictures on one page share their ids.
      expect([name, known.get(id) ?? definition]).toEqual([name, definition]);
      known.set(id, definition);
      return id;
    });
    for (const [, id] of svg.matchAll(/url\(#([^)]+)\)/g))
      expect([name, own]).toEqual([name, expect.arrayContaining([id])]);
  }
  // Guards against a pattern that matches nothing, which would let the loop pass unnoticed.
  expect(known.size).toBeGreaterThan(10);

  const pin = icons.withOwnIds(icons.svgIcons.addressIconEu(), ':r1:');
  const [, id] = /id="([^"]+)"/.exec(pin) ?? [];
  expect(id).toMatch(/-r1$/);
  expect(pin).toContain(`url(#${id})`);
});

const { appIcons, creditIcons, generalIcons, legacyIcons, quickFilterIcons, svgIcons, tripIcons } = icons;

// The calls are functions so that drawing waits until the palette is set. 'constructor' is a name
// that plain objects inherit, and 'Active' shows that the state is compared by case.
it.each([
  ['a default stands in for a missing colour', () => svgIcons.backIconWithColor(), 'stroke="white"'],
  ['a fallback for an empty one too', () => svgIcons.arrowRight(''), 'stroke="#1F1F68"'],
  ['a size can be asked for', () => legacyIcons.tavroLogo(116, 24), 'width="116" height="24" viewBox="0 0 1325 604"'],
  ['an empty size falls back', () => legacyIcons.threeDotsVertical('', 0, 0), 'width="4" height="13"'],
  ['a vehicle takes the palette as it is now', () => tripIcons.car_a2b_sml_new(), 'stroke="#1f1f68"'],
  ['a list gives its first colour', () => generalIcons.credit(['red', 'blue']), 'stroke="red"'],
  ['the pin wears its edition', () => tripIcons.whereAmIlocationPin('vantik.Tavro'), 'fill="#3DC5E8"'],
  ['an unknown edition gets the grey pin', () => tripIcons.whereAmIlocationPin('constructor'), 'fill="#9b9b9b"'],
  ['a parking without a colour is pink', () => appIcons.parkingIcons(), 'fill="#FF2A7F"'],
  [
    'an active filter is filled',
    () => quickFilterIcons.bike('#338bf1', '#2673CB', 'active'),
    'fill="#338bf1" stroke="#2673CB"',
  ],
  [
    'a resting one is white',
    () => quickFilterIcons.bike('#338bf1', '#2673CB', 'Active'),
    'fill="#FFFFFF" stroke="#E2E7ED"',
  ],
  ['a past credit is dimmed', () => creditIcons.cara2b('#1f1f68', true), 'opacity="0.6"'],
])('%s', (_rule, call, part) => {
  expect(call()).toContain(part);
});

it("paints an element as the caller wants in place of its own paint", () => {
  const canvas = { width: 20, height: 20, viewBox: '0 0 22 22' };
  const cross = icons.drawElement(legacyIcons.popUpX, canvas, { fill: 'white' });
  expect(cross).toContain('width="20" height="20" viewBox="0 0 22 22"');
  expect(cross).toContain('stroke="white"');
  expect(cross).not.toContain('#000');
  // The cyan is written into the shapes rather than left as '{fill}', so the caller's white does
  // not replace it.
  expect(icons.drawElement(generalIcons.roundTripIcon, canvas, { fill: 'white' })).toContain('#02CDF5');
});
