export type * from './types';
export { MapView } from './browser/MapView';
export { Marker } from './browser/Marker';
export { Circle, Polygon, Polyline } from './browser/shapes';
