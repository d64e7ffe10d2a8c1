import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { firstSettings } from '../../../sandbox/settings';
import { texts } from '../../../sandbox/texts';
import { ONE_WAY } from '../../../sandbox/world/vehicles';
import { draw } from '../../components/testing';
import { eventBus } from '../../core/eventBus';
import { scriptedApp, until } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { startTrace } from '../../platform/analytics';
import { given } from '../../platform/kit';
import { scripted } from '../../platform/scripted';
import {
  DbActionTypes,
  dispatch,
  GeneralActionTypes,
  getState,
  MapActionTypes,
  TripFlowActionTypes,
} from '../../store';
import { setUserData } from '../account/userData';
import { getAllCreditDetails } from '../credit/creditDetails';
import { markerSelected } from '../map/vehicleMap/selectVehicle';
import { getFiltersByRegion } from '../start/regions';
import Main from './screens/Main';

const PARKING_DELAY = 250;

const app = scriptedApp();
let opened: jest.SpyInstance;
let scene: string;
let changeAppState: (state: AppStateStatus) => Promise<void>;

beforeEach(() => {
  scene = 'main';
  opened = jest.spyOn(Actions, 'navigateTo').mockImplementation();
  jest.spyOn(Actions, 'currentScene').mockImplementation(() => scene);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = (state) => act(async () => listener(state));
    return { remove: jest.fn() } as never;
  });
});

async function openHome() {
  draw(<Main />, { translations: texts.en });
  const settings = { ...firstSettings(), currency: { symbol: '₪' } };
  await act(async () => {
    dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations: texts.en, settings } });
    await dispatch(getFiltersByRegion(101));
  });
}

const signIn = () =>
  act(async () => {
    const { loginResponse } = await app.signIn(app.maya);
    dispatch(setUserData(loginResponse.user));
    dispatch(getAllCreditDetails());
    await until(() => getState().creditReducer.creditTotal > 0);
  });

const press = (name: string | RegExp) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

it('invites a guest to join, and shows a customer the credit and the radar', async () => {
  await openHome();
  await press(/^Join in minutes/);
  expect(getState().onBoardingReducer.registrationSourcePage).toBe('HomeScreen');
  await press(/^Already have an account/);
  await press('Your credit, ₪0.00');
  expect(screen.queryByRole('button', { name: /car$/ })).toBeNull();

  await signIn();
  expect(screen.queryByText('Sign in')).toBeNull();
  await press(/^Your credit, ₪40.00/);
  await press('Look out for a car');
  expect(opened.mock.calls.map(([route]) => route)).toEqual([
    'newLogin',
    'redirectToRegistration',
    'creditHome',
    'RadarMainPage',
  ]);

  act(
    () =>
      void dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [{ reservationId: 7, projectId: 1 }] }),
  );
  await press('Look out for a car');
  expect(getState().radar.status).toBe('ride_is_active');
});

it.each([
  [0, ['finishUDLFail', { typeOfError: 4409 }]],
  [10, ['updateDriverLicense', undefined]],
])('leads a licence that runs out, in stage %i, to %j', async (driverLicenseStage, expected) => {
  await openHome();
  await signIn();
  const drivingSettings = { driverLicenseInTimeRangeExpire: true, driverLicenseStage };
  act(() => void dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: { drivingSettings } }));
  fireEvent.press(screen.getByRole('link', { name: 'Update licence' }));
  expect(opened.mock.calls).toEqual([expected]);
});

it('hides the vehicles of a filter that is pressed, and offers filters only where there are enough', async () => {
  await openHome();
  fireEvent.press(screen.getByRole('switch', { name: 'Mopeds' }));
  expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(3);
  expect(getState().quickFiltersReducer.mopeds).toBe(false);
  await act(() => dispatch(getFiltersByRegion(101)));
  expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(4);
  expect(getState().quickFiltersReducer.mopeds).toBe(true);
  const settings = { displayQuickFilterNumber: 4 };
  act(() => void dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations: {}, settings } }));
  expect(screen.queryAllByRole('switch')).toEqual([]);
});

it('opens the help page also when the request can’t be noted', async () => {
  await openHome();
  expect(screen.queryByRole('button', { name: 'Help' })).toBeNull();
  await signIn();
  await press('Help');
  scripted.stored.set = () => {
    throw new Error('The phone is full');
  };
  await press('Help');
  expect(opened.mock.calls).toEqual([
    ['HelpSectionPage', { fromMain: true, trace: expect.anything() }],
    ['HelpSectionPage', { fromMain: true }],
  ]);
});

