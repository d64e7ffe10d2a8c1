import { Actions } from '../navigation/service';
import { dispatch, type StoreAction } from '../store';

/** What should happen in the app first, and the route to open. */
interface Scene {
  actions?: StoreAction[];
  name: string;
  params?: object;
}

/** Lets whoever looks at the app from outside the page open any route, in any state. */
addEventListener('openroute', (event) => {
  const { actions = [], name, params } = (event as CustomEvent<Scene>).detail;
  actions.forEach((action) => dispatch(action));
  if (name.includes('.')) Actions.jump(name, params);
  else Actions.navigateTo(name, params);
});
