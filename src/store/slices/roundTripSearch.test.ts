import { MapActionTypes as Map } from '../actionTypes';
import type { Action } from '../slice';
import { DURATION_TYPE, v2planMyTripReducer } from './roundTripSearch';

const search = (...actions: Action[]) =>
  actions.reduce(v2planMyTripReducer, v2planMyTripReducer(undefined, { type: 'start' }));

const hours = (newIndex: number) => ({ type: Map.CHANGE_DURATION, durationType: DURATION_TYPE.HOURS, newIndex });
const days = (newIndex: number) => ({ type: Map.CHANGE_DURATION, durationType: DURATION_TYPE.DAYS, newIndex });
const limits = (constsA2A: unknown) => ({ type: Map.A2A_CONSTS, constsA2A });

it.each([
  ['hours alone start at the shortest rental', [hours(6)], '2', 43, '5'],
  ['whole days allow fewer hours and keep the chosen ones', [hours(6), days(1)], '0', 47, '5'],
  ['no days again, same hours', [hours(6), days(1), days(2), days(0)], '2', 43, '5'],
  ['too few hours become the fewest allowed', [days(1), hours(2), days(0)], '2', 43, '2'],
  ['a configured minimum', [limits({ minDuration: 3 }), hours(1), days(1)], '0', 47, '3.5'],
  ['and back below it', [limits({ minDuration: 3 }), days(1), days(0)], '3', 41, '3'],
  ['limits that come while days are chosen', [days(1), limits({ minDuration: 4 }), days(0)], '4', 39, '4'],
  ['limits that come after the last hour was chosen', [hours(42), limits({ minDuration: 3 })], '3', 41, '23'],
  ['a later configuration without limits', [limits({ minDuration: 3 }), limits('')], '2', 43, '3'],
])('offers hours: %s', (_what, actions, first, length, chosen) => {
  const { hoursSelection, durationIndex } = search(...actions);
  expect([hoursSelection[0], hoursSelection.length]).toEqual([first, length]);
  expect(hoursSelection[durationIndex[DURATION_TYPE.HOURS]]).toBe(chosen);
});

const found = {
  type: Map.GET_ADDRESS_BY_COORDINATES_SUCCESS,
  payload: { address: 'Quay 1', city: 'Dorvia' },
  lastSearchedPos: { lat: 1, long: 2 },
};
const confirmed = { type: Map.SET_LOCATION_ON_MAP };
const onMap = { address: 'Quay 1', searchedLocation: { lat: 1, long: 2 }, isCurrentLocation: false };
const noPosition = { type: Map.SET_LOCATION_TO_CURRENT_LOCATION, isCurrentLocation: false, currentPosError: 'off' };
const picked = (title: string) => ({
  type: Map.UPDATE_LOCATION_MANUAL,
  position: { latitude: 3, longitude: 4 },
  item: { title, subtitle: '' },
});

it.each([
  ['the map', [found, confirmed], onMap],
  ['the map, when the phone has no position', [found, confirmed, noPosition], { ...onMap, currentPosError: 'off' }],
  ['the address search', [picked('Quay 2')], { address: 'Quay 2', isCurrentLocation: false }],
  ['the phone', [picked('')], { searchedLocation: { lat: 3, long: 4 }, isCurrentLocation: true }],
])('takes the place from %s', (_what, actions, expected) => {
  expect(search(...actions)).toMatchObject(expected);
});
