import { Actions } from '../navigation/service';

/** Lets whoever looks at the app from outside the page open any route: `{ name, params }`. */
addEventListener('openroute', (event) => {
  const { name, params } = (event as CustomEvent<{ name: string; params?: object }>).detail;
  Actions.navigateTo(name, params);
});
