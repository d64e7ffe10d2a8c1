import { reservations } from '../../../sandbox/world/reservations';
import { expireTokens } from '../../../sandbox/world/tokens';
import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { eventBus } from '../../core/eventBus';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { scripted } from '../../platform/scripted';
import { dispatch, getState, GlobalActionTypes, TripFlowActionTypes } from '../../store';
import { customerHeaders, http } from '../client';
import { ReservationRepository } from '../repositories/reservationRepository';
import { UserRepository } from '../repositories/userRepository';
import { errorToast, scriptedApp, until } from '../scripted/app';
import { clearStateIterator, fetchState, startTavroStateIterator } from './poll';
import { recordsAtRest } from './rideRecords';
import { TavroStateRepository } from './tavroStateRepository';

const app = scriptedApp({ polls: true });
const withoutUnit = new Set<number>();

beforeAll(() => {
  // The vehicles of this file have a Bluetooth unit each, named after the reservation.
  http.interceptors.response.use((response) => {
    const { data, config } = response;
    if (config?.url?.endsWith('/Get') && data.carDetails) {
      Object.assign(data, { enableBle: !withoutUnit.has(data.id), ble: { unitname: `unit ${data.id}` } });
    }
    return response;
  });
});
beforeEach(() => withoutUnit.clear());

const trips = () => getState().tavroStateManager.tavroState;

const polls = async (count = 2) => {
  const sent = app.count('/GetState');
  await until(() => app.count('/GetState') >= sent + count);
};

/** Whose Bluetooth unit and whose record the phone holds. */
const storedRide = () => [
  JSON.parse(scripted.secrets.get('carBLEObject') ?? '{}').unitname,
  JSON.parse(scripted.secrets.get('reservationInfo') ?? '{}').id,
];
const recordsOf = ({ id }: { id: number }) => [`unit ${id}`, id];

async function switchMember(index: number) {
  const member = (await UserRepository.getAll())![index];
  const { getUserResponse, users } = await UserRepository.getUserAndUserState(member);
  UserRepository.updateUsersAsyncStorage(getUserResponse, users!);
  dispatch({ type: GlobalActionTypes.USER_SWITCHED });
}

it('asks one question for an unchanged ride and touches only its clocks', async () => {
  app.ride({ customer: app.dan, stage: 'driving' });
  // Polls that begin before the ride is known would each fetch its details.
  eventBus.removeAll();
  const { loginResponse } = await app.signIn(app.dan);
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: loginResponse.state });
  const [before] = trips();
  app.sent.length = 0;
  dispatch(startTavroStateIterator(40));
  await until(() => trips()[0].lastUpdated !== before.lastUpdated);
  await polls();
  expect(new Set(app.sent)).toEqual(new Set(['GET /Reservations/GetState']));
  for (const field of ['reservationDetails', 'locationDetails', 'scene', 'routToScreen'] as const) {
    expect(trips()[0][field]).toBe(before[field]);
  }
});

it('draws nothing anew while there is no trip', async () => {
  await app.signIn(app.dan);
  await polls();
  const before = getState();
  await polls(3);
  expect(getState()).toBe(before);
});

it('logs the active member in again when a token is refused in mid-ride, once', async () => {
  const ride = app.ride({ customer: app.danAtWork, stage: 'driving' });
  await app.signIn(app.dan);
  await switchMember(1);
  await until(() => trips().length);

  expireTokens(app.operator.world, {});
  app.operator.fail({ call: 'LoginRefresh', kind: 'delay', milliseconds: 200 });
  await until(() => app.count('/LoginRefresh'));
  await until(() => customerHeaders().token);
  await polls(4);
  expect(app.count('/LoginRefresh')).toBe(1);
  expect(customerHeaders().customerToken).toBe(app.danAtWork.token);
  expect(trips()).toMatchObject([{ reservationId: ride.id }]);
  expect(storedRide()).toEqual(recordsOf(ride));
});

it('carries out what is pressed after the tokens ran out, and lets a screen switch with the entry it had', async () => {
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  const [, secondAtLogin] = (await UserRepository.getAll())!;
  clearStateIterator();
  expireTokens(app.operator.world, {});
  await ReservationRepository.endReservation(ride.id, 5);
  expect([ride.stage, app.count('/EndReservation'), app.count('/LoginRefresh')]).toEqual(['ended', 2, 1]);

  const { getUserResponse } = await UserRepository.getUserAndUserState(secondAtLogin);
  expect(getUserResponse.data.personal?.customerToken).toBe(app.danAtWork.token);
});

it('carries out what is pressed with the new tokens at once, however late the customer’s data come', async () => {
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  clearStateIterator();
  expireTokens(app.operator.world, {});
  app.operator.fail({ call: 'GetUser/Get', kind: 'delay', milliseconds: 1000 });
  const looks = app.count('/GetUser/Get');
  const renewal = fetchState(1);
  await until(() => app.count('/GetUser/Get') > looks);
  await ReservationRepository.endReservation(ride.id, 5);
  expect([ride.stage, app.count('/EndReservation')]).toEqual(['ended', 1]);
  await renewal;
});

