import type { MapStyleRule } from '../types';

const covers = (wide: string | undefined, narrow: string) =>
  !wide || wide === 'all' || wide === narrow || narrow.startsWith(`${wide}.`);

/** The colour that a style gives an element of a feature: of all rules that cover both, the last one wins. */
export function colorIn(rules: MapStyleRule[], feature: string, element: string) {
  let color: string | undefined;
  for (const { featureType, elementType, stylers } of rules) {
    if (!covers(featureType, feature) || !covers(elementType, element)) continue;
    for (const styler of stylers) color = styler.color ?? color;
  }
  return color;
}

const paint = (featureType: string | undefined, elementType: string, color: string): MapStyleRule => ({
  featureType,
  elementType,
  stylers: [{ color }],
});

/** The map as it looks without a style of the app's own. */
export const usualLook: MapStyleRule[] = [
  paint(undefined, 'geometry', '#f3f1ec'),
  paint(undefined, 'labels.text.fill', '#5f6368'),
  paint(undefined, 'labels.text.stroke', '#ffffff'),
  paint('poi.park', 'geometry', '#cfe9c6'),
  paint('poi.park', 'labels.text.fill', '#5b8a55'),
  paint('landscape.beach', 'geometry', '#f5ebc8'),
  paint('road', 'geometry', '#ffffff'),
  paint('road.highway', 'geometry', '#f8dd9c'),
  paint('transit.line', 'geometry', '#dcdad5'),
  paint('water', 'geometry', '#a6d3f0'),
  paint('water', 'labels.text.fill', '#4c7fa6'),
];

/** Darkens "#rrggbb" by a share of itself. */
export const darker = (color: string, share: number) =>
  '#' +
  [1, 3, 5]
    .map((start) => Math.round(parseInt(color.slice(start, start + 2), 16) * (1 - share)))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('');
