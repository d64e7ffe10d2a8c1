import type { ExpressionSpecification, FilterSpecification, LayerSpecification, StyleSpecification } from 'maplibre-gl';

import { sandboxAddress } from '../../sandboxAddress';
import type { MapStyleRule } from '../types';
import { colorIn, darker, usualLook } from './styleRules';

/** Drawn letter by letter with the page's own font, which has Latin and Hebrew. */
export const LABEL_FONT = 'Heebo-Regular';

const TOWN = 'town';
export const SHAPES = 'shapes';

const HEBREW = 'he';

/** In the town's data, places carry their Latin name and their Hebrew one. */
export const labelField = (language?: string | null): ExpressionSpecification =>
  language === HEBREW ? ['coalesce', ['get', HEBREW], ['get', 'name']] : ['get', 'name'];

const ofKind = (...kinds: string[]): FilterSpecification => ['in', ['get', 'kind'], ['literal', kinds]];

/** Small parks show their names only when the map is near. */
const byRank: FilterSpecification = ['<=', ['coalesce', ['get', 'rank'], 1], ['step', ['zoom'], 1, 13, 2, 14, 3]];

const byZoom = (...stops: number[]): ExpressionSpecification => [
  'interpolate',
  ['exponential', 1.5],
  ['zoom'],
  ...stops,
];

/** Widths in points at zoom 13, 15 and 17. */
const roadWidths = { local: [1, 4, 13], street: [2, 6, 18], arterial: [3, 9, 25], highway: [5, 12, 31] } as const;
type Road = keyof typeof roadWidths;
const ZOOMS = [13, 15, 17];
const EDGES = [0.6, 1.2, 2];

const roadWidth = (road: Road, withEdge: boolean) =>
  byZoom(...ZOOMS.flatMap((zoom, index) => [zoom, roadWidths[road][index] + (withEdge ? EDGES[index] : 0)]));

const area = (id: string, kinds: string[], color: string, minzoom = 0): LayerSpecification => ({
  id,
  type: 'fill',
  source: TOWN,
  minzoom,
  filter: ofKind(...kinds),
  paint: { 'fill-color': color, 'fill-antialias': id !== 'buildings' },
});

const lineOf = (id: string, kind: string, color: string, width: ExpressionSpecification): LayerSpecification => ({
  id,
  type: 'line',
  source: TOWN,
  filter: ofKind(kind),
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
});

interface Lettering {
  color: string;
  halo: string;
  size: number;
  minzoom: number;
  maxzoom?: number;
  spacing?: number;
  along?: boolean;
}

export const isLabel = (id: string) => id.startsWith('names ');

function names(kind: string, language: string | null | undefined, look: Lettering): LayerSpecification {
  const { color, halo, size, minzoom, maxzoom = 24, spacing = 0, along = false } = look;
  return {
    id: `names ${kind}`,
    type: 'symbol',
    source: TOWN,
    minzoom,
    maxzoom,
    filter: ['all', ofKind(kind), byRank] as FilterSpecification,
    layout: {
      'text-field': labelField(language),
      'text-font': [LABEL_FONT],
      'text-size': size,
      'text-letter-spacing': spacing,
      'text-max-width': 8,
      'symbol-placement': along ? 'line' : 'point',
      'symbol-spacing': 280,
      'symbol-sort-key': ['coalesce', ['get', 'rank'], 1],
    },
    paint: { 'text-color': color, 'text-halo-color': halo, 'text-halo-width': 1.4 },
  };
}

/** The local operator's town, drawn by a map style's rules. What the app draws lies under the names. */
export function townStyle(rules: MapStyleRule[] = usualLook, language?: string | null): StyleSpecification {
  const geometry = (feature: string) => colorIn(rules, feature, 'geometry.fill') ?? '#ffffff';
  const land = geometry('landscape');
  const lettering = (feature: string, size: number, minzoom: number, rest: Partial<Lettering> = {}): Lettering => ({
    color: colorIn(rules, feature, 'labels.text.fill') ?? '#616161',
    halo: colorIn(rules, feature, 'labels.text.stroke') ?? '#ffffff',
    size,
    minzoom,
    ...rest,
  });
  const road = (kind: Road, feature: string, edge: number) => [
    lineOf(`${kind} edges`, kind, darker(land, edge), roadWidth(kind, true)),
    lineOf(kind, kind, geometry(feature), roadWidth(kind, false)),
  ];
  const along = { along: true };

  return {
    version: 8,
    sources: {
      [TOWN]: { type: 'geojson', data: `${sandboxAddress}/sandbox/town.geojson`, maxzoom: 16 },
      [SHAPES]: { type: 'geojson', data: { type: 'FeatureCollection', features: [] }, tolerance: 0.1 },
    },
    layers: [
      { id: 'land', type: 'background', paint: { 'background-color': land } },
      area('buildings', ['building'], darker(land, 0.035), 14),
      ...road('local', 'road.local', 0.07),
      area('parks', ['park', 'bank'], geometry('poi.park')),
      area('beaches', ['beach'], geometry('landscape.beach')),
      lineOf('paths', 'path', darker(geometry('poi.park'), -0.05), byZoom(13, 0.5, 17, 4)),
      area('waters', ['pond', 'water'], geometry('water')),
      ...road('street', 'road.local', 0.07),
      lineOf('rail', 'rail', geometry('transit.line'), byZoom(13, 1, 17, 5)),
      ...road('arterial', 'road.arterial', 0.1),
      ...road('highway', 'road.highway', 0.1),
      {
        id: `${SHAPES} areas`,
        type: 'fill',
        source: SHAPES,
        filter: ['==', ['geometry-type'], 'Polygon'],
        paint: { 'fill-color': ['get', 'fillColor'] },
      },
      {
        id: `${SHAPES} lines`,
        type: 'line',
        source: SHAPES,
        paint: { 'line-color': ['get', 'strokeColor'], 'line-width': ['get', 'strokeWidth'] },
      },
      names('local', language, lettering('road.local', 10.5, 14.4, along)),
      names('street', language, lettering('road.arterial', 11, 13.2, along)),
      names('arterial', language, lettering('road.arterial', 11.5, 12.5, along)),
      names('highway', language, lettering('road.highway', 11.5, 11, along)),
      names('park', language, lettering('poi.park', 11, 12.5)),
      names('river', language, lettering('water', 12, 12, { along: true, spacing: 0.15 })),
      names('sea', language, lettering('water', 14, 10, { spacing: 0.1 })),
      names('district', language, lettering('administrative.neighborhood', 12.5, 11, { maxzoom: 15.5, spacing: 0.04 })),
      names('city', language, lettering('administrative.locality', 15, 7, { maxzoom: 11 })),
    ],
  };
}
