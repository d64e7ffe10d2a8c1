import { setColors, setColorsV2 } from '../src/core/palette';
import * as icons from '../src/icons';
import type { Icon, IconArgument, IconTable } from '../src/icons';

const NAVY = '#1F1F68';
const PINK = '#FF2A7F';
const ENLARGED = 84;
const CELL = 136;
/** How far a drawing may differ from its canvas or extent, as a share of that. Thin lines don't count. */
const TOLERANCE = 0.07;

/** The arguments for icons that don't take two colours. */
const SAMPLES: Record<string, IconArgument[]> = {
  'creditIcons.joker': [],
  'creditIcons.cara2a': [NAVY],
  'creditIcons.cara2b': [NAVY],
  'generalIcons.credit': [[PINK]],
  'generalIcons.info': [NAVY, PINK, 16, 16],
  'generalIcons.favoriteLocation': [],
  'appIcons.info': [NAVY, PINK, 16, 16],
  'appIcons.favoriteLocation': [],
  'appIcons.favoriteLocationEurope': [27, 27],
  'legacyIcons.tavroLogo': [],
  'legacyIcons.mirvoLogoSamll': [],
  'legacyIcons.loginLogoPrn': [],
  'legacyIcons.threeDotsVertical': [NAVY, 4, 13],
  'mapPinIcons.clusterSame': ['10+', NAVY],
  'mapPinIcons.clusterDiffrent': ['1000+'],
  'mapPinIcons.clusterDiffrentQrl': ['37'],
  'quickFilterIcons.a2bCarOld': [PINK, 'active'],
  'quickFilterIcons.a2bCar': [PINK, '#D71764', 'active'],
  'quickFilterIcons.moped': ['#9100E9', '#7D0EC0', 'active'],
  'tripIcons.threeDotsVertical': [NAVY, 4, 15],
  'tripIcons.whereAmIlocationPin': [],
  'tripIcons.blackWhereAmIlocationPin': [],
  'tripIcons.startClock': [],
  'tripIcons.endClock': [],
  'tripSearchIcons.whereAmIlocationPin': [],
  'tripSearchIcons.blackWhereAmIlocationPin': [],
  'tripSearchIcons.startClock': [],
  'tripSearchIcons.endClock': [],
};

const tables = Object.fromEntries(
  Object.entries(icons).filter(([, value]) => typeof value === 'object'),
) as unknown as Record<string, IconTable>;

/** The colour to show. Icons without one get it from their caller. */
const shown = (fill?: string | number) => (fill && fill !== 'none' ? fill : NAVY);

function markupOf(table: string, name: string, icon: Icon) {
  if (typeof icon === 'string') return icon;
  if (typeof icon === 'function') return icon(...(SAMPLES[`${table}.${name}`] ?? [NAVY, PINK]));
  const [, , width, height] = icon.extent.split(' ');
  return icons.drawElement(icon, { width, height, viewBox: icon.extent }, { fill: shown(icon.attributes.fill) });
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const SHAPES = 'path, rect, circle, ellipse, line, polyline, polygon, text, image';

/** The box around all shapes, their lines included, in the units of the picture's view box. */
function drawnBox(svg: SVGSVGElement): Box | undefined {
  const toPicture = svg.getScreenCTM()?.inverse();
  const boxes = [...svg.querySelectorAll<SVGGraphicsElement>(SHAPES)]
    .filter((shape) => !shape.closest('defs, clipPath, mask, [clip-path]'))
    .map((shape) => {
      const { x, y, width, height } = shape.getBBox();
      const { stroke, strokeWidth, fill } = getComputedStyle(shape);
      if (stroke === 'none' && fill === 'none') return undefined;
      const edge = stroke === 'none' ? 0 : parseFloat(strokeWidth) / 2;
      const matrix = toPicture?.multiply(shape.getScreenCTM() as DOMMatrix);
      const corners = [x - edge, x + width + edge].flatMap((left) =>
        [y - edge, y + height + edge].map((top) => new DOMPoint(left, top).matrixTransform(matrix)),
      );
      const [across, down] = [corners.map((corner) => corner.x), corners.map((corner) => corner.y)];
      return {
        left: Math.min(...across),
        top: Math.min(...down),
        right: Math.max(...across),
        bottom: Math.max(...down),
      };
    })
    .filter((box) => box !== undefined);
  if (!boxes.length) return undefined;
  return {
    left: Math.min(...boxes.map((box) => box.left)),
    top: Math.min(...boxes.map((box) => box.top)),
    right: Math.max(...boxes.map((box) => box.right)),
    bottom: Math.max(...boxes.map((box) => box.bottom)),
  };
}

function faultOf(icon: Icon, svg: SVGSVGElement): string | undefined {
  const box = drawnBox(svg);
  if (!box || box.right - box.left <= 0 || box.bottom - box.top < 0) return 'empty';
  const { x, y, width, height } = svg.viewBox.baseVal;
  if (!width || !height) return undefined;
  const over = [
    (x - box.left) / width,
    (y - box.top) / height,
    (box.right - x - width) / width,
    (box.bottom - y - height) / height,
  ];
  const found = [box.left, box.top, box.right - box.left, box.bottom - box.top]
    .map((side) => side.toFixed(1))
    .join(' ');
  if (Math.max(...over) > TOLERANCE) return `leaves its canvas: ${found}`;
  if (icons.isElementIcon(icon) && Math.min(...over) < -2 * TOLERANCE) return `misses its extent: ${found}`;
  return undefined;
}

const STYLE = `
  body { margin: 10px; background: #93a0b8; font: 11px sans-serif; color: #fff; }
  main { display: grid; grid-template-columns: repeat(8, 1fr); gap: 6px; }
  figure { margin: 0; padding: 5px; background: #8592ab; overflow: hidden; }
  figure.fault { outline: 3px solid red; }
  .pictures { display: flex; align-items: center; justify-content: space-around; gap: 4px; min-height: ${ENLARGED + 4}px; }
  .pictures svg { outline: 0.5px dashed #ffffff66; flex: none; }
  figcaption { text-align: center; white-space: nowrap; }`;

function draw(table: string, from: number, to: number): string[] {
  document.head.innerHTML = `<style>${STYLE}</style>`;
  document.body.innerHTML = '<main></main>';
  return Object.entries(tables[table])
    .slice(from, to)
    .flatMap(([name, icon]) => {
      const cell = document.createElement('figure');
      const markup = markupOf(table, name, icon).replace(/^[^<]*(<[?!][^>]*>\s*)*/, '');
      cell.innerHTML = `<div class="pictures">${markup}${markup}</div><figcaption>${name}</figcaption>`;
      document.querySelector('main')?.append(cell);
      const [real, enlarged] = cell.querySelectorAll('svg');
      const { width, height } = real.getBoundingClientRect();
      const scale = ENLARGED / Math.max(width, height);
      enlarged.setAttribute('width', String(width * scale));
      enlarged.setAttribute('height', String(height * scale));
      const fault = faultOf(icon, enlarged);
      cell.classList.toggle('fault', !!fault);
      if (width > CELL) real.remove();
      else if (width + ENLARGED > CELL) enlarged.remove();
      return fault ? [`${name} ${fault}`] : [];
    });
}

setColors();
setColorsV2();

Object.assign(window, {
  iconSheet: {
    draw,
    tables: Object.fromEntries(Object.entries(tables).map(([name, table]) => [name, Object.keys(table).length])),
  },
});
