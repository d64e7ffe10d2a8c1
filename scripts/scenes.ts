import { regions } from '../sandbox/world/regions';
import { raised } from '../src/features/map/popups/raised';
import type { Action } from '../src/store';
import { GeneralActionTypes, LoginActionTypes, RideActionTypes, TripFlowActionTypes } from '../src/store/actionTypes';

export interface Scene {
  /** What happened before. */
  actions?: Action[];
  params?: object;
  /** The number of the marker that is pressed on the map then. */
  press?: number;
}

/** A one-way vehicle that waits for the customer, near the middle of the town. */
const held = (operator: string, vType = 1): Action => ({
  type: TripFlowActionTypes.TAVRO_STATE_CHANGE,
  payload: [
    {
      projectId: 5,
      reservationId: 1,
      carId: 1,
      vType,
      mainStatus: 0,
      secondaryStatus: 1,
      reservationDetails: {
        carDetails: {
          vType,
          carModel: 'Nerio E',
          licensePlate: '291-14-730',
          nickname: 'Rosa',
          carImageURL: `${operator}/sandbox/vehicles/1.svg`,
        },
        location: { fullAddressStart: 'Stone Street 12, Old Town' },
      },
      locationDetails: { location: { latitude: 32.0675, longitude: 34.7815 } },
    },
  ],
});

const damages = (operator: string): Action => {
  const data = [1, 2, 3].map((id) => ({ imageUrl: `${operator}/sandbox/damages/${id}.svg`, description: 'A dent' }));
  return { type: RideActionTypes.GET_DAMAGES_REPORT_SUCCESS_V2, data, dataWithoutPadningDamages: data };
};

/** Screens that show little when they are opened as they are. */
export const scenes = (operator: string): Record<string, Scene> => ({
  regionSelection: {
    actions: [{ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: false, regions } }],
  },
  verifyCodeLogin: {
    actions: [{ type: LoginActionTypes.UPDATE_PHONE_LOGIN_FORMS, phone: '+972501234567' }],
  },
  iamHereA2B: { actions: [held(operator)] },
  iamHereMoped: { actions: [held(operator, 2)] },
  iamHereScooter: { actions: [held(operator, 3)] },
  iamHereBicycle: { actions: [held(operator, 4)] },
  iamHereEbike: { actions: [held(operator, 5)] },
  allDamages: { actions: [damages(operator)] },
  addDamageDescription: { params: { image: { uri: `${operator}/sandbox/damages/1.svg` } } },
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
