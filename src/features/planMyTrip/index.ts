export { centerMapToCurrentLocation, resetsearchA2ASingle } from './formActions';
export { saveA2AConsts } from './limits';
export { createDepartureTimeAndReturnValue, getReturnDate } from './returnTime';
export { searchA2aFromMap } from './searchFromMap';
