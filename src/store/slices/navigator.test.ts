import { ROUTE_FOCUS } from '../actionTypes';
import { SceneReducer } from './navigator';

it('knows the route before the current one, also when a screen is only refreshed', () => {
  let state = SceneReducer(undefined, { type: 'start' });
  const history = ['main', 'myRidesTabs', 'myRidesTabs', 'main'].map((currentRouteName) => {
    state = SceneReducer(state, { type: ROUTE_FOCUS, payload: { currentRouteName } });
    return [state.prevScene, state.scene];
  });

  expect(history).toEqual([
    ['main', 'main'],
    ['main', 'myRidesTabs'],
    ['myRidesTabs', 'myRidesTabs'],
    ['myRidesTabs', 'main'],
  ]);
});
