import { TripFlowActionTypes as Trip } from '../actionTypes';
import type { FlowState } from '../records';
import { tavroStateManager } from './tripState';

const change = (payload: unknown) => ({ type: Trip.TAVRO_STATE_CHANGE, payload });
const flip = { type: Trip.FLIP_SHOW_FTR_TUTORIAL };

it('tells a trip-state poll that is under way of the end of the first-ride tutorial', () => {
  const active = { reservationId: 1, reservationDetails: { showFTRTutorial: true } } as FlowState;
  const heldByPoll = [{ reservationId: 2 } as FlowState, active];
  const before = tavroStateManager(undefined, change(heldByPoll));

  const after = tavroStateManager(before, flip);

  expect(heldByPoll[1].reservationDetails?.showFTRTutorial).toBe(false);
  expect(after).not.toBe(before);
  expect(after.tavroState.map(({ reservationId }) => reservationId)).toEqual([2, 1]);
});

it('ends no tutorial without a reservation, or before its details are known', () => {
  for (const trips of [[], [{ reservationId: 1 }], [{}]]) {
    const state = tavroStateManager(undefined, change(trips));
    expect(tavroStateManager(state, flip)).toBe(state);
  }
});

it('leaves the trip as it was when an answer is no list', () => {
  const riding = tavroStateManager(undefined, change([{ reservationId: 1 }]));
  expect(tavroStateManager(riding, change({})).tavroState).toEqual([{ reservationId: 1 }]);
  expect(tavroStateManager(riding, change([])).tavroState).toEqual([]);
});
