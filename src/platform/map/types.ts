import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { Coordinates } from '../location';

export interface MapRegion extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The visible part of the map by its corners. */
export interface MapBounds {
  northEast: Coordinates;
  southWest: Coordinates;
}

/** Phones read either the height in metres or the zoom, so always give both. */
export interface MapCamera {
  center: Coordinates;
  pitch: number;
  altitude: number;
  zoom: number;
}

export interface Edges {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** A rule of a map style; of all that match a feature and an element, the last one wins. */
export interface MapStyleRule {
  featureType?: string;
  elementType: string;
  stylers: { visibility?: string; color?: string }[];
}

export interface MapHandle {
  /** What is visible now. Ask only after the map has reported ready. */
  getMapBoundaries(): Promise<MapBounds>;
  animateToRegion(region: MapRegion, duration?: number): void;
  animateCamera(camera: MapCamera, options: { duration: number }): void;
  /** Negative padding moves the places beyond the middle. */
  fitToCoordinates(places: Coordinates[], options: { edgePadding: Edges; animated: boolean }): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  /** Without one the map has its usual colours. */
  mapStyle?: MapStyleRule[];
  /** The language of the names on the ground, where the map doesn't take the phone's. */
  language?: string | null;
  mapPadding?: Edges;
  showsUserLocation?: boolean;
  /** False keeps the map still under the customer's fingers. */
  gestures?: boolean;
  onMapReady?: () => void;
  /** Called at each step of a movement. */
  onRegionChange?: (region: MapRegion) => void;
  /** Called when a movement has come to rest, and once for the first view. */
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** Called for presses on the bare map only. */
  onPress?: (place: Coordinates) => void;
  children?: ReactNode;
}

/** Shows a picture (`image` or `svg`) with its tip on the place, or any other view with its middle there. */
export interface MarkerProps {
  coordinate: Coordinates;
  image?: ImageSourcePropType;
  svg?: string;
  children?: ReactNode;
  /** Lays a picture with its middle on the place. */
  isCentered?: boolean;
  zIndex?: number;
  /** Called for presses on the marker, which the map then doesn't hear of. */
  onPress?: () => void;
  /** What a screen reader says. */
  label?: string;
  /** For a marker whose own view changes while it is shown. It costs a redraw with every frame. */
  tracksViewChanges?: boolean;
  testID?: string;
}

interface Outline {
  strokeColor?: string;
  strokeWidth?: number;
}

export interface PolygonProps extends Outline {
  coordinates: Coordinates[];
  holes?: Coordinates[][];
  fillColor?: string;
  /** Takes presses, so that the map doesn't hear of them. */
  tappable?: boolean;
  onPress?: () => void;
}

export interface PolylineProps extends Outline {
  coordinates: Coordinates[];
}

export interface CircleProps extends Outline {
  center: Coordinates;
  /** In metres. */
  radius: number;
  fillColor?: string;
}
