import { rentalHubs } from '../../../../sandbox/world/hubs';
import { fleet } from '../../../../sandbox/world/vehicles';
import { scriptedApp, until } from '../../../data/scripted/app';
import { dispatch, getState, MapActionTypes, MidTermActionTypes } from '../../../store';
import { saveA2aMarker } from '../../map/vehicleMap/selectVehicle';
import { saveSelectedMarkerObject } from '../../registration/upgradeFields';
import { silentLoginAfterPricePlanUpgrade } from './goOn';

const app = scriptedApp();

it.each([
  [undefined, ['HomeTabs']],
  ['planMyTrip', ['HomeTabs', 'planMyTrip']],
  ['A2A', ['HomeTabs', 'planMyTripSearch']],
  ['rentalCar', ['midTermMapView']],
])('leads whoever came from %s on with the new plan', async (cameFrom, pages) => {
  await app.enter(app.maya);
  const rental = fleet(app.operator.world).vehicles.find(({ hub }) => hub === rentalHubs[0].id)!;
  dispatch({ type: MidTermActionTypes.MT_FETCH_CAR_BY_ID_SUCCESS, payload: { id: rental.id } as never });
  dispatch(silentLoginAfterPricePlanUpgrade(cameFrom));
  // The plans come last, after the login.
  await until(() => getState().UpgradePricePlanReducer.pricePlans.length && app.told.length);
  expect([app.told, app.count('LoginRefresh')]).toEqual([pages, 1]);
});

it('shows the new prices of a one-way vehicle that was refused after a look at a station', async () => {
  await app.enter(app.maya);
  const [{ id, vType, project }] = app.cars();
  const shown = () => getState().v2showResultMapReducer.cardCars;
  dispatch(saveA2aMarker({ id: 433, cars: [{ id: 1 }] } as never));
  const payload = [{ id, vType, tavroType: project }];
  dispatch({ type: MapActionTypes.FETCH_MARKER_SELECTED_CARS_SUCCESS, payload });
  dispatch(silentLoginAfterPricePlanUpgrade('A2A'));
  await until(() => shown()?.pricing);
  expect([app.told, shown()?.id]).toEqual([['HomeTabs'], id]);
});

it('chooses a vehicle that was refused again, once', async () => {
  await app.enter(app.maya);
  const [car] = app.cars();
  dispatch({ type: MapActionTypes.MARKER_SELECTED, payload: car as never });
  dispatch(saveSelectedMarkerObject());
  dispatch(silentLoginAfterPricePlanUpgrade());
  await until(() => getState().v2showResultMapReducer.cardCars);
  expect(getState().v2showResultMapReducer.cardCars?.id).toBe(car.id);
  expect(getState().UpgradePricePlanReducer.selectedMarkerObject).toBeNull();
});
