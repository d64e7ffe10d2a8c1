export * from './actions';
export { BottomSlide, type BottomSlideHandle } from './BottomSlide';
export { CenterIcon } from './CenterIcon';
export { markerToGeoJSONFeature, numberInCluster } from './clustering';
export {
  navigateToLocation,
  type ParkingSheetHandle,
  renderParkings,
  renderPolygons,
  renderSingleParking,
} from './layers/DrivingMapUtils';
export { ParkingMarkers } from './layers/ParkingMarkers';
export { Polygons } from './layers/Polygons';
export { validatePolygon } from './layers/validatePolygon';
export { mapStyle } from './mapStyle';
export { CarMarker } from './markers/CarMarker';
export { CarMarkerQrl } from './markers/CarMarkerQrl';
export type { CardSheetHandle } from './types';
export { V2Map } from './V2Map';
export { colorByVtype, parkingColorsEurope, polygonColorEurope } from './vehicleTypeColors';
