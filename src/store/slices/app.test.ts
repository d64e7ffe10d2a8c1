import { GeneralActionTypes as General } from '../actionTypes';
import type { Action } from '../slice';
import { mainReducer } from './app';

const after = (...actions: Action[]) => actions.reduce(mainReducer, mainReducer(undefined, { type: 'start' }));

const failed = { type: General.ADMIN_DATA_FAIL };
const tabs = (oneWay: boolean, roundTrip: boolean) => ({
  type: General.SET_TABS_ACCORDING_TO_ADMIN_SERVICES,
  oneWay,
  roundTrip,
});

it.each([
  ['a failure of unknown kind', [failed], { connectionError: true, connectionErrorType: 'general' }],
  ['a time-out', [{ ...failed, errorType: 'timeout' }], { connectionErrorType: 'timeout' }],
  ['a later success', [failed, { type: General.DISABLE_SPLASH_CONNECTION_ERROR_POPUP }], { connectionError: false }],
  [
    'a lost position after the customer went on without one',
    [{ type: General.TOOGLE_LOCATIONIS_DISABLE }, { type: General.GET_DEVICE_LOCATION_ERROR }],
    { gpsError: true, locationIsDisable: false },
  ],
  [
    'the popup about the position closed',
    [{ type: General.GET_DEVICE_LOCATION_ERROR }, { type: General.GPS_ERROR_OCCURRED }],
    { gpsError: false },
  ],
  [
    'regions to choose from',
    [{ type: General.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: true, regions: [{ id: 3 }] } }],
    { regions: [{ id: 3 }], showSelectYourReigonPopup: false },
  ],
  ['one-way trips only', [tabs(true, false)], { isShortTripSelected: true, isShowTabs: false }],
  ['round trips only', [tabs(false, true)], { isShortTripSelected: false, isShowTabs: false }],
  [
    'a link that names a screen, then one that names only a path',
    [
      { type: General.SET_DEEP_LINK_SCREEN, deepLinkScreen: 'invitation', params: { customerToken: 'c' } },
      { type: General.SET_DEEP_LINK_PATH, path: 'settings' },
    ],
    { deepLink: 'settings', deepLinkScreen: 'invitation', deepLinkParams: { customerToken: 'c' } },
  ],
])('knows %s', (_what, actions, expected) => {
  expect(after(...actions)).toMatchObject(expected);
});
