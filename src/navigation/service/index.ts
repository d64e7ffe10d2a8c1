export { Actions, type RouteName } from './actions';
export { jump, navigate, navigationRef, pop, reset, untilDrawn } from './container';
export { goBackMenu } from './goBackMenu';
export { findScreenPath, navigateToNestedScreen } from './nestedScreens';
export { fetchScreen, screenFiles } from './screenFiles';
