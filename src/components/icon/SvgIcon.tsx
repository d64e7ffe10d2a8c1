import type { StyleProp, ViewStyle } from 'react-native';

import { svgUtils } from '../../core/utils';
import { drawElement, type ElementIcon, type Icon, isElementIcon, type MarkupIcon } from '../../icons';
import { platformName } from '../../platform/device';
import { SvgMarkup } from './SvgMarkup';

export interface IconColors {
  colorA?: string;
  colorB?: string;
  colorC?: string;
}

interface IconRecord {
  svg: ElementIcon;
  viewBox?: string;
}

export type IconSource = Readonly<Record<string, Icon | IconRecord>>;

type Size = string | number;

export interface SvgIconProps {
  name?: string;
  svgs: IconSource;
  /** "xml" for pictures in markup. It may be left out: the table's entry tells how to draw it. */
  svgType?: string | null;
  /** The colours for a picture in markup. */
  colors?: IconColors | null;
  width?: Size;
  height?: Size;
  viewBox?: string;
  defaultViewBox?: string;
  fill?: string;
  fillRule?: string;
  stroke?: string;
  strokeWidth?: Size;
  /** SVG text whose first path data and transform replace the drawing's own. */
  dPaths?: string;
  style?: StyleProp<ViewStyle>;
  supportRtl?: boolean;
}

const own = (table: IconSource, key: string) =>
  Object.prototype.hasOwnProperty.call(table, key) ? table[key] : undefined;

function draw(icon: MarkupIcon, { colors, width, height }: SvgIconProps) {
  if (colors) return icon(colors.colorA, colors.colorB, colors.colorC);
  const takesSize = platformName !== 'ios' && icon.parameters?.includes('width') && icon.parameters.includes('height');
  return takesSize ? icon(String(width), String(height)) : icon();
}

/** Draws the icon that a table holds under a name; a name that the table lacks draws nothing. */
export function SvgIcon({ width = '44', height = '44', fill = 'none', fillRule = 'evenodd', ...props }: SvgIconProps) {
  const { name, svgs, viewBox, defaultViewBox, stroke, strokeWidth, dPaths, style } = props;
  const entry = name ? (own(svgs, `${name}.${platformName}`) ?? own(svgs, name)) : undefined;
  if (!entry) return null;
  if (typeof entry === 'string') return <SvgMarkup xml={entry} />;
  if (typeof entry === 'function') return <SvgMarkup xml={draw(entry, { ...props, width, height })} />;

  const root = isElementIcon(entry) ? entry : entry.svg;
  const ownViewBox = isElementIcon(entry) ? undefined : entry.viewBox;
  const paint = {
    fill,
    'fill-rule': fillRule,
    stroke,
    'stroke-width': strokeWidth || undefined,
    ...(dPaths && {
      d: svgUtils.dPathExtract(dPaths) ?? undefined,
      transform: svgUtils.transformExtract(dPaths) ?? undefined,
    }),
  };
  const canvas = { width, height, viewBox: viewBox || ownViewBox || defaultViewBox };
  return <SvgMarkup xml={drawElement(root, canvas, paint)} style={style} />;
}