it('measures the time from the tap on a car to its card', async () => {
  await openHome();
  act(() => void dispatch({ type: MapActionTypes.SET_TRACE_TAP_A2B_MARKER, payload: startTrace('tap', { uid: 'a' }) }));
  expect(given.filter(({ what }) => what === 'trace tap').map(({ values }) => values)).toEqual([
    { uid: 'a', event_description2: 'vehicle card displayed', milliseconds: expect.any(Number) },
  ]);
});

it('opens the card of a vehicle that comes back without a tap', async () => {
  await openHome();
  const [{ id, plate }] = app.cars();
  await act(() => dispatch(markerSelected({ id, vType: 1 }, ONE_WAY)));
  expect(screen.getByText(new RegExp(plate))).toBeOnTheScreen();
});

it('answers the back button for the screens over it', async () => {
  await openHome();
  expect(scripted.pressBack()).toBe(true);
  expect(getState().mainReducer.showExitPopup).toBe(true);
  // During a break the page of the running ride lies below.
  for (scene of ['drivingScooter', 'stopOver']) expect(scripted.pressBack()).toBe(true);
  expect(opened.mock.calls).toEqual([
    ['main', undefined],
    ['main', undefined],
  ]);
  // On another screen the navigator gets the press, and goes back.
  scene = 'phoneLogin';
  expect(scripted.pressBack()).toBe(false);
});

it('follows a link once, however often the app was left', async () => {
  await openHome();
  scripted.openLink('tavro://faq');
  expect(opened).not.toHaveBeenCalled();
  await changeAppState('background');
  await changeAppState('active');
  await changeAppState('background');
  await act(async () => scripted.openLink('tavro://faq'));
  expect(opened.mock.calls).toEqual([['faq']]);
});

it.each([
  ['main', '{"loginToken":"a"}', true],
  ['automaticReviewLong', '{"loginToken":"a"}', false],
  ['main', 'null', false],
])('on coming back to "%s" with the registration %s, asks for its review: %s', async (current, stored, isAsking) => {
  await openHome();
  scene = current;
  scripted.secrets.set('RegistrationStateObj', stored);
  await changeAppState('background');
  await changeAppState('active');
  expect(getState()).toMatchObject({ onBoardingReducer: { shouldBe: isAsking }, mainReducer: { appState: 'active' } });
});

it('knows where the customer has gone while the app was in his pocket', async () => {
  const found = jest.fn();
  eventBus.on('user_location_change', found);
  await openHome();
  await changeAppState('background');
  scripted.position = { latitude: 32.2, longitude: 34.9 };
  await changeAppState('active');
  expect(found).toHaveBeenCalledWith(scripted.position);
});

describe('the sheet of a parking', () => {
  const spot = { id: 1, latitude: 1, longitude: 2, assetTypeId: 2, fullAddress: 'Maple Street 4, Old Town' };
  const select = (selectedParking: typeof spot | null) =>
    act(() => void dispatch({ type: GeneralActionTypes.PARKING_MARKER_SELECTED_V2, selectedParking }));
  const waitForSheet = () => act(() => jest.advanceTimersByTime(PARKING_DELAY));
  const showParkings = () => act(() => void dispatch({ type: GeneralActionTypes.IS_POLYGON_SHOWN }));

  beforeEach(async () => {
    await openHome();
    jest.useFakeTimers();
    showParkings();
  });
  afterEach(() => jest.useRealTimers());

  it('tells where it is, in place of the tabs, until parkings are hidden', () => {
    const tabs: boolean[] = [];
    eventBus.on('hideBottomNavigationListener', (isHidden) => tabs.push(isHidden));
    select(spot);
    waitForSheet();
    expect(screen.getByText('Moped parking')).toBeOnTheScreen();
    expect(screen.getByText(spot.fullAddress)).toBeOnTheScreen();
    showParkings();
    expect(screen.queryByText(spot.fullAddress)).toBeNull();
    expect(getState().v2MapReducer.selectedParkingMarker).toBeNull();
    expect(tabs).toEqual([true, false]);
  });

  it('stays away when the choice is taken back before it opens', () => {
    select(spot);
    select(null);
    waitForSheet();
    expect(screen.queryByText(spot.fullAddress)).toBeNull();
  });
});
