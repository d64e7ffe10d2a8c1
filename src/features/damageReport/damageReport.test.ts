import { photos } from '../../../sandbox/world/photos';
import { errorToast, LOST, scriptedApp, stopClocks } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { navigate, type RouteName } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { TripFlowActionTypes } from '../../store';
import { confirmDamagesReport, getCarDamagesReport, savePhotoAndDescription } from './damageActions';

const app = scriptedApp();

/** Opens the damages of a car, some of which are known. */
async function inspect(scene: RouteName) {
  await app.enter(app.maya);
  app.configure();
  const vehicle = app.cars().find(({ id }) => id % 3 === 2)!;
  const ride = app.ride({ customer: app.maya, vehicle, stage: 'arrived' });
  const [trip] = await TavroStateRepository.get(1);
  app.store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [trip] });
  navigate(scene);
  app.told.length = 0;
  return { ride, trip };
}

it.each([
  ['the photo is lost', 'Upload', 'cutBefore', LOST],
  ['the server refuses the photo', 'Upload', 'refuse', errorToast('error_customMessage_0')],
  ['the words are lost', 'CreateV2', 'cutBefore', LOST],
  ['only the answer is lost', 'CreateV2', 'cutAfter', LOST],
] as const)('adds a damage once when %s at first', async (_, call, kind, toast) => {
  const { ride } = await inspect('addDamageDescription');
  const carID = ride.vehicle.id;
  const list = async () => {
    await app.store.dispatch(getCarDamagesReport(carID, ride.id, 5, 1));
    return app.store.getState().damageReportReducer.damagesToDisplay.map(({ description }) => description);
  };
  const known = await list();
  const damage = { image: scripted.photo, carID, projectID: 5, reservation: ride.id, description: 'A dent' };
  app.operator.fail({ call, kind, status: 500, code: 0 });
  await app.store.dispatch(savePhotoAndDescription(damage));
  expect([app.told, app.store.getState().damageReportReducer.loading]).toEqual([[toast], false]);
  await app.store.dispatch(savePhotoAndDescription(damage));
  expect(app.told.slice(1)).toEqual(['only main', ['damageReport', { reservationId: ride.id }]]);
  expect(await list()).toEqual(['A dent', ...known]);
  expect(photos(app.operator.world)).toHaveLength(1);
});

it('leads to the PIN a second after the approval, and never without one', async () => {
  const { ride, trip } = await inspect('damageReport');
  stopClocks();
  app.operator.fail({ call: 'Approve', kind: 'cutAfter' });
  await app.store.dispatch(confirmDamagesReport([trip]));
  await jest.advanceTimersByTimeAsync(5000);
  expect([app.told, app.store.getState().damageReportReducer.disableBtn]).toEqual([[LOST], false]);
  await app.store.dispatch(confirmDamagesReport([trip]));
  await jest.advanceTimersByTimeAsync(999);
  expect(app.told).toEqual([LOST]);
  await jest.advanceTimersByTimeAsync(1);
  expect(app.told.slice(1)).toEqual([['unlockVehiclePinCode', { reservationId: ride.id }]]);
  expect(ride.stage).toBe('checked');
  // Waits for the trip state that is fetched after the approval.
  await TavroStateRepository.get(1);
});
