export { Actions, navigate, type RouteName } from './actions';
export { jump, navigationRef, pop, reset, stayingHere, stayingOrBack, untilDrawn } from './container';
export { goBackMenu } from './goBackMenu';
export { findScreenPath, navigateToNestedScreen, nestedScreens } from './nestedScreens';
export { fetchScreen, screenFiles } from './screenFiles';