it('leads to signing in when the session is over, and tells a change as lost when the login is', async () => {
  app.configure();
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  clearStateIterator();
  expireTokens(app.operator.world, {});
  app.operator.fail({ call: 'LoginRefresh', kind: 'cutAfter' });
  await expect(ReservationRepository.endReservation(ride.id, 5)).rejects.toThrow(NoAnswerError);
  expireTokens(app.operator.world, { refresh: true });
  await expect(ReservationRepository.endReservation(ride.id, 5)).rejects.toThrow(SignedOutError);
  await expect(ReservationRepository.endReservation(ride.id, 5)).rejects.toThrow(SignedOutError);
  expect(app.told).toEqual(['newLogin', errorToast('error_customMessage_401')]);
  expect(ride.stage).toBe('driving');
});

it('leads to signing in also when a poll has just failed to renew the tokens', async () => {
  app.configure();
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  clearStateIterator();
  expireTokens(app.operator.world, { refresh: true });
  const press = ReservationRepository.endReservation(ride.id, 5);
  await Promise.all([fetchState(1), expect(press).rejects.toThrow(SignedOutError)]);
  expect(app.told).toEqual(['newLogin', errorToast('error_customMessage_401')]);
});

it('throws nobody out whose new tokens are refused by a look-up', async () => {
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  clearStateIterator();
  expireTokens(app.operator.world, {});
  for (const call of ['GetUser/Get', 'GetUser/Get', 'GetState'])
    app.operator.fail({ call, kind: 'refuse', status: 401, code: 0 });
  await ReservationRepository.endReservation(ride.id, 5);
  expect([ride.stage, app.told]).toEqual(['ended', []]);
  expect((await UserRepository.getFirst())!.personal?.firstName).toBe('Dan');
});

describe('an answer that comes late', () => {
  /** Asks for the trip state and holds the answer back until the returned function is called. */
  async function askAndHold(held: 'question' | 'answer' = 'answer') {
    clearStateIterator();
    let letGo = () => {};
    const gate = new Promise<void>((resolve) => (letGo = resolve));
    let isHeld = false;
    const { request, response } = http.interceptors;
    const wait = async <Held>(one: Held) => {
      isHeld = true;
      await gate;
      return one;
    };
    const hold = held === 'question' ? request.use(wait) : response.use(wait);
    const answer = TavroStateRepository.get(1, TavroStateRepository.latest()).catch((error: Error) => error);
    await until(() => isHeld);
    (held === 'question' ? request : response).eject(hold);
    return () => {
      letGo();
      return answer;
    };
  }

  it('takes no new reservation away', async () => {
    await app.signIn(app.dan);
    const letGo = await askAndHold();
    const ride = app.ride({ customer: app.dan });
    await TavroStateRepository.get(1);
    expect(await letGo()).toEqual([]);
    expect(TavroStateRepository.latest()).toMatchObject([{ reservationId: ride.id }]);
  });

  it.each([
    ['brings back no ride that has ended since', 0, ReservationRepository.endReservation],
    ['is told when only the doors have moved since', 1, ReservationRepository.lockDoors],
  ] as const)('%s, also when the news after that are lost', async (_, times, change) => {
    const ride = app.ride({ customer: app.dan, stage: 'driving' });
    await app.signIn(app.dan);
    const letGo = await askAndHold();
    app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
    await change(ride.id, 5, ride.vehicle.id);
    const told = jest.fn();
    eventBus.on(TripFlowActionTypes.TAVRO_STATE_CHANGE, told);
    expect(await letGo()).toHaveLength(1);
    expect(told).toHaveBeenCalledTimes(times);
  });

  it('is told when the question has got through only after the end, and so shows it', async () => {
    const ride = app.ride({ customer: app.dan, stage: 'driving' });
    await app.signIn(app.dan);
    const letGo = await askAndHold('question');
    app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
    await ReservationRepository.endReservation(ride.id, 5);
    expect(TavroStateRepository.latest()).toHaveLength(1);
    await letGo();
    expect(TavroStateRepository.latest()).toEqual([]);
  });

  it("tells the next member nothing of the former one's rides", async () => {
    app.ride({ customer: app.dan, stage: 'driving' });
    await app.signIn(app.dan);
    const letGo = await askAndHold();
    await switchMember(1);
    expect(await letGo()).toBeInstanceOf(Error);
    expect(TavroStateRepository.latest()).toEqual([]);
  });
});

