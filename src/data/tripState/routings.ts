import type { FlowState, Scene } from '../../store/records';

type Routing = NonNullable<FlowState['routToScreen']>;

/** The ways of trips to their screens: one function for each key, so that an unchanged entry keeps its own. */
export function routingsBy(route: (scene: Scene | undefined, key: number) => void) {
  const routings = new Map<number, Routing>();
  return (key: number): Routing => {
    const routing = routings.get(key) ?? ((scene) => route(scene, key));
    routings.set(key, routing);
    return routing;
  };
}
