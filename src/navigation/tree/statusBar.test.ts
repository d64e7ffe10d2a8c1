import { legacy_createStore as createStore } from 'redux';

import { CITY_EDITION } from '../../core/editions';
import { scripted } from '../../platform/scripted';

it('can be read on green pages and on blue ones', async () => {
  Object.assign(scripted.device, { bundleId: CITY_EDITION });
  jest.resetModules();
  const { attachStore, dispatch, rootReducer, TripFlowActionTypes } = await import('../../store');
  const { getStatusBar } = await import('../../platform/statusBar');
  const { updateStatusBar } = await import('./statusBar');
  attachStore(createStore(rootReducer));
  const clockOn = (routeName: string) => {
    updateStatusBar({ routeName });
    return getStatusBar().content;
  };
  expect(['main', 'introTutorial', 'drivingA2A'].map(clockOn)).toEqual(['dark', 'dark', 'dark']);
  const rental = { projectId: 1, reservationId: 2, reservationDetails: { a2aMidTerm: true } };
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [rental] });
  expect(['iamHereA2A', 'drivingA2A'].map(clockOn)).toEqual(['light', 'light']);
});
