import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { wait } from '../../platform/wait';
import { keptMap } from './keptMap';

/** The one navigation container. Until it is ready, every request below is dropped. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** `navigate` for a name that is known only at run time. */
export function open(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  const target = params && 'screen' in params ? { ...params, pop: true } : params;
  navigationRef.dispatch(CommonActions.navigate(name, target, { pop: true }));
}

/** Opens a screen within a stack: "longReg.personalDetailsLong". */
export function jump(path: string, params?: object) {
  const [stack, screen] = path.split('.');
  if (screen === undefined) open(path, params);
  else open(stack, { screen, params: { ...params } });
}

/** The name of the innermost screen that is shown. */
export const currentScene = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Whether the side menu lies over the page. Its navigator notes that among the pages that it has shown. */
function isMenuOpen() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const shown = (root?.routes[root.index]?.state?.history ?? []) as { type: string }[];
  return shown.some(({ type }) => type === 'drawer');
}

/**
 * For an answer that opens a page: the returned function tells whether the customer is still where she has asked for it,
 * in the menu or on the page.
 */
export function stayingHere() {
  const place = () => [currentScene(), isMenuOpen()].join();
  const asked = place();
  return () => place() === asked;
}

const keysIn = (state?: NavigationState | PartialState<NavigationState>): (string | undefined)[] =>
  state?.routes.flatMap((route) => [route.key, ...keysIn(route.state)]) ?? [];

/** Like `stayingHere`, for whoever may go back: the page that is shown has to be one of those that are open now. */
export function stayingOrBack() {
  const open = navigationRef.isReady() ? keysIn(navigationRef.getRootState()) : [];
  return () => open.includes(navigationRef.getCurrentRoute()?.key);
}

export function pop() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Drops everything that is open for one route. A map that is drawn already stays as it is. */
export function reset(name = 'main') {
  const root = navigationRef.isReady() && navigationRef.getRootState();
  if (!root) return;
  const route = (name === 'main' && keptMap(root)) || { name };
  navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [route] }), target: root.key });
}

const FRAME = 20;
const FRAMES = 50;

/** Waits until the navigators below the open root route are there: before that, none of their screens can be opened. */
export async function untilDrawn() {
  for (let frame = 0; frame < FRAMES; frame += 1) {
    const root = navigationRef.isReady() && navigationRef.getRootState();
    if (root && root.routes[root.index].state) return;
    await wait(FRAME);
  }
}
