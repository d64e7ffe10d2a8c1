import { Actions } from '../navigation/service';
import { dispatch, type StoreAction } from '../store';

/** What should happen in the app first, and the route to open. */
export interface Scene {
  actions?: StoreAction[];
  name: string;
  params?: object;
}

/** Opens any route, in any state. */
export function openScene({ actions = [], name, params }: Scene) {
  actions.forEach((action) => dispatch(action));
  if (name.includes('.')) Actions.jump(name, params);
  else Actions.navigateTo(name, params);
}
