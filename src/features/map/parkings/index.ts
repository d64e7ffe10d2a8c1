export { ParkingBottomSlide } from './ParkingBottomSlide';
export { ParkingSlider, SHEET_HEIGHT } from './ParkingSlider';
export { ParkingToggle } from './ParkingToggle';
export { ToolTipMarkers } from './ToolTipMarkers';
