import { faults, type Fault } from '../../../sandbox/faults';
import { isOpen, move, reservationsOf } from '../../../sandbox/world/reservations';
import { fleet, ONE_WAY, ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { errorToast, LOST, scriptedApp, stopClocks, until } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import {
  dispatch,
  GeneralActionTypes,
  getState,
  TripFlowActionTypes,
  type MapVehicle,
  type VehicleDetails,
} from '../../store';
import { changeQuickFilterState } from '../map/filters/quickFilters';
import { onLoginTapped, relogWithSelectedAsset } from '../map/vehicleMap/afterLogin';
import {
  a2AmarkerSelected,
  a2AmarkerSelectedFromList,
  markerSelected,
  setIsMarkerSelected,
} from '../map/vehicleMap/selectVehicle';
import { confirmA2BReservation, isInRange } from './confirmReservation';
import { showIsInRangePopup } from './popupFlags';
import { onReservationTapped } from './reserve';

const app = scriptedApp();
const { told } = app;

beforeEach(() => {
  app.configure();
  stopClocks();
});

const car = (id = app.cars()[0].id, vType = 1): VehicleDetails => ({
  id,
  vType,
  tavroType: ONE_WAY,
  location: { latitude: 32.07, longitude: 34.78 },
});

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

/** The popups that are open. */
function popups() {
  const { v2showResultMapReducer: map, ...state } = getState();
  const flags = {
    login: map.isLoginPopupVisible,
    confirm: map.showA2BConfirmReservation,
    range: map.displayIsInRangePopup,
    deposit: map.preAuthorizationPopup,
    oneAtATime: map.driverMaxReservationsPopup,
    rideLimit: map.driverMaxReservationsPopupPayingCustomer,
    plan: state.mainReducer.isShowPlanDoesNotMatchPopup,
    licence: state.reservedCar.islicenseTypePopupErrorVisble,
    hours: state.reservedCar.timeRestrictionPopupErrorVisble,
    card: state.paymentSettings.showAddCreditCardPopupCreateReservation,
    newLicence: state.UpdateDriverLicenseReducer.showUDLpopup,
  };
  return Object.entries(flags).flatMap(([name, isOpen]) => (isOpen ? name : []));
}

describe('a refused reservation', () => {
  interface Case {
    code: number;
    popup?: string;
    after?: number;
    told?: unknown[];
    settings?: object;
    user?: object;
  }

  it.each<Case>([
    { code: 4000, told: [errorToast('error_customMessage_4000')] },
    { code: 4004, popup: 'card', after: 0 },
    { code: 4004, settings: { addCreditCardFlag: false }, told: [errorToast('error_customMessage_4004')] },
    { code: 4052, popup: 'licence', after: 1200 },
    { code: 4318, popup: 'rideLimit', after: 1000 },
    { code: 4318, settings: { upgradePricePlanFlag: false }, popup: 'oneAtATime', after: 1000 },
    { code: 4318, user: { accountDetails: null }, popup: 'oneAtATime', after: 1000 },
    { code: 4320, popup: 'hours', after: 1000 },
    { code: 4338, popup: 'plan', after: 1000 },
    { code: 4352, popup: 'plan', after: 1000 },
    { code: 4343, popup: 'deposit', after: 1000 },
    { code: 4449, told: [errorToast('error_customMessage_4449')] },
    { code: 9999, told: [errorToast('error_customMessage_0')] },
  ])('$code is told: $popup $told $settings $user', async ({ code, popup, after = 0, settings, user, ...rest }) => {
    await app.enter(app.maya, user);
    app.configure(settings ?? {});
    app.operator.fail({ call: 'Create', kind: 'refuse', code });

    await dispatch(confirmA2BReservation(car(), null, 1, null));
    await wait(Math.max(after - 1, 0));
    if (after) expect(popups()).toEqual([]);
    await wait(1);
    expect(popups()).toEqual(popup ? [popup] : []);
    expect(told).toEqual(rest.told ?? []);
    // When a vehicle is taken, the map loads the others around it.
    expect(app.count('/vFlat')).toBe(code === 4000 ? 1 : 0);
  });
});

it.each([
  [4338, [['wrongRatePlan', { wantedService: 'A2A' }]], []],
  [7088, [['wrongRatePlan', { wantedService: 'A2A' }]], []],
  [4414, [['finishUDLFail', { errorNum: 4414 }]], []],
  [4412, [], ['newLicence']],
  [4413, [errorToast('error_customMessage_0')], []],
])('a wish refused with %i goes no further', async (code, expected, open) => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'CheckCreateReservation', kind: 'refuse', code });
  await dispatch(onReservationTapped(car()));
  expect(told).toEqual(expected);
  expect(popups()).toEqual(open);
});

it('asks nothing over another card when the answer to a wish comes late', async () => {
  await app.enter(app.maya);
  dispatch(setIsMarkerSelected(true));
  const wish = dispatch(onReservationTapped(car()));
  dispatch(setIsMarkerSelected(false));
  await wish;
  expect([popups(), told]).toEqual([[], []]);
});

