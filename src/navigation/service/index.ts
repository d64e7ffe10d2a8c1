export { Actions, type RouteName } from './actions';
export { jump, navigate, navigationRef, pop, reset, untilDrawn } from './container';
export { goBackMenu } from './goBackMenu';
export { findScreenPath, navigateToNestedScreen, nestedScreens } from './nestedScreens';
export { fetchScreen, screenFiles } from './screenFiles';
