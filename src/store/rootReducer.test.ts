import {
  DbActionTypes,
  GeneralActionTypes,
  GlobalActionTypes,
  LoginActionTypes,
  TripFlowActionTypes,
} from './actionTypes';
import { rootReducer } from './rootReducer';

const fresh = rootReducer(undefined, { type: 'start' });

const used = [
  { type: DbActionTypes.USER_UPDATE, users: [], user: { personal: { customerToken: 'c1' } } },
  { type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage: 'he' },
  { type: GeneralActionTypes.ADD_TO_DEV_COUNTER },
  { type: LoginActionTypes.LOGIN_PRESSED },
  { type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId: 1 }] },
].reduce(rootReducer, fresh);

const sameAs = (state: object, other: object) =>
  Object.entries(state).flatMap(([key, slice]) => (slice === Object(other)[key] ? [key] : []));

it('forgets everything on logout', () => {
  const after = rootReducer(used, { type: GlobalActionTypes.USER_LOGOUT });
  expect(sameAs(after, fresh)).toEqual(Object.keys(fresh));
});

it('keeps for the next member what is not the last one’s', () => {
  const after = rootReducer(used, { type: GlobalActionTypes.USER_SWITCHED });
  const kept = ['db', 'admin', 'navigator', 'mainReducer', 'location', 'paymentSettings', 'v2MapReducer'];
  expect(sameAs(after, used)).toEqual(expect.arrayContaining([...kept, 'quickFiltersReducer']));
  expect(sameAs(after, fresh)).toEqual(expect.arrayContaining(['menu', 'login', 'tavroStateManager']));
  expect(after.db).not.toBe(fresh.db);
});

it('stays the same record when no slice changes', () => {
  expect(rootReducer(used, { type: 'unknown' })).toBe(used);
});
