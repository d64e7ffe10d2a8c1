import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { eventBus } from '../../../core/eventBus';
import { A2B_FLOW_ID, CarRepository, MainStatusEnum } from '../../../data';
import { scriptedApp, until } from '../../../data/scripted/app';
import { Actions } from '../../../navigation/service';
import { scriptedMap } from '../../../platform/map/scripted';
import { scripted } from '../../../platform/scripted';
import {
  attachStore,
  DbActionTypes,
  GeneralActionTypes,
  MapActionTypes,
  rootReducer,
  TripFlowActionTypes,
  type AppStore,
  type FlowState,
  type FreeParkingSpot,
} from '../../../store';
import { initUserData } from '../../account/editInfoActions';
import { setUserData } from '../../account/userData';
import { userChangeLocation } from '../../position/deviceLocation';
import { checkForChangeInNotification, updateAppState } from '../../start/wholeApp/phoneActions';
import { addressChanged, fetchAutoComplete } from './addressActions';
import { centerMapToCurrentLocation } from './centerMap';
import { getFreeParkingSpots, getPolygonsFromServer, v2FetchVehiclesAndParkingSpots } from './fetchActions';
import { selectedParkingMarker, setIsParkingAndPolygonsShowen } from './layerActions';
import { validatePolygon } from './layers/validatePolygon';
import { setScannedVehicleCoords } from './scannedVehicle';
import { markerSelected } from './selectVehicle';
import { showVehicle } from './showVehicle';
import { V2Map } from './V2Map';

const app = scriptedApp();
let store: AppStore;
const home = { latitude: 32.065165, longitude: 34.783402 };
const view = { ...home, latitudeDelta: 0.01, longitudeDelta: 0.006 };
const card = { current: { expand: jest.fn(), collapse: jest.fn() } };

beforeEach(() => {
  scriptedMap.reset();
  store = createStore(rootReducer, applyMiddleware(thunk));
  attachStore(store);
  jest.spyOn(Actions, 'currentScene').mockReturnValue('main');
  card.current.expand.mockClear();
  card.current.collapse.mockClear();
});

const configure = (settings: object) =>
  store.dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations: {}, settings } });

const openMap = () =>
  render(
    <Provider store={store}>
      <V2Map bottomSheetRef={card} a2AVehicleCardRef={card} />
    </Provider>,
  );

const map = () => store.getState().v2MapReducer;
const markers = (kind: RegExp) => screen.queryAllByTestId(kind);

it('fetches where the map comes to rest, and leads from a tapped car to its card', async () => {
  openMap();
  await act(() => scriptedMap.settle(view));
  await act(() => until(() => map().vehicles.length));
  await act(() => scriptedMap.settle({ ...view, latitude: 32.01 }));
  await act(() => scriptedMap.settle(view));
  expect(app.count('/vFlat')).toBe(1);
  await act(() => until(() => app.count('/vFlat') === 2));
  expect(map().mapCurrentCoords).toEqual(home);

  const [car] = markers(/^a2B/);
  await act(async () => {
    fireEvent.press(car);
    await until(() => store.getState().v2showResultMapReducer.cardCars);
  });
  expect(`a2B ${store.getState().v2showResultMapReducer.cardCars?.id}`).toBe(car.props.testID);
  expect(card.current.expand).toHaveBeenCalledWith(1);
  expect(scripted.stored.get('a2b_reservation_uid')).toHaveLength(36);
  expect(scriptedMap.moves).toMatchObject([{ how: 'fitToCoordinates', options: { edgePadding: { top: -90 } } }]);
  expect(screen.getByTestId('map').props.accessibilityState.disabled).toBe(true);
});

it('fetches the whole region once where the configuration says so, and again for a tapped city', async () => {
  configure({ getAllVehicles: true });
  openMap();
  await act(() => until(() => map().vehicles.length));
  await act(() => scriptedMap.settle({ ...view, latitudeDelta: 1, longitudeDelta: 1 }));
  expect(app.count('/vFlat')).toBe(1);
  await act(async () => {
    fireEvent.press(markers(/^city/)[0]);
    await until(() => app.count('/vFlat') === 2);
  });
  expect(scriptedMap.moves).toMatchObject([{ how: 'animateToRegion', to: { latitudeDelta: 0.01935 } }]);
});

it.each([{}, { getAllVehicles: true }])(
  'fetches again when the app comes back to the front, with %j',
  async (settings) => {
    configure(settings);
    openMap();
    await act(() => scriptedMap.settle(view));
    await act(() => until(() => map().vehicles.length));
    await act(async () => void store.dispatch(updateAppState('background')));
    expect(app.count('/vFlat')).toBe(1);
    await act(async () => void store.dispatch(updateAppState('active')));
    await act(() => until(() => app.count('/vFlat') === 2));
  },
);

