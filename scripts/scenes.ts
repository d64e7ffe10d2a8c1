import { regions } from '../sandbox/world/regions';
import { raised } from '../src/features/map/popups/raised';
import type { Action } from '../src/store';
import { GeneralActionTypes, LoginActionTypes } from '../src/store/actionTypes';

export interface Scene {
  /** What happened before. */
  actions?: Action[];
  params?: object;
  /** The number of the marker that is pressed on the map then. */
  press?: number;
}

/** Screens that show little when they are opened as they are. */
export const scenes = (operator: string): Record<string, Scene> => ({
  regionSelection: {
    actions: [{ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: false, regions } }],
  },
  verifyCodeLogin: {
    actions: [{ type: LoginActionTypes.UPDATE_PHONE_LOGIN_FORMS, phone: '+972501234567' }],
  },
  webViewPage: { params: { link: `${operator}/sandbox/vehicles/1.svg`, title: 'Tavro' } },
});

/** The popups that lie over any screen, by what raises them. */
export const popups = Object.entries(raised).map(([name, action]) => ({
  file: `popup-${name}`,
  route: 'main',
  actions: [action],
}));

/** The cards of two vehicles that stand near the customer. */
export const cards = [
  { file: 'card-oneWay', route: 'main', press: 1156 },
  { file: 'card-roundTrip', route: 'main', press: 433 },
];
