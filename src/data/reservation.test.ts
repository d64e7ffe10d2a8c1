import dayjs from 'dayjs';

import type { Fault } from '../../sandbox/faults';
import type { Stage } from '../../sandbox/world/reservation';
import { isOpen, reservationsOf } from '../../sandbox/world/reservations';
import { ONE_WAY, ROUND_TRIP } from '../../sandbox/world/vehicles';
import { NoAnswerError } from '../core/noAnswer';
import { getState } from '../store';
import { ReservationApi } from './api/reservationApi';
import { ReservationRepository as Repository } from './repositories/reservationRepository';
import { scriptedApp, stopClocks, until } from './scripted/app';
import { clearStateIterator } from './tripState/poll';
import { TavroStateRepository } from './tripState/tavroStateRepository';

const app = scriptedApp({ polls: true });
beforeEach(() => app.signIn(app.maya));

const trips = () => getState().tavroStateManager.tavroState;

/** The one-way rides that the operator counts as running; a booking for another day stands beside them. */
const open = () => {
  return reservationsOf(app.operator.world, app.maya).filter((one) => isOpen(one) && one.project === ONE_WAY);
};

interface Step {
  call: string;
  stage?: Stage;
  /** Whether sending the change again would do it a second time. */
  isRepeated?: true;
  run: (id: number, car: number) => Promise<unknown>;
}

const steps: Step[] = [
  { call: 'Create', run: (_, carID) => Repository.createReservation({ carID, projectID: 5 }) },
  { call: 'Update', stage: 'held', run: (id, car) => Repository.extendReservation(id, 5, car) },
  { call: 'Arrived', stage: 'held', run: (id, car) => Repository.imHere(id, app.operator.world.position, car, 5) },
  {
    call: 'UnLockDoor',
    stage: 'arrived',
    isRepeated: true,
    run: (id, car) => Repository.pinCodeAndUnlockDoors(id, 5, car, '1234'),
  },
  { call: 'LockDoor', stage: 'driving', isRepeated: true, run: (id, car) => Repository.lockDoors(id, 5, car) },
  { call: 'StopOver', stage: 'driving', run: (id) => Repository.stopOver(id, 5) },
  { call: 'EndReservation', stage: 'driving', run: (id) => Repository.endReservation(id, 5) },
  { call: 'Cancelv2', stage: 'held', run: (id) => Repository.cancelReservation(id, 5, 'other') },
];

/** The login page of a hotel's Wi-Fi comes in many forms. */
const login = (code: string) => ({ kind: 'refuse' as const, status: 200, code });

const faults: (Omit<Fault, 'call'> & { isDone?: true })[] = [
  { kind: 'cutBefore' },
  { kind: 'cutAfter', isDone: true },
  { kind: 'gateway', isDone: true },
  login('Please log in'),
  login('{"login":"http://hotel"}'),
  login('false'),
];

describe.each(steps)('$call', ({ call, stage, run, isRepeated }) => {
  const started = async () => {
    const [vehicle] = app.cars();
    app.walkTo(vehicle);
    const ride = stage ? app.ride({ customer: app.maya, vehicle, stage }) : undefined;
    await TavroStateRepository.get(1);
    return () => run(ride?.id ?? 0, vehicle.id);
  };

  it.each(faults)('is a lost connection after $kind $code, and is done once in the end', async (fault) => {
    // A poll that shows the lost change would turn the second press into a new wish.
    clearStateIterator();
    const attempt = await started();
    app.operator.fail({ call, ...fault });
    await expect(attempt()).rejects.toThrow(NoAnswerError);
    await attempt();
    expect(app.count(`/${call}`)).toBe(fault.isDone && !isRepeated ? 1 : 2);
    expect(open().length).toBeLessThanOrEqual(1);
    expect(open()[0]?.extensions ?? 0).toBeLessThanOrEqual(1);
  });

  it('stays done when the news after it are cut off', async () => {
    const attempt = await started();
    app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
    await attempt();
    expect(app.count(`/${call}`)).toBe(1);
    await until(() => trips().filter(({ reservationId }) => reservationId).length === open().length);
  });
});

it.each([
  ['the trip state still shows it', 'true', undefined],
  ['a network answers everything with its login', '{"login":"http://hotel"}', login('Please log in')],
])('takes no ride for ended when %s', async (_, word, state) => {
  const ride = app.ride({ customer: app.maya, stage: 'driving' });
  await TavroStateRepository.get(1);
  clearStateIterator();
  app.operator.fail({ call: 'EndReservation', ...login(word) });
  if (state) app.operator.fail({ call: 'GetState', ...state });
  await expect(Repository.endReservation(ride.id, 5)).rejects.toThrow(NoAnswerError);
  await Repository.endReservation(ride.id, 5);
  expect([ride.stage, app.count('/EndReservation')]).toEqual(['ended', 2]);
});

