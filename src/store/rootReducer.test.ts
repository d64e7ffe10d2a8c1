import {
  DbActionTypes,
  GeneralActionTypes,
  GlobalActionTypes,
  LoginActionTypes,
  ROUTE_FOCUS,
  TripFlowActionTypes,
  UserLocationActionTypes,
} from './actionTypes';
import { rootReducer } from './rootReducer';

const fresh = rootReducer(undefined, { type: 'start' });

const used = [
  { type: DbActionTypes.USER_UPDATE, users: [], user: { personal: { customerToken: 'c1' } } },
  { type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage: 'he' },
  { type: GeneralActionTypes.ADD_TO_DEV_COUNTER },
  { type: LoginActionTypes.LOGIN_PRESSED },
  { type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId: 1 }] },
  { type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { settings: {}, translations: {} } },
  { type: ROUTE_FOCUS, payload: { previousRouteName: 'Splash', currentRouteName: 'main' } },
  { type: UserLocationActionTypes.USER_LOCATION_CHANGE, payload: { lat: 1, lng: 2 } },
  { type: GeneralActionTypes.GET_CREDITCARDS, user: {} },
  { type: GeneralActionTypes.IS_POLYGON_SHOWN },
  {
    type: GeneralActionTypes.SET_QUICK_FILTER_BOOL,
    a2aCars: false,
    a2bCars: true,
    mopeds: true,
    scooters: true,
    bikes: true,
  },
].reduce(rootReducer, fresh);

const sameAs = (state: object, other: object) =>
  Object.entries(state).flatMap(([key, slice]) => (slice === Object(other)[key] ? [key] : []));

it('forgets everything on logout', () => {
  const after = rootReducer(used, { type: GlobalActionTypes.USER_LOGOUT });
  expect(sameAs(after, fresh)).toEqual(Object.keys(fresh));
});

it('keeps for the next member what is not the last one’s', () => {
  const after = rootReducer(used, { type: GlobalActionTypes.USER_SWITCHED });
  const kept = [
    'db',
    'admin',
    'navigator',
    'mainReducer',
    'location',
    'paymentSettings',
    'v2MapReducer',
    'quickFiltersReducer',
  ];
  expect(sameAs(after, used)).toEqual(expect.arrayContaining(kept));
  // A slice that never changed has nothing to lose.
  expect(sameAs(fresh, used)).not.toEqual(expect.arrayContaining([expect.stringMatching(`^(${kept.join('|')})$`)]));
  expect(sameAs(after, fresh)).toEqual(expect.arrayContaining(['menu', 'login', 'tavroStateManager']));
  expect(after.db).not.toBe(fresh.db);
});

it('stays the same record when no slice changes', () => {
  expect(rootReducer(used, { type: 'unknown' })).toBe(used);
});
