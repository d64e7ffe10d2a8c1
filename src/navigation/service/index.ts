export { Actions } from './actions';
export { jump, navigate, navigationRef, pop, reset } from './container';
export { goBackMenu } from './goBackMenu';
export { findScreenPath, navigateToNestedScreen } from './nestedScreens';