it('shows small vehicles that stand alone where the operator wants them, each with its card', async () => {
  openMap();
  await act(() => scriptedMap.settle({ ...view, latitudeDelta: 0.004, longitudeDelta: 0.003 }));
  await act(() => until(() => map().vehicles.length));
  const small = () => markers(/^(moped|kickScooter)/);
  expect(small()).toEqual([]);
  act(() => void configure({ showSingleSmallVehicles: true }));
  expect(new Set(small().map(({ props }) => props.accessibilityLabel.split(',')[0]))).toEqual(
    new Set(['Moped', 'Scooter']),
  );
  await act(async () => {
    fireEvent.press(small()[0]);
    await until(() => store.getState().v2showResultMapReducer.cardCars);
  });
  expect(small()[0].props.testID).toContain(String(store.getState().v2showResultMapReducer.cardCars?.id));
});

it.each([
  ['the customer’s place', 1, () => undefined],
  [
    'nowhere without a position, and can be asked again',
    0,
    () => void (scripted.permissions = { 'android.permission.ACCESS_FINE_LOCATION': 'denied' }),
  ],
  ['nowhere when the phone finds none', 0, () => void (scripted.position = null)],
])('moves to %s', async (_, moves, prepare) => {
  prepare();
  openMap();
  await act(async () => {
    store.dispatch(centerMapToCurrentLocation(true));
    await until(() => !store.getState().v2planMyTripReducer.isCenterMapToCurrentLocation);
  });
  expect(scriptedMap.moves).toHaveLength(moves);
});

it('goes along to where a ride has ended, if it may know that', async () => {
  openMap();
  store.dispatch(userChangeLocation(32.2, 34.9));
  const ride = async () => {
    for (const mainStatus of [MainStatusEnum.Active, MainStatusEnum.Ended]) {
      const payload = [{ projectId: A2B_FLOW_ID, mainStatus } as FlowState];
      await act(async () => void store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload }));
    }
  };
  await ride();
  scripted.permissions = { 'android.permission.ACCESS_FINE_LOCATION': 'denied' };
  await ride();
  expect(scriptedMap.moves).toMatchObject([{ to: { center: { latitude: 32.2, longitude: 34.9 } } }]);
});

it('keeps what the map shows when an answer is lost or refused', async () => {
  const fetchAll = async () => {
    await store.dispatch(v2FetchVehiclesAndParkingSpots({ coords: home }, 15, scriptedMap.bounds));
    await store.dispatch(getPolygonsFromServer());
    await getFreeParkingSpots(home.latitude, home.longitude, store.dispatch);
    store.dispatch(addressChanged('Maple'));
    await store.dispatch(fetchAutoComplete());
    const { vehicles, points, a2bParkings, searchResult } = map();
    return [vehicles, points, a2bParkings, searchResult, store.getState().mainReducer.mopedPolygons] as unknown[][];
  };
  const shown = await fetchAll();
  expect(shown.map((list) => list.length > 0)).toEqual([true, true, true, true, true]);
  expect(shown[2][0]).toMatchObject({ location: { latitude: expect.any(Number), address: expect.any(String) } });
  for (const kind of ['cutBefore', 'refuse'] as const) {
    // The first two calls are sent a second time when they fail.
    for (const call of ['vFlat', 'vFlat', 'Polygons', 'Polygons', 'FreeParking', 'GetAddresList']) {
      app.operator.fail({ call, kind, code: 4000 });
    }
    expect(await fetchAll()).toEqual(shown);
  }
});

it('fills an empty map as soon as the server answers, and drops what an older search finds', async () => {
  const search = (latitude: number) =>
    store.dispatch(v2FetchVehiclesAndParkingSpots({ coords: { ...home, latitude } }, 15, scriptedMap.bounds));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  for (let call = 0; call < 2; call += 1) app.operator.fail({ call: 'vFlat', kind: 'refuse', status: 500 });
  await search(home.latitude);
  expect(map().vehicles).toEqual([]);
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await until(() => map().vehicles.length);

  const shown = map().vehicles;
  app.operator.fail({ call: 'vFlat', kind: 'delay', milliseconds: 200 });
  const older = search(31);
  await search(home.latitude);
  await older;
  expect(map().vehicles).toEqual(shown);
});

it('fetches nothing without a position', async () => {
  scripted.permissions = { 'android.permission.ACCESS_FINE_LOCATION': 'denied' };
  await store.dispatch(v2FetchVehiclesAndParkingSpots());
  await store.dispatch(v2FetchVehiclesAndParkingSpots({ coords: { latitude: 0, longitude: 0 } }));
  expect(app.sent).toEqual([]);
});

