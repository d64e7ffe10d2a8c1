import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { AddressRepository, CarRepository, ReservationRepository, VehiclesRepository } from '../../data';
import { errorToast, LOST, scriptedApp, until } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { dispatch, getState, MapActionTypes } from '../../store';
import { a2AmarkerSelectedFromList } from '../map/vehicleMap/selectVehicle';
import { fetchA2ACategories } from './categories';
import { keepDepartureAhead } from './formActions';
import { addressSelected, setLocationToCurrentLocation } from './place/placeActions';
import { searchA2aFromMap, v2searchForCarsAccordingToFilters } from './search';

const DAY = 86_400_000;

const app = scriptedApp();

const results = () => getState().v2showResultMapReducer;

describe('the check of the car on the card', () => {
  const sheet = { current: { expand: jest.fn(), collapse: jest.fn() } };

  const check = async () => {
    const [vehicle] = app.cars(ROUND_TRIP);
    const [car] = await CarRepository.populateCarByEnums(await CarRepository.getCarsV2(vehicle.id, ROUND_TRIP));
    await dispatch(a2AmarkerSelectedFromList(car));
    dispatch(keepDepartureAhead());
    await dispatch(searchA2aFromMap(car, sheet));
    return car;
  };

  it('keeps the card open for a free car', async () => {
    const car = await check();
    expect(results().resultSearchA2ASingle).toMatchObject([{ id: car.id }]);
    expect(sheet.current.collapse).not.toHaveBeenCalled();
  });

  it('lists the free cars around a taken one, the nearest first', async () => {
    const [vehicle] = app.cars(ROUND_TRIP);
    const now = Date.now();
    app.ride({ customer: app.dan, vehicle, start: now - DAY, end: now + DAY });
    const car = await check();
    const { resultSearchA2aForList: list, headerListReasult, loadingA2A } = results();
    expect(list.length).toBeGreaterThan(1);
    expect(list.map(({ distance }) => distance)).toEqual(list.map(({ distance }) => distance).sort((a, b) => a - b));
    expect(list.every(({ id, meta }) => id !== car.id && meta?.categoryID === car.meta?.categoryID)).toBe(true);
    expect(headerListReasult).toMatchObject({ address: car.location?.address, days: '0', hours: '2' });
    expect(loadingA2A).toBe(false);
    expect(sheet.current.collapse).toHaveBeenCalledTimes(1);
    await until(() => app.told.includes('A2aListView'));
  });

  it('tells a lost connection, and waits no longer', async () => {
    app.operator.fail({ call: 'SearchA2ASingle', kind: 'cutBefore', always: true });
    await check();
    expect(app.told).toEqual([LOST]);
    expect(results().loadingA2A).toBe(false);
  });
});

describe('the search from the form', () => {
  it.each([
    ['lists what it finds', undefined, false],
    ['tells a refusal', 4103, true],
  ])('%s', async (_what, code, isRefused) => {
    if (code) app.operator.fail({ call: 'SearchA2A', kind: 'refuse', code, always: true });
    app.configure();
    await dispatch(fetchA2ACategories());
    await dispatch(v2searchForCarsAccordingToFilters());
    const { resultSearchA2aForList: list, headerListReasult, loadingA2A } = results();
    expect([list.length === 0, headerListReasult.category === '', loadingA2A]).toEqual([isRefused, isRefused, false]);
    expect(app.told.slice(1)).toEqual(isRefused ? [errorToast('error_customMessage_4103'), 'back'] : []);
  });

  it('goes around the customer once the chosen place is erased, also while nobody finds him', async () => {
    dispatch({ type: MapActionTypes.TAKE_ME_TO_SELECTED_REGION, position: { lat: 32.1, long: 34.9 } });
    scripted.position = null;
    await dispatch(setLocationToCurrentLocation());
    const search = jest.spyOn(VehiclesRepository, 'searchA2A');
    await dispatch(v2searchForCarsAccordingToFilters());
    const { userLat: latitude, userLng: longitude } = getState().location;
    expect(search.mock.calls[0][0]).toMatchObject({ latitude, longitude });
  });

  it.each([
    ['waits for the address that was just chosen', { kind: 'delay', milliseconds: 100 }, true],
    ['looks up an address again that got lost', { kind: 'cutBefore' }, true],
    ['goes nowhere without it', { kind: 'cutBefore', always: true }, false],
  ] as const)('%s', async (_what, fault, isFound) => {
    const [place] = await AddressRepository.getAddressList('Lime Lane');
    app.operator.fail({ call: 'GetLocationBy', ...fault });
    void dispatch(addressSelected(place));
    await dispatch(v2searchForCarsAccordingToFilters());
    expect(results().headerListReasult.address).toBe(isFound ? place.title : '');
    expect(app.told.slice(1)).toEqual(isFound ? [] : [LOST, 'back']);
  });

  it('names no address that was looked up for another page', async () => {
    const [place] = await AddressRepository.getAddressList('Lime Lane');
    const found = jest.fn();
    await dispatch(addressSelected(place, found));
    expect(found).toHaveBeenCalledTimes(1);
    await dispatch(v2searchForCarsAccordingToFilters());
    expect(results().headerListReasult.address).toBe('');
  });

  it('names the operator the same times while he judges the customer', async () => {
    await app.enter(app.maya);
    app.configure({ updateLicenseFlag: true });
    const judge = jest.spyOn(ReservationRepository, 'checkBeforeCreate');
    const search = jest.spyOn(VehiclesRepository, 'searchA2A');
    await dispatch(v2searchForCarsAccordingToFilters());
    const [[{ startDate, endDate }]] = search.mock.calls;
    expect(judge.mock.calls).toEqual([[expect.objectContaining({ startDate, endDate })]]);
  });

  it('opens no results for who left while the operator judged him', async () => {
    await app.enter(app.maya);
    app.configure({ updateLicenseFlag: true });
    const scene = jest.spyOn(Actions, 'currentScene').mockReturnValue('planMyTripSearch');
    const search = dispatch(v2searchForCarsAccordingToFilters());
    scene.mockReturnValue('main');
    await search;
    expect([app.told, results().loadingA2A]).toEqual([[], false]);
  });

  it('searches nowhere when half a place is known', async () => {
    dispatch({ type: MapActionTypes.TAKE_ME_TO_SELECTED_REGION, position: { lat: 32, long: null } });
    await dispatch(v2searchForCarsAccordingToFilters());
    expect([app.count('/SearchA2A'), app.told.at(-1)]).toEqual([0, 'back']);
  });
});