/** The customer's one-way reservations in the operator's records. */
const held = () =>
  reservationsOf(app.operator.world, app.maya).filter((one) => isOpen(one) && one.project === ONE_WAY).length;

describe('the road to a one-way reservation', () => {
  const sheet = { current: { expand: jest.fn(), collapse: jest.fn() } };

  it('leads a guest through the login and back to the same car, to its reservation and on to it', async () => {
    app.configure({ registrationFlags: { long: false, shortDL: false } });
    const [{ id, plate }] = app.cars();
    await dispatch(markerSelected({ id, vType: 1, licencePlate: plate }, 5, 101));
    expect(getState().v2showResultMapReducer.cardCars).toMatchObject({ id, licencePlate: plate });
    await dispatch(onReservationTapped());
    expect(popups()).toEqual(['login']);
    dispatch(onLoginTapped());

    await app.enter(app.maya);
    const chosen = getState().v2showResultMapReducer.selectedCarBeforeLogin!;
    dispatch(relogWithSelectedAsset(chosen));
    await wait(3999);
    expect(popups()).toEqual([]);
    await wait(1);
    expect(popups()).toEqual(['confirm']);

    await dispatch(confirmA2BReservation(chosen, null, 1, sheet));
    expect(told).toEqual(['newLogin', 'iamHereA2B']);
    expect(popups()).toEqual([]);
    expect(sheet.current.collapse).toHaveBeenCalledTimes(1);
    expect(getState().tavroStateManager.tavroState).toMatchObject([{ carId: id, projectId: ONE_WAY }]);
  });

  it('asks only once when the customer was quicker than the question after the login', async () => {
    await app.enter(app.maya);
    dispatch(relogWithSelectedAsset(car()));
    await dispatch(onReservationTapped(car()));
    expect(popups()).toEqual(['confirm']);
    await dispatch(confirmA2BReservation(car(), null, 1, sheet));
    await wait(4000);
    expect(popups()).toEqual([]);
  });

  it.each(['cutBefore', 'cutAfter'] as const)('reserves once when the line is %s the answer', async (kind) => {
    await app.enter(app.maya);
    await dispatch(onReservationTapped(car()));
    app.operator.fail({ call: 'Create', kind });
    await dispatch(confirmA2BReservation(car(), null, 1, sheet));
    expect([told, popups()]).toEqual([[LOST], []]);
    expect(held()).toBe(kind === 'cutAfter' ? 1 : 0);

    await dispatch(onReservationTapped(car()));
    expect(popups()).toEqual(['confirm']);
    await dispatch(confirmA2BReservation(car(), null, 1, sheet));
    expect(told).toEqual([LOST, 'iamHereA2B']);
    expect(held()).toBe(1);
  });

  it('asks whoever is still far away after a while, and about the new reservation', async () => {
    const { world } = app.operator;
    const [vehicle] = app.cars();
    const stay = { latitude: vehicle.latitude + 0.1, longitude: vehicle.longitude };
    move(world, stay);
    app.ride({ customer: app.maya, vehicle: app.cars(ROUND_TRIP)[0], end: Date.now() + 7_200_000 });
    await app.enter(app.maya);
    await dispatch(confirmA2BReservation(car(), null, 1, null));
    const { reservationId } = getState().tavroStateManager.tavroState.find(({ projectId }) => projectId === ONE_WAY)!;
    await wait(9999);
    expect(app.count('/IsInRange')).toBe(0);
    await wait(1);
    while (!popups().length) await new Promise(setImmediate);
    expect(popups()).toEqual(['range']);
    expect(app.count(`GET /Reservations/${reservationId}/5/IsInRange`)).toBe(1);

    dispatch(showIsInRangePopup(false));
    await dispatch(isInRange(reservationId + 1));
    expect(popups()).toEqual([]);
    move(world, vehicle);
    await dispatch(isInRange(reservationId));
    expect(popups()).toEqual([]);

    move(world, stay);
    const late = dispatch(isInRange(reservationId));
    dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [] });
    await late;
    expect(popups()).toEqual([]);
  });

  it('asks nobody when the operator switched the question off', async () => {
    await app.enter(app.maya);
    app.configure({ isInRangeTime: 0 });
    await dispatch(confirmA2BReservation(car(), null, 1, null));
    await wait(60_000);
    expect(app.count('/IsInRange')).toBe(0);
  });
});

it.each([
  [{ regFlag: false }, 1, ['newLogin'], []],
  [{ registrationFlags: { long: true } }, 1, ['redirectToRegistration'], []],
  [{ registrationFlags: { long: true } }, 2, ['longReg'], []],
  [{ registrationFlags: { long: true } }, 8, ['longReg'], []],
  [{ registrationFlags: { shortDL: true } }, 3, ['redirectToRegistration'], []],
  [{ registrationFlags: {} }, 3, [], ['login']],
])('a guest with %j on a vehicle of type %i comes to %j %j', async (settings, vType, routes, open) => {
  app.configure(settings);
  await dispatch(onReservationTapped(car(1, vType)));
  expect([told, popups()]).toEqual([routes, open]);
  expect(app.sent).toEqual([]);
});