it('tells the server to send SMS exactly while no notification reaches the customer', async () => {
  const { loginResponse } = await app.signIn(app.maya);
  store.dispatch(setUserData(loginResponse.user));
  // The account page was open before the number changed.
  const { phoneNumber } = app.maya.data.personal;
  store.dispatch(initUserData('', '+972500000000'));
  const setting = () => app.maya.data.notification.notificationViaSMS;
  const check = async (permission: 'granted' | 'denied') => {
    scripted.permissions = { notifications: permission };
    await store.dispatch(checkForChangeInNotification());
    await until(() => setting() === (permission !== 'granted'));
  };
  await check('denied');
  await check('granted');
  app.sent.length = 0;
  await check('granted');
  app.operator.fail({ call: 'Get', kind: 'cutBefore' });
  scripted.permissions = { notifications: 'denied' };
  await store.dispatch(checkForChangeInNotification());
  expect(app.sent).toEqual(['GET /GetUser/Get', 'GET /GetUser/Get']);
  expect(app.maya.data.personal.phoneNumber).toBe(phoneNumber);
});

it('selects a found vehicle unless its card was closed before that', () => {
  jest.useFakeTimers();
  const isSelectedAfter = (...positions: number[]) => {
    store.dispatch({ type: MapActionTypes.FETCH_MARKER_SELECTED_CARS_SUCCESS, payload: [{ id: 2 }] });
    store.dispatch(showVehicle(home, { id: 1, vType: 1 }, 5));
    expect(store.getState().v2showResultMapReducer.cardCars).toBeNull();
    for (const position of positions) eventBus.emit('a2bSliderChange', position);
    jest.advanceTimersByTime(3000);
    return store.getState().v2showResultMapReducer.isMarkerSelected;
  };
  expect([isSelectedAfter(0, -1), isSelectedAfter(0)]).toEqual([false, true]);

  const asked = jest.spyOn(CarRepository, 'getCarsV2').mockResolvedValue([]);
  store.dispatch(showVehicle(home, { id: 1, vType: 1 }, 5));
  store.dispatch(markerSelected({ id: 2, vType: 1 }, 5));
  jest.advanceTimersByTime(3000);
  expect(asked.mock.calls.map(([id]) => id)).toEqual([2]);
  jest.useRealTimers();
});

it('closes a parking and a station before the card of a found vehicle comes up, which a slow map finds filled', async () => {
  store.dispatch(selectedParkingMarker({ id: 1 } as FreeParkingSpot));
  store.dispatch(setScannedVehicleCoords(home));
  store.dispatch({ type: MapActionTypes.FETCH_MARKER_SELECTED_CARS_SUCCESS, payload: [{ id: 2 }] });
  openMap();
  expect([map().selectedParkingMarker, store.getState().v2showResultMapReducer.cardCars]).toEqual([null, { id: 2 }]);
  expect([card.current.collapse.mock.calls.length, card.current.expand.mock.calls.length]).toEqual([1, 0]);
  await act(() => until(() => card.current.expand.mock.calls.length));
});

it('shows parkings and zones only when switched on, each with its filter and region', async () => {
  const hidden: unknown[] = [];
  eventBus.on('hideBottomNavigationListener', (isHidden) => hidden.push(isHidden));
  openMap();
  await act(() => until(() => map().a2bParkings.length && store.getState().mainReducer.mopedPolygons.length));
  const shown = () => [markers(/^parking/).length > 0, markers(/^polygon/).map(({ props }) => props.testID)];
  expect(shown()).toEqual([false, []]);

  act(() => void store.dispatch(setIsParkingAndPolygonsShowen()));
  expect(shown()).toEqual([true, ['polygon #ffc140']]);
  const elsewhere = { type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: 4 } };
  act(() => void store.dispatch(elsewhere));
  expect(shown()).toEqual([true, ['polygon #9100e9', 'polygon #ffc140']]);

  fireEvent.press(markers(/^parking/)[0]);
  expect(map().selectedParkingMarker).toBe(map().a2bParkings[0]);
  expect([card.current.collapse.mock.calls.length, hidden]).toEqual([1, [true]]);

  const filters = { a2aCars: true, a2bCars: false, mopeds: false, scooters: true };
  act(() => void store.dispatch({ type: GeneralActionTypes.SET_QUICK_FILTER_BOOL, ...filters }));
  expect(shown()).toEqual([false, ['polygon #ffc140']]);
});

it('draws no zone that is meant for others', () => {
  const zone = { polygonPoints: [], vTypes: [2, 3], modalityId: 3, polygonType: 1 };
  const others = [{}, { vTypes: [1] }, { modalityId: 4 }, { polygonType: 2 }];
  expect(others.map((changes) => validatePolygon({ ...zone, ...changes }, 3, 3, 1))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
