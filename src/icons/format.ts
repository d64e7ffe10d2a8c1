import { colorsV2 } from '../core/palette';

/** What an icon can be handed: a colour, a size, a label or a state. */
export type IconArgument = string | number | boolean | readonly string[] | null | undefined;

/** Returns a whole picture as SVG text, drawn at the size written in it. */
export interface MarkupIcon {
  (...args: readonly IconArgument[]): string;
  /** Names of the parameters, where a renderer has to know them: compiled code has none to read. */
  readonly parameters?: readonly string[];
}

export type Attributes = Readonly<Record<string, string | number | undefined>>;

/** A drawing without a canvas: `drawElement` puts it on the caller's, in the caller's paint. */
export interface ElementIcon {
  readonly tag: 'g' | 'path';
  readonly attributes: Attributes;
  readonly children: string;
  /** Where the drawing lies, in its own units: x, y, width, height. */
  readonly extent: string;
}

export type Icon = string | MarkupIcon | ElementIcon;
export type IconTable = Readonly<Record<string, Icon>>;

export const isElementIcon = (icon: unknown): icon is ElementIcon =>
  typeof icon === 'object' && icon !== null && 'tag' in icon && 'children' in icon;

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

// The phones' SVG reader takes a backslash as an escape for the closing quote.
const escape = (value: unknown) =>
  String(value)
    .replace(/[&<>"']/g, (sign) => ENTITIES[sign])
    .replace(/\\/g, '&#92;');

type Lookup = (name: string) => unknown;

function valueOf(slot: string, lookup: Lookup): unknown {
  const [, name, rule, other] = /^([^=|]*)([=|]?)(.*)$/.exec(slot) ?? [];
  const given = name.startsWith('@') ? (colorsV2() as Record<string, unknown>)[name.slice(1)] : lookup(name);
  const value = Array.isArray(given) ? given[0] : given;
  const missing = value === undefined || value === null || (rule === '|' && !value);
  if (!missing) return value;
  return other?.startsWith('@') ? valueOf(other, lookup) : other;
}

/** A drawing is black where no colour is given. Lines have to say so themselves. */
const withoutValue = (attribute: string) => (attribute === ' stroke="' ? ' stroke="#000"' : '');

/**
 * Writes values into the places of a text, escaped:
 * `{1}` the first argument, `{1=red}` with a default, `{1|red}` also in place of an empty value or 0,
 * `{@text}` a colour of the current palette.
 */
function fillIn(text: string, lookup: Lookup): string {
  return text.replace(/( [\w:-]+=")?\{([^{}]*)\}("?)/g, (_, attribute = '', slot, quote) => {
    const value = valueOf(slot, lookup) ?? '';
    return attribute && quote && value === '' ? withoutValue(attribute) : attribute + escape(value) + quote;
  });
}

/**
 * A markup icon. `canvas` holds width and height, then the view box where it is another.
 * A body that depends on a state is a function that chooses the text for the given arguments.
 */
export function mark(
  canvas: string,
  body: string | ((...args: readonly IconArgument[]) => string),
  parameters?: readonly string[],
): MarkupIcon {
  const [width, height, ...viewBox] = canvas.split(' ');
  const root = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${
    viewBox.length ? viewBox.join(' ') : `0 0 ${width} ${height}`
  }">`;
  const icon = (...args: readonly IconArgument[]) =>
    fillIn(`${root}${typeof body === 'string' ? body : body(...args)}</svg>`, (name) => args[Number(name) - 1]);
  return parameters ? Object.assign(icon, { parameters }) : icon;
}

/** An element icon. `{fill}` in its body is the paint that the root gets, for lines drawn in that colour. */
export const tree = (extent: string, children: string, attributes: Attributes = {}): ElementIcon => ({
  tag: 'g',
  attributes,
  children,
  extent,
});

export interface Canvas {
  width?: string | number;
  height?: string | number;
  viewBox?: string;
}

/** An element icon as SVG text, on a canvas. `paint` (attributes as SVG writes them) replaces the root's own. */
export function drawElement(icon: ElementIcon, canvas: Canvas, paint: Attributes = {}): string {
  const attributes = { ...icon.attributes, ...paint };
  const write = (values: object) =>
    Object.entries(values)
      .filter(([, value]) => value !== undefined && value !== null && value !== '')
      .map(([name, value]) => ` ${name}="${escape(value)}"`)
      .join('');
  const children = fillIn(icon.children, (name) => (name === 'fill' ? attributes.fill : undefined));
  const root = `<${icon.tag}${write(attributes)}>${children}</${icon.tag}>`;
  return `<svg xmlns="http://www.w3.org/2000/svg"${write(canvas)}>${root}</svg>`;
}

/**
 * Gives the gradients and clips of a picture ids of their own. A browser looks ids up in the whole page and finds
 * nothing when the first picture with the id is hidden, so there each drawn picture needs its own `owner`.
 */
export const withOwnIds = (markup: string, owner: string): string =>
  markup.replace(/( id="|url\(#)([\w-]+)/g, `$1$2-${owner.replace(/[^\w-]/g, '')}`);
