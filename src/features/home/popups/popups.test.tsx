import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { texts } from '../../../../sandbox/texts';
import { isLive, reservationsOf } from '../../../../sandbox/world/reservations';
import { fleet } from '../../../../sandbox/world/vehicles';
import { draw } from '../../../components/testing';
import { setColorsV2 } from '../../../core/palette';
import { scriptedApp, stopClocks, until as waitUntil } from '../../../data/scripted/app';
import { Actions } from '../../../navigation/service';
import { given } from '../../../platform/kit';
import { scripted } from '../../../platform/scripted';
import { secureStorage } from '../../../platform/secureStorage';
import {
  DbActionTypes,
  dispatch,
  GeneralActionTypes,
  getState,
  MapActionTypes as Map,
  TripFlowActionTypes,
  type MapVehicle,
  type StoreAction,
} from '../../../store';
import { setUserData } from '../../account/userData';
import { markerSelected } from '../../map/vehicleMap/selectVehicle';
import MainMapPopups from './MainMapPopups';
import { raised } from './raised';

const app = scriptedApp();
const { told } = app;

beforeAll(() => setColorsV2());
beforeEach(stopClocks);

function openApp(language: keyof typeof texts = 'en') {
  app.configure({}, language);
  draw(<MainMapPopups bottomSheetRef={createRef()} />, app);
}

const set = (action: StoreAction) => act(() => void dispatch(action));
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const until = (holds: () => unknown) => act(() => waitUntil(holds));
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

/** Maya's present reservation, without those that are booked for later. */
const live = () => {
  const { world } = app.operator;
  return reservationsOf(world, app.maya).filter((one) => isLive(world, one));
};

const paying = { personal: { customerToken: 'maya' }, accountDetails: {} };
const invited = { personal: { customerToken: 'noa' }, accountDetails: null };

const {
  accountDeleted,
  cardMissing,
  cardRefused,
  guest,
  hours,
  leaving,
  license,
  longerRefused,
  lowFuel,
  noCamera,
  noPosition,
  oldLicense,
  oneAtATime,
  plan,
  rideLimit,
  taken,
  tooFar,
} = raised;

it.each<[string, StoreAction, object | null, string, string[]]>([
  ['Sign in and the car is yours.', guest, null, 'Sign in', ['newLogin']],
  ['Sign in and the car is yours.', guest, null, 'Not now', []],
  ['We couldn’t hold the deposit. Try another card.', cardRefused, paying, 'Another card', ['addCreditCard']],
  ['We couldn’t hold the deposit. Please ask the owner of the account.', cardRefused, invited, 'Got it', []],
  ['We couldn’t charge the longer time. Try another card.', longerRefused, paying, 'Another card', ['addCreditCard']],
  ['We couldn’t charge the longer time. Please ask the owner of the account.', longerRefused, invited, 'Got it', []],
  ['One at a time', oneAtATime, paying, 'Got it', []],
  ['You already have a vehicle.', rideLimit, paying, 'See the plans', ['upgradePricePlan']],
  ['You already have a vehicle.', rideLimit, paying, 'Close', []],
  ['One card missing', cardMissing, paying, 'Add a card', ['addCreditCard']],
  ['One card missing', cardMissing, paying, 'Close', []],
  ['This vehicle can’t be reserved at this hour.', hours, paying, 'Got it', []],
  ['Not in your plan', plan, paying, 'Got it', []],
  ['Your licence is too young for this car.', license, paying, 'CANCEL', []],
  ['You are 640 m away. Do you want to cancel the reservation?', tooFar, paying, 'Keep it', []],
  ['Time for a new licence', oldLicense, paying, 'Later', []],
  ['Nearly empty', lowFuel, paying, 'I’ll refuel', []],
  ['Nearly empty', lowFuel, paying, 'End the ride', ['endRideA2ACars']],
  ['Somebody was faster', taken, paying, 'Got it', []],
  ['No access to the camera', noCamera, null, 'Not now', []],
  ['Do you want to close the app?', leaving, null, 'Close the app', []],
  ['Do you want to close the app?', leaving, null, 'Stay', []],
])('"%s" closes and leads on: %#', async (text, flag, user, button, expected) => {
  openApp();
  set({ type: DbActionTypes.USER_UPDATE, user, users: [] });
  set(flag);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await press(button);
  expect(buttons()).toEqual([]);
  await wait(1000);
  expect(told).toEqual(expected);
});

/** What analytics were told on the way to a reservation. */
const steps = () =>
  given
    .filter(({ what }) => /^(PopUp|Tap)_/.test(what))
    .map(({ what, values }) => [what, (values as { uid?: string }).uid]);

