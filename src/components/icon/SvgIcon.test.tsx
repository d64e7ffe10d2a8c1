import { mark, tree } from '../../icons';
import { draw } from '../testing';
import { SvgIcon, type SvgIconProps } from './SvgIcon';
import { SvgMarkup } from './SvgMarkup';

const dot = '<circle r="2"/>';
const line = tree('0 0 9 9', dot, { fill: '#000', stroke: '#111' });
const svgs = {
  line,
  framed: { svg: line, viewBox: '0 0 9 9' },
  text: `<svg width="3" height="3">${dot}</svg>`,
  colored: mark('8 8', '<path fill="{1=red}" stroke="{2=blue}"/>'),
  sized: mark('{1|5} {2|6} 0 0 5 6', dot, ['width', 'height']),
  own: 'plain',
  'own.android': `<svg width="7" height="7">${dot}</svg>`,
  'own.ios': 'another',
};

const svg = (canvas: string, root: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${canvas}><${root} fill-rule="evenodd">${dot}</g></svg>`;
const usual = 'width="44" height="44"';

it.each<[string, Partial<SvgIconProps>, string | null]>([
  ['line', {}, svg(usual, 'g fill="none"')],
  [
    'line',
    { fill: 'white', width: 20, viewBox: '0 0 3 15' },
    svg('width="20" height="44" viewBox="0 0 3 15"', 'g fill="white"'),
  ],
  ['framed', { defaultViewBox: '0 0 1 1' }, svg(`${usual} viewBox="0 0 9 9"`, 'g fill="none"')],
  [
    'line',
    { dPaths: '<path d=\\"M1 1\\" transform="scale(2)"/>' },
    svg(usual, 'g fill="none" d="M1 1" transform="scale(2)"'),
  ],
  ['text', { svgType: 'xml', fill: 'white', width: 90 }, svgs.text],
  ['colored', { svgType: 'xml', colors: { colorA: 'green' } }, svgs.colored('green')],
  ['sized', { svgType: 'xml', width: 30, height: 40 }, svgs.sized('30', '40')],
  ['own', { svgType: 'xml' }, svgs['own.android']],
  ['missing', {}, null],
  ['constructor', {}, null],
  ['', {}, null],
])('draws "%s" with %j', (name, props, expected) => {
  const drawn = draw(<SvgIcon name={name} svgs={svgs} {...props} />).toJSON();
  expect(drawn).toEqual(expected && draw(<SvgMarkup xml={expected} />).toJSON());
});