it('hears of a reservation that is made before the first poll', async () => {
  await app.signIn(app.dan);
  clearStateIterator();
  dispatch(startTavroStateIterator(60_000));
  app.ride({ customer: app.dan });
  await TavroStateRepository.get(1);
  expect(trips()).toHaveLength(1);
});

it('knows a running ride whose record or place the server won’t tell, and asks again', async () => {
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  clearStateIterator();
  for (const [call, status, code] of [
    ['CurrentLocation', 500, 0],
    ['Get', 500, 0],
    ['Get', 200, ''],
  ] as const) {
    app.operator.fail({ call, kind: 'refuse', status, code });
    const list = await TavroStateRepository.get(1);
    expect(list).toMatchObject([{ reservationId: ride.id, scene: 'drivingA2B' }]);
    const [{ reservationDetails, locationDetails }] = await TavroStateRepository.get(1, list);
    expect([reservationDetails, locationDetails]).toEqual([expect.any(Object), expect.any(Object)]);
  }
});

describe('with two reservations at once', () => {
  const start = async (isFirst: boolean) => {
    const running = app.ride({ customer: app.dan, stage: 'driving' });
    const booked = app.ride({ customer: app.dan, vehicle: app.cars(ROUND_TRIP)[0], end: Date.now() + 7_200_000 });
    if (isFirst) reservations(app.operator.world).list.sort((one) => (one === running ? -1 : 0));
    return { running, booked };
  };

  it.each([
    [true, true],
    [true, false],
    [false, true],
    [false, false],
  ])(
    'keeps the records of the running one (it stands first: %s, the other has a unit: %s)',
    async (isFirst, hasUnit) => {
      const { running, booked } = await start(isFirst);
      if (!hasUnit) withoutUnit.add(booked.id);
      await app.signIn(app.dan);
      await until(() => trips().length === 2);
      await polls();
      expect(storedRide()).toEqual(recordsOf(running));
      scripted.secrets.clear();
      await until(() => storedRide()[1]);
      expect(storedRide()).toEqual(recordsOf(running));

      running.stage = 'ended';
      await until(() => storedRide()[1] === booked.id);
      expect(storedRide()).toEqual([hasUnit ? `unit ${booked.id}` : undefined, booked.id]);

      booked.stage = 'ended';
      scripted.stored.set('reservationId', String(running.id));
      await until(() => !trips().length && storedRide().every((record) => record === undefined));
      expect(scripted.stored.get('reservationId')).toBe(String(running.id));
    },
  );
});

it('keeps the records of the car that the customer takes, and of the one that replaces it', async () => {
  const [, other, spare] = app.cars();
  const rides = [app.ride({ customer: app.dan }), app.ride({ customer: app.dan, vehicle: other })];
  await app.signIn(app.dan);
  await until(() => storedRide()[1]);
  const begun = rides.find(({ id }) => id !== storedRide()[1])!;
  begun.stage = 'driving';
  await until(() => storedRide()[1] === begun.id);
  expect(storedRide()).toEqual(recordsOf(begun));

  begun.vehicle = spare;
  await until(() => JSON.parse(scripted.secrets.get('reservationInfo')!).carDetails.id === spare.id);
});

it('hears within a minute that the call centre has given more time, and where the car stands by now', async () => {
  const [vehicle] = app.cars(ROUND_TRIP);
  const ride = app.ride({ customer: app.dan, vehicle, end: Date.now() + 3_600_000, stage: 'driving' });
  // A poll under way would still bring what was true before.
  eventBus.removeAll();
  const { state } = (await app.signIn(app.dan)).loginResponse;
  ride.end! += 7_200_000;
  vehicle.latitude += 0.01;
  const now = Date.now() + 61_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const [trip] = await TavroStateRepository.get(1, state);
  expect(trip.reservationDetails!.endDate).not.toBe(state![0].reservationDetails!.endDate);
  expect(trip.locationDetails?.location?.latitude).toBe(vehicle.latitude);
});

it('leaves nothing on the phone that opens a car when its record comes after the logout', async () => {
  app.ride({ customer: app.dan, stage: 'driving' });
  await app.signIn(app.dan);
  await until(() => storedRide()[1]);
  app.operator.fail({ call: 'Get', kind: 'delay', milliseconds: 200 });
  const late = TavroStateRepository.get(1);
  await until(() => app.sent.at(-1)?.endsWith('/CurrentLocation'));
  await UserRepository.logout();
  await expect(late).rejects.toThrow();
  await recordsAtRest();
  expect(storedRide()).toEqual([undefined, undefined]);
});

it('looks at other rides without touching the records of the running one', async () => {
  const ride = app.ride({ customer: app.dan, stage: 'driving' });
  const past = app.ride({ customer: app.dan, vehicle: app.cars()[1], stage: 'ended' });
  await app.signIn(app.dan);
  await ReservationRepository.viewReservation(past.id, 5);
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  await polls(3);
  expect(storedRide()).toEqual(recordsOf(ride));
});
