import { reviews } from '../../../sandbox/calls/afterRide';
import { conditions, type Conditions } from '../../../sandbox/world/conditions';
import { photos } from '../../../sandbox/world/photos';
import { LOST, scriptedApp, stopClocks } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { endRide } from './endRide';
import { getListOfPossibleProblems, reviewRideContentChanged, submitReviewForRide } from './review';
import { submitVehiclePhoto } from './vehiclePhoto';

const CAR = 1;
const ONE_WAY = 5;
const PICTURE = { uri: 'file:///1.jpg', base64: '/9j/4AAQSkZJRgABAQ==' };

const app = scriptedApp();
let ride: ReturnType<typeof app.ride>;

beforeEach(async () => {
  ride = app.ride({ customer: app.maya, stage: 'driving', paidSince: Date.now() });
  await app.enter(app.maya);
  scripted.stored.set('a2b_reservation_uid', 'attempt');
  stopClocks();
});

/** The parameters with which the next page opens. */
const params = () => ({ reservationId: ride.id, projectId: ONE_WAY });

const end = () => dispatch(endRide(ride.id, ONE_WAY, ride.vehicle.id, CAR));
const setConditions = (changes: Partial<Conditions>) => Object.assign(conditions(app.operator.world), changes);

const openPopups = () => {
  const { showStopIgnitionPopUp, showCantEndTipHerePopUp, showOpenTailboxPopUp } = getState().drivingReducerV2;
  return { engine: showStopIgnitionPopUp, place: showCantEndTipHerePopUp, tailbox: showOpenTailboxPopUp };
};

it.each<[Conditions['scratchCard'], string]>([
  ['prize', 'scratchCard'],
  ['none', 'rateTheTrip'],
])('ends a ride once, and goes on to what follows: %s', async (scratchCard, route) => {
  setConditions({ scratchCard });
  await end();
  expect([ride.stage, app.told, getState().drivingReducerV2.loading]).toEqual(['ended', [[route, params()]], false]);
  expect(scripted.stored.has('a2b_reservation_uid')).toBe(false);
});

it.each<[string, Partial<Conditions>, string]>([
  ['the engine is on', { engineOn: true }, 'engine'],
  ['no ride ends here', { endForbidden: true }, 'place'],
  ['the tail box is open', { tailBoxOpen: true }, 'tailbox'],
])('tells what stands in the way, also twice: %s', async (_, condition, popup) => {
  setConditions(condition);
  await end();
  expect(getState().drivingReducerV2.loading).toBe(false);
  await end();
  jest.advanceTimersByTime(1000);
  expect(openPopups()).toEqual({ engine: false, place: false, tailbox: false, [popup]: true });
  expect([ride.stage, app.told]).toEqual(['driving', []]);
});

it.each(['cutBefore', 'cutAfter'] as const)('claims no end without an answer, and ends once: %s', async (kind) => {
  app.operator.fail({ call: 'EndReservation', kind });
  await end();
  expect(app.told).toEqual([LOST]);
  expect(getState().drivingReducerV2).toMatchObject({ loading: false, lastReservationInfo: { isEndLost: true } });
  await end();
  expect(ride.stage).toBe('ended');
  expect(app.told.slice(1)).toEqual([[expect.any(String), params()]]);
  expect(app.count('/EndReservation')).toBe(kind === 'cutBefore' ? 2 : 1);
});

it('goes on as after an end when the ride was ended elsewhere', async () => {
  ride.stage = 'ended';
  await end();
  expect(app.told).toEqual([[expect.any(String), params()]]);
  app.configure({ isTakeAphotoMandatoryObj: { 101: { 1: true } } });
  await end();
  expect(app.told.slice(1)).toEqual([[expect.any(String), params()]]);
});

it('takes an accepted end for one when the trip state can’t be had', async () => {
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  await end();
  expect([ride.stage, app.told.length]).toEqual(['ended', 1]);
});

it('ends a ride only with its photo where one is wanted', async () => {
  app.configure({ isTakeAphotoMandatoryObj: { 101: { 1: true } } });
  await end();
  expect([ride.stage, app.told]).toEqual(['driving', ['photoExplanation']]);

  const submit = () => dispatch(submitVehiclePhoto(ride.id, ONE_WAY, ride.vehicle.id, PICTURE, CAR));
  app.operator.fail({ call: 'EndReservationImage', kind: 'cutBefore' });
  await submit();
  expect([ride.stage, getState().EndRidePhotoReducer.failImageSend]).toEqual(['driving', true]);

  setConditions({ engineOn: true });
  await submit();
  expect([ride.stage, app.told.at(-1)]).toEqual(['driving', 'endRideA2BCars']);

  setConditions({ engineOn: false });
  await submit();
  expect(ride.stage).toBe('ended');
  expect(photos(app.operator.world).length).toBeGreaterThan(0);
});

it('keeps nobody at a review that the server won’t take', async () => {
  await end();
  for (const isLast of [false, true]) {
    app.operator.fail({ call: 'Review', kind: 'refuse', code: 1 });
    await dispatch(submitReviewForRide(ride.id, ONE_WAY, 4, ''));
    expect(app.told.at(-1) === 'only main').toBe(isLast);
  }
});

it('leaves a customer on her next ride there when the answer to a review comes late', async () => {
  await end();
  const sent = dispatch(submitReviewForRide(ride.id, ONE_WAY, 4, ''));
  Actions.iamHereA2B();
  await sent;
  expect([reviews(app.operator.world).length, app.told.at(-1)]).toEqual([1, 'iamHereA2B']);
});

it('loses no word of a review', async () => {
  await end();
  const loading = dispatch(getListOfPossibleProblems(ride.id, ONE_WAY));
  dispatch(reviewRideContentChanged('Lovely'));
  await loading;
  expect(getState().reviewRide).toMatchObject({ content: 'Lovely', isLoading: false });

  const send = () => dispatch(submitReviewForRide(ride.id, ONE_WAY, 4, getState().reviewRide.content, [2]));
  app.operator.fail({ call: 'Review', kind: 'refuse', code: 1 });
  await send();
  expect(getState().reviewRide.content).toBe('Lovely');
  app.operator.fail({ call: 'Review', kind: 'cutAfter' });
  await send();
  expect(getState().reviewRide.content).toBe('Lovely');
  await send();
  expect(getState().reviewRide.content).toBe('');
  expect(reviews(app.operator.world)).toEqual([expect.objectContaining({ rate: 4, description: 'Lovely' })]);
});
