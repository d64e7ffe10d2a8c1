export { VehicleCardDetailsBox } from './blocks/VehicleCardDetailsBox';
export { ReserveA2AButton } from './buttons/ReserveA2AButton';
export { A2AVehicleCardSheet } from './sheets/A2AVehicleCardSheet';
export { SlidersMainMap } from './SlidersMainMap';