it('takes no ride for ended whose end was refused, when the trip state does not come', async () => {
  await TavroStateRepository.get(1);
  clearStateIterator();
  const ride = app.ride({ customer: app.maya, stage: 'driving' });
  app.operator.fail({ call: 'EndReservation', kind: 'refuse', code: 4999 });
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  await expect(Repository.endReservation(ride.id, 5)).rejects.toMatchObject({ response: { data: 4999 } });
  expect(ride.stage).toBe('driving');
});

it('asks for more time again once the customer has seen the first', async () => {
  const { id, vehicle } = app.ride({ customer: app.maya });
  const extend = () => Repository.extendReservation(id, 5, vehicle.id);
  await TavroStateRepository.get(1);
  app.operator.fail({ call: 'Update', kind: 'cutAfter' });
  await expect(extend()).rejects.toThrow(NoAnswerError);
  await TavroStateRepository.get(1);
  await extend();
  expect(open()[0].extensions).toBe(2);
});

it('takes an unseen reservation for the one that was wished, never for another', async () => {
  const [lost, other] = app.cars();
  app.operator.fail({ call: 'Create', kind: 'cutAfter' });
  await expect(Repository.createReservation({ carID: lost.id })).rejects.toThrow(NoAnswerError);
  await expect(Repository.createReservation({ carID: other.id })).rejects.toMatchObject({ response: { data: 4318 } });
  expect(TavroStateRepository.latest()).toMatchObject([{ carId: lost.id }]);
});

it('takes no cancelled booking for the one that the server has just refused', async () => {
  const { world } = app.operator;
  const [vehicle] = app.cars(ROUND_TRIP);
  const [start, end] = [24, 27].map((hours) => world.now() + hours * 3_600_000);
  app.ride({ customer: app.maya, vehicle, start, end, stage: 'cancelled' });
  const cancelled = await ReservationApi.getAllReservation(1, 15, start, end, true);
  expect(cancelled).toHaveLength(1);
  const list = jest.spyOn(ReservationApi, 'getAllReservation').mockResolvedValue(cancelled);
  app.operator.fail({ call: 'Create', kind: 'refuse', code: 4343 });
  const wish = { carID: vehicle.id, start: world.date(start), end: world.date(end) };
  await expect(Repository.bookRoundTrip(wish)).rejects.toMatchObject({ response: { data: 4343 } });
  expect(list).toHaveBeenCalledTimes(1);
});

it('holds the vehicle when a proxy repeats the request, whose second answer refuses it', async () => {
  const [vehicle] = app.cars();
  app.operator.fail({ call: 'Create', kind: 'twice' });
  const { response } = await Repository.createReservation({ carID: vehicle.id, projectID: 5 });
  expect([response.reservationID]).toEqual(open().map(({ id }) => id));
});

it('tells that a new reservation stands, and opens the map, when its news do not come', async () => {
  app.operator.fail({ call: 'GetState', kind: 'silence', always: true });
  clearStateIterator();
  app.sent.length = 0;
  stopClocks();
  const creation = Repository.createReservation({ carID: app.cars()[0].id, projectID: 5 });
  let isOver = false;
  creation.then(() => (isOver = true));
  await until(() => app.count('/GetState'));
  await jest.advanceTimersByTimeAsync(9900);
  expect([isOver, app.told]).toEqual([false, []]);
  await jest.advanceTimersByTimeAsync(200);
  expect(await creation).toMatchObject({ response: { reservationID: open()[0].id }, state: null });
  expect(app.told).toEqual(['Success: Reservation created successfully', 'only main']);
});

it('sends no change of dates that changes nothing, and the others in the words of the server', async () => {
  const [vehicle] = app.cars(ROUND_TRIP);
  const ride = app.ride({ customer: app.maya, vehicle, end: Date.now() + 7_200_000 });
  await Repository.updateReservation({}, ride.id, 1, vehicle.id);
  expect(app.count('/Update')).toBe(0);
  await until(() => trips().length);
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  const end = dayjs().add(3, 'day');
  const dates = { end: end.toDate() };
  await Repository.updateReservation(dates, ride.id, 1, vehicle.id);
  expect(dates).toEqual({ end: end.format('YYYY-MM-DD HH:mm') });
  await until(() => trips()[0].reservationDetails?.endDate.startsWith(end.format('YYYY-MM-DDTHH:mm')));
});

it('names the state of each booked ride', async () => {
  const list = await Repository.getAllReservation(1, 5, '2020-01-01', '2090-01-01', true);
  expect(list.length).toBeGreaterThan(0);
  expect(list.every(({ mainStatus, mainStatusID }) => mainStatus?.id === mainStatusID)).toBe(true);
  expect(app.count('/GetEnums')).toBe(1);
});

it('asks for a refused change again without a look at the trips', async () => {
  app.operator.fail({ call: 'Create', kind: 'refuse', code: 4000 });
  const request = { carID: app.cars()[0].id, projectID: 5 };
  await expect(Repository.createReservation(request)).rejects.toMatchObject({ response: { data: 4000 } });
  const { response, state } = await Repository.createReservation(request);
  expect(state).toMatchObject([{ reservationId: response.reservationID, scene: 'iamHereA2B' }]);
});
