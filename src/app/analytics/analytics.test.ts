import { applyMiddleware, createStore } from 'redux';

import { logEvent } from '../../core/logEvent';
import { given, scripted } from '../../platform/scripted';
import { DbActionTypes, rootReducer, TripFlowActionTypes, type Action, type RootState } from '../../store';
import { AnalyticsMiddleware } from '.';

const START = Date.UTC(2024, 1, 5, 9, 7);
const place = { userLat: 32.5, userLng: 34.5 };
const personal = { customerToken: 'c-1', firstName: 'Noa', deviceToken: 'secret' };
const address = { fullAddress: 'Mill Road 3' };
const oneWay = { projectId: 5, reservationId: 7, carId: 9, vType: 2, locationDetails: { address } };
const common = { let: 32.5, lng: 34.5, timestamp: ' Feb 05 2024  09:07' };

function start(trips: object[] = []) {
  const store = createStore(rootReducer, applyMiddleware<object, RootState>(AnalyticsMiddleware));
  store.dispatch({ type: 'user_location_change', payload: { lat: 32.5, lng: 34.5 } });
  store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: trips });
  return store;
}

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  scripted.reset();
});
afterEach(() => jest.useRealTimers());

it.each<[Action, string, object]>([
  [
    { type: 'fetch_marker_selected_cars_success_v2', payload: [{ id: 9 }] },
    'view_car_details',
    { key: 'view_car_details', selectedCars: [{ id: 9 }], projectType: 'a2a', ...common },
  ],
  [
    { type: 'create_registration', payload: { customer: {}, registrationSourceTypeId: 11, password: 'x' } },
    'create_registration',
    { registrationStage: false, registrationSourceTypeId: 11, timestamp: common.timestamp },
  ],
  [
    { type: 'end_reservation_conditions_success' },
    'end_reservation',
    { key: 'end_reservation', carId: 9, assetType: 2, projectType: 'a2b', lat: 32.5, lan: 34.5, ...common },
  ],
  [
    { type: 'end_reservation_success', analytics: { reservationId: 7, carId: 9, vType: 2 } },
    'end_reservation',
    {
      key: 'end_reservation',
      reservationId: 7,
      carId: 9,
      assetType: 2,
      carAddress: address,
      projectType: 'a2b',
      isReturnTimeChange: true,
      location: place,
      customerToken: null,
      lat: 32.5,
      lan: 34.5,
      ...common,
    },
  ],
  [
    { type: 'first_enter_location', payload: '_Dorvia' },
    'open_app_location_Dorvia',
    { key: 'open_app_location_Dorvia', lat: 32.5, lng: 34.5, let: 32.5, customerToken: 0, timestamp: common.timestamp },
  ],
])('reports %j', (action, name, eventName) => {
  start([oneWay]).dispatch(action);
  expect(given).toEqual([{ kit: 'attribution', what: name, values: { eventName } }]);
});

it('reports a refusal without a trip, and who met it, but no tokens of his', () => {
  const store = start();
  store.dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: { personal } });
  store.dispatch({ type: 'driving_end_reservation_error_a2b', message: 'engine on' });
  expect(given[0].values).toEqual({
    eventName: {
      key: 'End_ride_error',
      projectType: 'a2a',
      customerToken: null,
      reservationId: null,
      carId: null,
      location: place,
      ErrorMsg: 'engine on',
      user: { customerToken: 'c-1', firstName: 'Noa' },
      ...common,
    },
  });
});

it('lets an action through whose event fails', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = start();
  const action = { type: 'end_reservation_conditions_success' };
  expect(store.dispatch(action)).toBe(action);
  expect(given).toEqual([]);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

it.each([
  [0, 'female'],
  ['1', 'male'],
  [2, 'unknown'],
])('sets gender %j as "%s" at a login', (gender, word) => {
  const user = { personal: { gender, address: 'Mill Road 3' } };
  start().dispatch({ type: 'user_login_success', analytics: { user } });
  expect(given[0].values).toEqual({ address: 'Mill Road 3', gender: word, genderId: String(gender) });
});

it('reports taps with what is known', async () => {
  await logEvent('Tap_Button_In_Ride', null, 'tap on the chat icon', null, null, { userLat: 0 });
  scripted.stored.set('Admin', '{"operatorAPIUrl":"https://stg.example.com"}');
  await logEvent('PopUp_Appeared', 'c-1', 'shown', '/Vehicles', 'u-1', place, 'a2b');
  const [first, second] = given.map(({ values }) => values);
  expect(first).toEqual({
    x_Customer: 'logout',
    event_description: 'tap on the chat icon',
    event_description_client: null,
    timestamp: expect.stringMatching(/^2024-02-0\dT\d\d:07:00\.000$/),
    uid: null,
    latitude: null,
    longitude: null,
    fleetType: null,
  });
  expect(second).toMatchObject({ x_Customer: 'c-1', isStage: true, latitude: 32.5, uid: 'u-1', fleetType: 'a2b' });
});
