import { RideActionTypes as Ride } from '../actionTypes';
import { IamHereReducer } from './arrival';

const offer = { waiverId: 7, price: '₪ 12', dailyPrice: 30, dayAmount: 2 };
const offered = IamHereReducer(undefined, { type: Ride.GET_WAIVER_SUCCESS, payload: { data: offer } });

it('keeps an offer until a screen shows it', () => {
  expect(offered).toMatchObject({ waverData: offer, waverPrice: '₪ 12', dailyPrice: 30, dayAmount: 2 });
  expect(offered.displayWaverPopUp).toBeFalsy();
  expect(IamHereReducer(offered, { type: 'SHOW_WAIVER' }).displayWaverPopUp).toBe(true);
});

it.each([[{ displayWaverPopUp: false, data: 204 }], [{ displayWaverPopUp: false, data: [] }], [{}]])(
  'offers nothing after the answer %j, and clears the earlier price',
  (payload) => {
    const state = IamHereReducer(offered, { type: Ride.GET_WAIVER_SUCCESS, payload });
    expect([state.waverPrice, state.dailyPrice, state.dayAmount]).toEqual([undefined, undefined, undefined]);
  },
);

it.each([
  [4425, true],
  [4426, false],
  [undefined, true],
])('after a purchase refused with %s has the popup open again: %s', (errorCode, open) => {
  const buying = IamHereReducer(offered, { type: Ride.PURCHASE_WAIVER_REQUEST });
  const refused = IamHereReducer(buying, { type: Ride.PURCHASE_WAIVER_FAIL, payload: { errorCode } });
  expect(refused).toMatchObject({ isLoading: false, displayWaverPopUp: open, waverData: {} });
});
