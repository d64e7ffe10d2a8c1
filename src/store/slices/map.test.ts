import { GeneralActionTypes as General, MapActionTypes as Map } from '../actionTypes';
import { v2MapReducer } from './map';
import { v2showResultMapReducer } from './mapSelection';

it('takes the first hubs that arrive, however late', () => {
  const answer = { type: General.GET_CARS_FROM_SERVER_SUCCESS_v2, vehicles: [], points: [] };
  const hubs = [undefined, [], [{ name: 'first' }], [{ name: 'second' }], undefined];
  let state = v2MapReducer(undefined, { type: 'start' });
  const seen = hubs.map((mid) => (state = v2MapReducer(state, { ...answer, mid })).hubs);
  expect(seen).toEqual([[], [], hubs[2], hubs[2], hubs[2]]);
});

it.each([false, true])('leaves the confirmation as it was when reserving fails (open: %s)', (isOpen) => {
  const start = v2showResultMapReducer(undefined, { type: isOpen ? Map.OPEN_A2B_RESERVER_CAR_POPUP : Map.RESERVE_CAR });
  const after = v2showResultMapReducer(start, { type: Map.RESERVE_CAR_FAIL });
  expect(after).toMatchObject({ loading: false, showA2BConfirmReservation: isOpen });
});

it.each([Map.CONFIRM_A2B_RESERVATION_SUCCESS, Map.CREATE_RESERVATION_SUCCESS, Map.CLOSE_CONFIRM_A2B_RESERVATION_POPUP])(
  'forgets the wished vehicle with "%s", so that a later login doesn’t ask about it again',
  (type) => {
    const wished = v2showResultMapReducer(undefined, { type: Map.SET_SELECTED_ASSET_BEFORE_LOGIN, payload: { id: 1 } });
    expect(v2showResultMapReducer(wished, { type }).selectedCarBeforeLogin).toBeNull();
  },
);