describe('the last question before a reservation', () => {
  const car = () => ({ id: app.cars()[0].id, vType: 1, tavroType: 5 });
  const held = () => live().map(({ vehicle }) => vehicle.id);

  async function ask() {
    openApp();
    await act(async () => {
      const { loginResponse } = await app.signIn(app.maya);
      dispatch(setUserData(loginResponse.user));
    });
    scripted.stored.set('a2b_reservation_uid', 'attempt-1');
    app.sent.length = 0;
    given.length = 0;
    await act(async () => void dispatch({ type: Map.OPEN_A2B_RESERVER_CAR_POPUP, car: car() }));
  }

  it('reserves once, a second after the first of two presses', async () => {
    await ask();
    await press('Yes, reserve');
    await wait(500);
    await press('Yes, reserve');
    await wait(499);
    expect(app.count('/Reservations/Create')).toBe(0);
    await wait(1);
    // The request is on its way, so the customer would get the car even after "Not now".
    await press('Not now');
    expect(buttons()).toContain('Yes, reserve');
    await until(() => told.length);
    expect([told, held(), buttons()]).toEqual([['iamHereA2B'], [car().id], []]);
    expect(app.count('/Reservations/Create')).toBe(1);
    expect(steps()).toEqual([
      ['PopUp_Appeared', 'attempt-1'],
      ['Tap_Button_Create_Ride', 'attempt-1'],
    ]);
  });

  it.each(['Not now', 'Close'])('reserves nothing for whoever thinks again and presses "%s"', async (button) => {
    await ask();
    await press('Yes, reserve');
    await wait(900);
    await press(button);
    expect(buttons()).toEqual([]);
    // The answer to the first question doesn't reserve the car of the second one.
    set({ type: Map.OPEN_A2B_RESERVER_CAR_POPUP, car: car() });
    await wait(5000);
    expect([app.sent, held()]).toEqual([[], []]);
  });

  it('reserves another operator’s scooter as such, also after a look at a station', async () => {
    openApp();
    await act(() => app.enter(app.maya));
    const scooter = fleet(app.operator.world).vehicles.find(({ vType }) => vType === 6)!;
    app.walkTo(scooter);
    set({ type: Map.MARKER_SELECTED, payload: { vType: 1 } as MapVehicle });
    await act(() => dispatch(markerSelected({ ...scooter, licencePlate: scooter.plate }, 5)));
    set({ type: Map.OPEN_A2B_RESERVER_CAR_POPUP, car: getState().v2showResultMapReducer.cardCars! });
    await press('Yes, reserve');
    await wait(1000);
    await until(() => told.length);
    expect([told, held()]).toEqual([['iamHereScooter'], [scooter.id]]);
  });
});

it('signs out a customer whose account is deleted, also at the second try', async () => {
  openApp();
  await act(() => app.enter(app.maya));
  set(accountDeleted);
  expect(buttons()).toEqual(['Close']);
  jest.spyOn(secureStorage, 'removeItem').mockRejectedValueOnce(new Error('locked'));
  await press('Close');
  await until(() => buttons().length);
  await press('Close');
  await until(() => scripted.restarts);
  expect([getState().db.user, buttons()]).toEqual([null, []]);
});

it('gives a vehicle back that is too far away', async () => {
  openApp();
  await act(() => app.signIn(app.maya));
  const { id } = app.ride({ customer: app.maya });
  set({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId: id, projectId: 5 }] });
  set(tooFar);
  await press('Cancel reservation');
  await until(() => !live().length);
  expect(buttons()).toEqual([]);
});

it('asks for the camera until it may photograph the new licence', async () => {
  openApp();
  set(oldLicense);
  scripted.permissions['android.permission.CAMERA'] = 'denied';
  await press('Add new licence');
  expect(buttons()).toContain('Add new licence');
  scripted.permissions = {};
  await wait(300);
  await press('Add new licence');
  expect([told, buttons()]).toEqual([['licenseDetailsUpdate'], []]);
});

it('calls the region’s own number, else the one that the texts name', async () => {
  openApp('he');
  act(() => app.configure({ callCenterNumber: { 101: '*1234' } }, 'he'));
  for (const region of [101, 200]) {
    set({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: region } });
    set(license);
    await press('חייג אלינו');
    await wait(300);
  }
  expect(scripted.opened).toEqual(['tel:*1234', 'tel:*3700']);
});

it('leaves whoever declines the position on his page', async () => {
  openApp();
  act(() => Actions.iamHereA2B());
  told.length = 0;
  set(noPosition);
  await press(texts.en.location_popup_decline);
  expect([told, getState().mainReducer.gpsError, app.sent]).toEqual([[], false, []]);
});

it('shows one popup at a time, and asks for the position until the settings were open', async () => {
  openApp();
  set(plan);
  set(noPosition);
  expect(screen.queryByText('Not in your plan')).toBeNull();
  await press('Open settings');
  expect([scripted.opened, getState().mainReducer.gpsError]).toEqual([['settings'], false]);
  expect(screen.getByText('Not in your plan')).toBeOnTheScreen();
});
