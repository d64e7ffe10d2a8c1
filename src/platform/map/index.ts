export type * from './types';
export { MapView } from './phone/MapView';
export { Marker } from './phone/Marker';
export { Circle, Polygon, Polyline } from './phone/shapes';
