import type { Coordinates } from '../../location';
import type { Edges, MapBounds, MapCamera, MapRegion } from '../types';

export interface Point {
  x: number;
  y: number;
}

export interface GroundEvents {
  onReady(): void;
  onMove(): void;
  onSettled(): void;
  onPress(place: Coordinates): void;
}

export interface FitOptions {
  duration: number;
  padding?: Edges;
}

/** What lies under the markers, and the camera over it. */
export interface Ground {
  /** The element that holds the markers. */
  readonly surface: HTMLElement;
  /** Zoom, turn and tilt in one text. While it stays the same, a movement only shifts the picture. */
  attitude(): string;
  pointOf(place: Coordinates): Point;
  bounds(): MapBounds;
  fit(bounds: MapBounds, options: FitOptions): void;
  moveTo(camera: MapCamera, duration: number): void;
  setGestures(allowed: boolean): void;
  setLanguage(language?: string | null): void;
  /** Draws these polygons and lines in place of the last ones. */
  draw(shapes: GroundShape[]): void;
  resize(): void;
  remove(): void;
}

export interface GroundShape {
  geometry: GeoJSON.Polygon | GeoJSON.LineString;
  strokeColor?: string;
  strokeWidth?: number;
  fillColor?: string;
  /** Takes the press, so that the map doesn't hear of it. */
  onPress?: () => void;
}

/** Phones count zoom in tiles of 256 points, the browser's map in tiles of 512. */
export const ZOOM_OFFSET = 1;

/** The zoom for a single place, which has no size to fit. */
export const NEAREST_FIT = 17;

export const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): MapBounds => ({
  northEast: { latitude: latitude + latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 },
  southWest: { latitude: latitude - latitudeDelta / 2, longitude: longitude - longitudeDelta / 2 },
});

export const regionOf = ({ northEast, southWest }: MapBounds): MapRegion => ({
  latitude: (northEast.latitude + southWest.latitude) / 2,
  longitude: (northEast.longitude + southWest.longitude) / 2,
  latitudeDelta: northEast.latitude - southWest.latitude,
  longitudeDelta: northEast.longitude - southWest.longitude,
});
