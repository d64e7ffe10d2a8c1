import { ROUTE_FOCUS } from '../actionTypes';
import { slice } from '../slice';

const initial = {
  /** The route focused last, and the one before it: an empty record until the first change of routes. */
  scene: '',
  prevScene: {} as string | Record<string, never>,
};

export const SceneReducer = slice(initial, {
  [ROUTE_FOCUS]: ({ scene }, { payload: { currentRouteName = '' } }) => ({
    scene: currentRouteName,
    prevScene: scene || currentRouteName,
  }),
});
