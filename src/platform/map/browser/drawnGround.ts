import { type GeoJSONSource, Map as GroundMap } from 'maplibre-gl';
import 'maplibre-gl/dist/maplibre-gl.css';

import type { Coordinates } from '../../location';
import type { MapBounds, MapCamera, MapViewProps } from '../types';
import {
  boundsOf,
  type FitOptions,
  type Ground,
  type GroundEvents,
  type GroundShape,
  NEAREST_FIT,
  ZOOM_OFFSET,
} from './ground';
import { teachHebrew } from './hebrewNames';
import { isLabel, labelField, SHAPES, townStyle } from './townStyle';

const TRANSPARENT = 'transparent';

/** From farther off, the town would be a dot in an empty world. */
const FARTHEST = 7;

const pairOf = ({ latitude, longitude }: Coordinates): [number, number] => [longitude, latitude];
const boxOf = ({ southWest, northEast }: MapBounds): [[number, number], [number, number]] => [
  pairOf(southWest),
  pairOf(northEast),
];

export type GroundOptions = Pick<MapViewProps, 'initialRegion' | 'mapStyle' | 'language' | 'mapPadding'>;

/** The town, drawn by WebGL. Fails where the browser has none. */
export class DrawnGround implements Ground {
  readonly surface: HTMLElement;
  private readonly map: GroundMap;
  private shapes: GroundShape[] = [];
  private isRemoved = false;
  private language?: string | null;

  constructor(container: HTMLElement, options: GroundOptions, events: GroundEvents) {
    const { initialRegion, mapStyle, language, mapPadding } = options;
    teachHebrew();
    this.language = language;
    this.map = new GroundMap({
      container,
      style: townStyle(mapStyle, language),
      bounds: boxOf(boundsOf(initialRegion)),
      minZoom: FARTHEST,
      attributionControl: false,
      // The library's own way to follow the size takes a hidden page for a small one.
      trackResize: false,
      pitchWithRotate: false,
      touchPitch: false,
    });
    if (mapPadding) this.map.setPadding(mapPadding);
    this.surface = this.map.getCanvasContainer();
    this.map.once('style.load', () => {
      this.show();
      events.onReady();
    });
    this.map.on('move', events.onMove);
    this.map.on('moveend', events.onSettled);
    this.map.on('click', ({ point, lngLat }) => {
      const [hit] = this.map.queryRenderedFeatures(point, { layers: [`${SHAPES} areas`] });
      const press = hit && this.shapes[hit.properties.index]?.onPress;
      if (press) press();
      else events.onPress({ latitude: lngLat.lat, longitude: lngLat.lng });
    });
  }

  attitude = () => [this.map.getZoom(), this.map.getBearing(), this.map.getPitch()].join();

  pointOf = (place: Coordinates) => this.map.project(pairOf(place));

  bounds(): MapBounds {
    const bounds = this.map.getBounds();
    return {
      northEast: { latitude: bounds.getNorth(), longitude: bounds.getEast() },
      southWest: { latitude: bounds.getSouth(), longitude: bounds.getWest() },
    };
  }

  fit(bounds: MapBounds, { duration, padding }: FitOptions) {
    this.map.fitBounds(boxOf(bounds), { linear: true, duration, padding, maxZoom: NEAREST_FIT });
  }

  moveTo({ center, pitch, zoom }: MapCamera, duration: number) {
    this.map.easeTo({ center: pairOf(center), pitch, zoom: zoom - ZOOM_OFFSET, duration });
  }

  setGestures(allowed: boolean) {
    const { dragPan, scrollZoom, doubleClickZoom, touchZoomRotate, dragRotate, boxZoom, keyboard } = this.map;
    for (const gesture of [dragPan, scrollZoom, doubleClickZoom, touchZoomRotate, dragRotate, boxZoom, keyboard]) {
      if (allowed) gesture.enable();
      else gesture.disable();
    }
  }

  setLanguage(language?: string | null) {
    if (language === this.language) return;
    this.language = language;
    for (const id of this.map.getLayersOrder().filter(isLabel)) {
      this.map.setLayoutProperty(id, 'text-field', labelField(language));
    }
  }

  draw(shapes: GroundShape[]) {
    this.shapes = shapes;
    if (!this.isRemoved) this.show();
  }

  /** Puts the shapes into the map's style, once that has loaded. */
  private show() {
    this.map.getSource<GeoJSONSource>(SHAPES)?.setData({
      type: 'FeatureCollection',
      features: this.shapes.map(({ geometry, strokeColor, strokeWidth = 1, fillColor }, index) => ({
        type: 'Feature',
        geometry,
        properties: { index, strokeColor: strokeColor ?? '#000000', strokeWidth, fillColor: fillColor ?? TRANSPARENT },
      })),
    });
  }

  resize() {
    this.map.resize();
  }

  remove() {
    this.isRemoved = true;
    this.map.remove();
  }
}
