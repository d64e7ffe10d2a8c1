import type { FlowState, Scene } from '../../store/records';

type Routing = NonNullable<FlowState['routToScreen']>;

/**
 * Makes the functions that lead trips to their screens: one for each key, so that an unchanged entry keeps the same
 * function.
 */
export function routingsBy(route: (scene: Scene | undefined, key: number) => void) {
  const routings = new Map<number, Routing>();
  return (key: number): Routing => {
    const routing = routings.get(key) ?? ((scene) => route(scene, key));
    routings.set(key, routing);
    return routing;
  };
}
