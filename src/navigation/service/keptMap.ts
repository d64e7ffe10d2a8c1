import { DrawerRouter, TabRouter, type NavigationState, type PartialState } from '@react-navigation/native';

type PartState = PartialState<NavigationState>;
type Route = PartState['routes'][number];

const MAP = ['main', 'HomeTabs', 'main'];
const routers = { drawer: DrawerRouter({}), tab: TabRouter({}) };

function kept(state: NavigationState | PartState | undefined, [name, ...rest]: string[]): Route | undefined {
  const route = state?.routes.findLast((one) => one.name === name);
  if (!route) return undefined;
  const below = rest.length ? kept(route.state, rest) : undefined;
  if (!below || !route.state) return { name, key: route.key };
  // The container reads a nested state at once only when it is complete.
  const { type, routeNames = [] } = route.state as NavigationState;
  const complete = routers[type as keyof typeof routers].getRehydratedState(
    { routes: [below] },
    { routeNames, routeParamList: {}, routeGetIdList: {} },
  );
  return { name, key: route.key, state: complete as unknown as PartState };
}

/**
 * The root route of an open map with nothing but the map in it. Its keys stay, so that a reset leaves
 * the map, its tabs and the menu panel mounted, and the menu can open in the same moment.
 */
export const keptMap = (root: NavigationState) => kept(root, MAP);