it.each<[string, Omit<Fault, 'call'>, string]>([
  ['a refusal', { kind: 'refuse' }, 'sorry for that, try other vehicle'],
  ['a vehicle that is gone', { kind: 'refuse', status: 200, code: '[]' }, errorToast('error_customMessage_4000')],
  ['no network', { kind: 'cutBefore' }, LOST],
])('says why a card stays empty: %s', async (_, fault, expected) => {
  app.operator.fail({ call: 'GetCarsv2', ...fault });
  await dispatch(markerSelected(car(), 5));
  expect(told).toEqual([expected]);
  expect(getState().v2showResultMapReducer).toMatchObject({ cardCars: null, isMarkerSelected: false });
});

it('shows the vehicle that was tapped last, and nothing on a closed card, whenever the answers come', async () => {
  const [slow, quick] = app.cars();
  const shown = () => getState().v2showResultMapReducer.cardCars?.id;
  app.operator.fail({ call: 'GetCarsv2', kind: 'delay', milliseconds: 1000 });
  const overtaken = dispatch(markerSelected(car(slow.id), 5));
  // Waits until the fault has been used up: the next call could otherwise get it.
  await until(() => !faults(app.operator.world).list.length);
  await dispatch(markerSelected(car(quick.id), 5));
  await wait(1000);
  await overtaken;
  expect(shown()).toBe(quick.id);

  const late = dispatch(markerSelected(car(slow.id), 5));
  dispatch(setIsMarkerSelected(false));
  await late;
  expect(shown()).toBeUndefined();
});

it('shows the cars of a station, each with the times at which it can be had', async () => {
  const [{ station }] = app.cars(ROUND_TRIP);
  const [first, ...others] = app.cars(ROUND_TRIP).filter((one) => one.station === station);
  const own = { start: '2099-01-02 10:00', end: '2099-01-02 12:00' };
  const cars = [{ id: first.id, isFlexible: 1, ...own }, ...others.map(({ id }) => ({ id, isFlexible: 0 }))];
  await dispatch(a2AmarkerSelectedFromList(car()));
  const coming = dispatch(a2AmarkerSelected({ ...first, cars } as unknown as MapVehicle, 1));
  expect(getState().v2showResultMapReducer.cardCarsA2a).toEqual([]);
  await coming;
  const { cardCarsA2a, selectedMarker } = getState().v2showResultMapReducer;
  expect(cardCarsA2a.map(({ id }) => id)).toEqual(cars.map(({ id }) => id));
  expect(cardCarsA2a[0].availability).toMatchObject(own);
  expect(selectedMarker).toMatchObject({ vType: 1 });

  app.sent.length = 0;
  await dispatch(a2AmarkerSelected({ ...first, cars: [] } as unknown as MapVehicle, 1));
  expect(app.sent).toEqual([]);
  expect(told).toEqual([errorToast('contact_us_error_message_description')]);
});

it('switches a kind of vehicle off and on again', () => {
  const filters = {
    a2bCar: { state: 'active', v_Type: '1a2b', svgName: 'a2bCar' },
    moped: { state: 'default', v_Type: '2moped', svgName: 'moped' },
  } as const;
  const press = (name: keyof typeof filters) => {
    const { filters: now } = getState().quickFiltersReducer;
    dispatch(changeQuickFilterState(now, name, filters[name].v_Type));
    const { filters: after, activeQuickFilter, a2bCars, mopeds } = getState().quickFiltersReducer;
    return [after[name].state, activeQuickFilter, a2bCars, mopeds];
  };
  dispatch({ type: GeneralActionTypes.GET_FILTERS_BY_REGION_SUCCESS, filters, activeQuickFilter: ['a2bCar'] });
  expect(press('a2bCar')).toEqual(['inactive', [], false, true]);
  expect(press('moped')).toEqual(['default', ['moped'], false, false]);
  expect(press('a2bCar')).toEqual(['active', ['a2bCar', 'moped'], true, false]);
});

it('reserves another operator’s scooter by its plate, where its customer stands', async () => {
  await app.enter(app.maya);
  const scooter = fleet(app.operator.world).vehicles.find(({ vType }) => vType === 6)!;
  const reserve = () =>
    dispatch(confirmA2BReservation({ ...car(scooter.id, 6), licencePlate: scooter.plate }, null, 6));
  scripted.permissions = { 'android.permission.ACCESS_FINE_LOCATION': 'denied' };
  await reserve();
  expect([told, held()]).toEqual([[errorToast('error_customMessage_4345')], 0]);
  scripted.permissions = {};
  app.walkTo(scooter);
  await reserve();
  expect(held()).toBe(1);
});
