export { ParkingBottomSlide } from './ParkingBottomSlide';
export { ParkingSlider } from './ParkingSlider';
export { ParkingToggle } from './ParkingToggle';
export { ToolTipMarkers } from './ToolTipMarkers';
