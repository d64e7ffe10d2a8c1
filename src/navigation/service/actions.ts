import { CommonActions, DrawerActions } from '@react-navigation/native';

import { currentScene, jump, navigationRef, open, pop, reset } from './container';
import { navigateToNestedScreen } from './nestedScreens';

interface RouteCallParams {
  /** "reset" opens the map, whatever route the call names. */
  type?: string;
  /** Leaves the current screen before the new one opens. */
  isBleUseScreen?: boolean;
  /** The side menu opened the screen, and opens again behind it. */
  gotFromMenu?: boolean;
}

const operations = {
  currentScene,
  pop: () => pop(),
  jump,
  push: jump,

  drawerOpen() {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.openDrawer());
  },

  /** Draws the current screen again. */
  refresh(_params?: object) {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.setParams({ key: Math.random() }));
  },

  /** `Actions.X(params)` for a route whose name is known only at run time. */
  navigateTo(name: string, params?: object) {
    const { type, isBleUseScreen }: RouteCallParams = params ?? {};
    if (name === 'main' || type === 'reset') {
      reset();
      return;
    }
    const before = currentScene();
    try {
      if (isBleUseScreen === true) pop();
      open(name, params);
    } catch (error) {
      console.error('Error in navigateTo:', error);
    }
    if (currentScene() !== before || before === name) return;
    navigateToNestedScreen(name, params).then((found) => {
      if (!found) console.warn(`Screen ${name} not found in navigation tree.`);
    });
  },
};

/** Parameters by route name. The route table fills this in, from what the screens say they take. */
export interface RouteParams {
  main: object;
}

export type RouteName = keyof RouteParams;

/** Goes back to the route when it is open already, else opens it. A stack takes `screen` and its `params`. */
export const navigate = (name: RouteName, params?: object) => open(name, params);

type RouteCall<Params> = unknown extends Params
  ? (params?: object) => void
  : Partial<Params> extends Params
    ? (params?: Params & RouteCallParams) => void
    : (params: Params & RouteCallParams) => void;

type RouteCalls = { [Name in keyof RouteParams]: RouteCall<RouteParams[Name]> };

/**
 * Moves through the app by route name: `Actions.drivingA2B({ pinCode })`. Works from anywhere, also
 * outside components.
 */
export const Actions = new Proxy(operations as typeof operations & RouteCalls, {
  get(own, name) {
    // A promise that resolves with this object asks for `then`, and tools ask for symbols.
    if (typeof name === 'symbol' || name === 'then') return undefined;
    if (Object.prototype.hasOwnProperty.call(own, name)) return own[name as keyof typeof operations];
    return (params?: object) => own.navigateTo(name, params);
  },
});
