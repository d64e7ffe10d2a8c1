export { setSelectedMarker, setSelectedPolygon } from './selectedOnMap';
