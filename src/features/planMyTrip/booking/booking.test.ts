import { reservationsOf } from '../../../../sandbox/world/reservations';
import { ONE_WAY, ROUND_TRIP } from '../../../../sandbox/world/vehicles';
import { errorToast, LOST, scriptedApp, stopClocks, until } from '../../../data/scripted/app';
import { Actions } from '../../../navigation/service';
import { dispatch, getState, type VehicleDetails } from '../../../store';
import { a2AmarkerSelectedFromList, markerSelected, setIsMarkerSelected } from '../../map/vehicleMap/selectVehicle';
import { createReservation, type BookingInfo } from './createReservation';

const HOUR = 3_600_000;
const WEEK = 168 * HOUR;

const app = scriptedApp();
const { told } = app;

beforeEach(async () => {
  app.configure();
  await app.enter(app.maya);
});

const TOAST = 'Success: Reservation created successfully';

function wish(ahead = 0, { index = 0, isFree = true } = {}): BookingInfo {
  const { world } = app.operator;
  const cars = app
    .cars(ROUND_TRIP)
    .filter((car) => !isFree || !reservationsOf(world, app.maya).some((one) => one.vehicle === car));
  const start = world.now() + ahead;
  return {
    car: { id: cars[index].id, pricing: { pricingReference: 'a' } } as VehicleDetails,
    projectType: ROUND_TRIP,
    departureTime: world.date(start),
    returnTime: world.date(start + 3 * HOUR),
  };
}

const bookingsOf = (...wishes: BookingInfo[]) =>
  reservationsOf(app.operator.world, app.maya).filter((one) => wishes.some(({ car }) => car.id === one.vehicle.id))
    .length;

const book = async (info: BookingInfo, isRental?: boolean) => {
  await dispatch(createReservation(info, isRental));
  await until(() => !getState().reservationInfo.loading);
};

it('leads to a trip that is due, and from one for next week back to the map, whatever else is due', async () => {
  const now = wish();
  await book(now);
  const [{ id: reservationId }] = reservationsOf(app.operator.world, app.maya);
  expect(told).toEqual([TOAST, 'only main', ['iamHereA2A', { reservationId }]]);
  told.length = 0;
  await book(wish(WEEK, { index: 1 }));
  expect(told).toEqual([TOAST, 'only main']);
});

it.each([
  ['leaves its customer on the page that she has opened since', 'settings', false],
  ['leaves a company’s member at the question what her next trip is for', 'SecondaryDriverReason', false],
  ['leaves her at the summary of another car', 'preBookingDetailsA2A', false],
  ['leads her on from the results, which still offer the car', 'planMyTripShowResultMap', true],
  ['leads her on from those around a taken car', 'A2aListView', true],
  ['leads her on from the list of rentals', 'midTermCarsResult', true],
  ['leads a company’s member on from the question what the trip is for', 'SecondaryDriverReason', true],
] as const)('%s, when its answer comes late', async (_, page, isBack) => {
  if (isBack) Actions[page]();
  Actions.navigateTo('preBookingDetailsA2A');
  told.length = 0;
  app.operator.fail({ call: 'Create', kind: 'delay', milliseconds: 300 });
  const booked = book(wish());
  if (isBack) Actions.pop();
  else Actions[page]();
  await booked;
  const ledOn = ['back', TOAST, 'only main', ['iamHereA2A', { reservationId: expect.any(Number) }]];
  expect(told).toEqual(isBack ? ledOn : [page, TOAST]);
});

it.each([
  ['closes the card on the map that led to the car, also where that shows a taken one', false],
  ['leaves the card of a vehicle that she has tapped on the map meanwhile', true],
])('%s', async (_, isBack) => {
  dispatch(a2AmarkerSelectedFromList(wish(0, { index: 1 }).car));
  dispatch(setIsMarkerSelected(true));
  Actions.navigateTo('preBookingDetailsA2A');
  app.operator.fail({ call: 'Create', kind: 'delay', milliseconds: 300 });
  const booked = book(wish());
  if (isBack) {
    Actions.main();
    await dispatch(markerSelected(app.cars(ONE_WAY)[0], ONE_WAY));
  }
  await booked;
  expect(getState().v2showResultMapReducer.isMarkerSelected).toBe(isBack);
});

it('leaves her there also when no trip state follows', async () => {
  app.operator.fail({ call: 'GetState', kind: 'silence', always: true });
  const info = wish();
  app.sent.length = 0;
  stopClocks();
  const booked = dispatch(createReservation(info));
  Actions.settings();
  await until(() => app.count('/GetState'));
  await jest.advanceTimersByTimeAsync(10_100);
  await booked;
  expect(told).toEqual(['settings', TOAST]);
});

it.each([
  ['now', 0],
  ['next week', WEEK],
])('books once for %s when the answer gets lost', async (_when, ahead) => {
  const info = wish(ahead);
  app.operator.fail({ call: 'Create', kind: 'cutAfter' });
  await book(info);
  expect(told).toEqual([LOST]);
  await book(info);
  expect(told.slice(1, 3)).toEqual([TOAST, 'only main']);
  expect(bookingsOf(info)).toBe(1);
});

it('shows the booking that got no answer instead of adding the one wished for since', async () => {
  const [lost, changed] = [wish(WEEK), wish(WEEK, { index: 1 })];
  app.operator.fail({ call: 'Create', kind: 'cutAfter' });
  await book(lost);
  await book(changed);
  expect(told).toContainEqual(['bookedRideInfo', expect.objectContaining({ projectId: 1 })]);
  expect([bookingsOf(lost), bookingsOf(changed)]).toEqual([1, 0]);
});

it('sends two quick presses once', async () => {
  const info = wish();
  await Promise.all([book(info), book(info)]);
  expect(app.count('/Create')).toBe(1);
});

interface Case {
  code: number;
  isRental?: boolean;
  expected?: unknown[];
  popup?: string;
  after?: number;
}

it.each<Case>([
  { code: 7088, expected: [['wrongRatePlan', { wantedService: 'A2A' }]] },
  { code: 4338, isRental: true, expected: [['wrongRatePlan', { wantedService: 'rentalCar' }]] },
  { code: 4352, popup: 'plan', after: 500 },
  { code: 4343, popup: 'deposit', after: 1000 },
  { code: 4052, popup: 'licence', after: 1200 },
  { code: 4233, popup: 'licence', after: 1200 },
  { code: 4000, expected: [errorToast('error_customMessage_4000')] },
])('$code is told by $expected $popup', async ({ code, isRental, expected = [], popup, after = 0 }) => {
  const open = () => {
    const { v2showResultMapReducer, mainReducer, reservedCar } = getState();
    const flags = {
      deposit: v2showResultMapReducer.preAuthorizationPopup,
      plan: mainReducer.isShowPlanDoesNotMatchPopup,
      licence: reservedCar.islicenseTypePopupErrorVisble,
    };
    return Object.entries(flags).flatMap(([name, isOpen]) => (isOpen ? name : []));
  };
  stopClocks();
  app.operator.fail({ call: 'Create', kind: 'refuse', code });
  await dispatch(createReservation(wish(), isRental));
  if (after) await jest.advanceTimersByTimeAsync(after - 1);
  expect([told, open()]).toEqual([expected, []]);
  await jest.advanceTimersByTimeAsync(1);
  expect(open()).toEqual(popup ? [popup] : []);
});
