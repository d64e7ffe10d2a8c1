import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { draw } from '../../../components/testing';
import { getCurrent } from '../../../core/clock';
import { scriptedApp } from '../../../data/scripted/app';
import { dispatch, TripFlowActionTypes } from '../../../store';
import { HeaderState } from './HeaderState';

const SECOND = 1000;

const app = scriptedApp();
beforeEach(() => {
  jest.useFakeTimers({
    now: new Date('2023-03-05T12:00:00'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
});

const showTrips = (trips: object[]) =>
  act(async () => void dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: trips }));

const shown = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().filter(Boolean).join(''));

const [pending, ready, active] = [
  { mainStatus: 0, secondaryStatus: 1 },
  { mainStatus: 2, secondaryStatus: 20 },
  { mainStatus: 1, secondaryStatus: 40 },
];
const end = { reservationDetails: { endDate: '2023-03-05T14:30:00' } };
const roundTrip = (changes: object) => ({ projectId: 1, vType: 1, lastUpdated: getCurrent(), ...end, ...changes });
const oneWay = (changes: object, reservationDate = {}) => ({
  projectId: 5,
  vType: 2,
  lastUpdated: getCurrent(),
  reservationDate,
  ...changes,
});
const held = (extensionTimeSecondsPassed: number) => ({ extensionTimeSecondsPassed });
const driven = (billingStartTimeSecondsPassed: number) => ({ billingStartTimeSecondsPassed });

it.each<[string, () => object[], string[]]>([
  ['no trip', () => [{}], []],
  ['a booked round trip', () => [roundTrip(ready)], ['Your reservation', 'Ends on Sun, Mar 05, 14:30']],
  ['a round trip without an end', () => [roundTrip({ ...active, reservationDetails: {} })], ['Your ride']],
  ['a one-way trip that is neither held nor driven', () => [oneWay(ready)], []],
  ['a held vehicle', () => [oneWay(pending, held(120))], ['Your reservation', 'Held for you for 02:00']],
  [
    'a vehicle held for exactly an hour',
    () => [oneWay(pending, held(3600))],
    ['Your reservation', 'Held for you for 60:00'],
  ],
  ['a hold that is over', () => [oneWay(pending, held(0))], ['Your reservation', 'Your time is over']],
  ['a ride', () => [oneWay(active, driven(90))], ['Your ride', '01:30']],
  ['a ride that costs nothing yet', () => [oneWay(active, driven(0))], ['Your ride', '00:00']],
  [
    'a ride of more than an hour that rests',
    () => [oneWay({ mainStatus: 1, secondaryStatus: 30 }, driven(4000))],
    ['Your ride', '66:40'],
  ],
  ['a booked round trip beside a ride', () => [oneWay(active, driven(90)), roundTrip(ready)], ['Your ride', '01:30']],
  [
    'a booked round trip beside a held vehicle',
    () => [oneWay(pending, held(120)), roundTrip(ready)],
    ['Your reservation', 'Held for you for 02:00'],
  ],
  ['two rides', () => [oneWay(active, driven(90)), roundTrip(active)], ['Your ride', '01:30']],
])('tells of %s', async (_, trips, expected) => {
  draw(<HeaderState />, { translations: texts.en });
  await showTrips(trips());
  expect(shown()).toEqual(expected);
});

it.each([
  ['he', 'עד: 5 במרץ, 14:30'],
  ['es', 'Hasta el Dom, Mar 5 , 14:30'],
] as const)('words the end of a round trip in %s', async (language, expected) => {
  draw(<HeaderState />, { language, translations: texts[language] });
  await showTrips([roundTrip(active)]);
  expect(shown()[1]).toBe(expected);
});

it('counts a hold down, asks how things stand as it ends, and starts anew with a longer one', async () => {
  draw(<HeaderState />, { translations: texts.en });
  await showTrips([oneWay(pending, held(7))]);
  const asked: number[] = [];
  for (let second = 6; second >= 0; second -= 1) {
    await act(async () => void jest.advanceTimersByTime(SECOND));
    asked.push(app.count('GetState'));
  }
  expect(asked).toEqual([0, 1, 1, 2, 2, 2, 3]);
  expect(shown()[1]).toBe('Your time is over');
  await showTrips([oneWay(pending, held(600))]);
  expect(shown()[1]).toBe('Held for you for 10:00');
});

it('leads to the screen of the trip whose clock it shows', async () => {
  const routToScreen = jest.fn();
  draw(<HeaderState />, { translations: texts.en });
  await showTrips([roundTrip(active), oneWay({ ...active, scene: 'drivingA2B', routToScreen })]);
  fireEvent.press(screen.getByRole('button'));
  expect(routToScreen).toHaveBeenCalledWith('drivingA2B');
});
