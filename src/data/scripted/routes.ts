import { navigationRef } from '../../navigation/service';

interface Target {
  screen?: string;
  params?: object;
  [param: string]: unknown;
}

interface Payload {
  name?: string;
  params?: Target;
  routes?: { name: string }[];
}

/** A route as tests tell it: its name, after a dot that of the screen within, and the parameters if there are any. */
function toldAs({ name, params: { pop: _pop, ...target } = {} }: Payload) {
  const route = target.screen ? `${name}.${target.screen}` : name;
  const params = target.screen ? target.params : target;
  return params && Object.values(params).some((value) => value !== undefined) ? [route, params] : route;
}

/**
 * Stands for the navigation container where no screens are drawn. Tells each route that opens, "back", and "only X"
 * where everything else closes; the last one opened is the current scene.
 */
export function watchRoutes(tell: (route: unknown) => void) {
  let opened = 0;
  const route = (name: string) => ({ key: `${name} ${(opened += 1)}`, name });
  let open = [route('main')];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'canGoBack').mockImplementation(() => open.length > 1);
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => ({ key: 'root', routes: open }) as never);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => open[open.length - 1]);
  jest.spyOn(navigationRef, 'goBack').mockImplementation(() => {
    open.pop();
    tell('back');
  });
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { payload } = action as { payload?: Payload };
    if (payload?.routes) {
      open = [route(payload.routes[0].name)];
      tell(`only ${open[0].name}`);
    } else if (payload?.name) {
      open.push(route(payload.params?.screen ?? payload.name));
      tell(toldAs(payload));
    }
  });
}
