import { photos } from '../../../sandbox/world/photos';
import { onToast } from '../../core/messages';
import { ScriptedApp } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { navigationRef } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { dispatch, getState, TripFlowActionTypes } from '../../store';
import { confirmDamagesReport, getCarDamagesReport, savePhotoAndDescription } from './damageActions';

let app: ScriptedApp;
let story: string[];
let scene: string;

beforeAll(async () => {
  app = await ScriptedApp.start();
});
afterAll(() => app.close());

beforeEach(async () => {
  app.reset();
  story = [];
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ key: '', routes: [] } as never);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ key: '', name: scene }));
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { name, routes } = (action as { payload: { name?: string; routes?: { name: string }[] } }).payload;
    story.push(name ?? `only ${routes?.[0].name}`);
  });
  onToast(({ text1 }) => story.push(`toast ${text1}`));
  await app.signIn(app.maya);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function inspect() {
  // This one has known damages.
  const vehicle = app.cars().find(({ id }) => id % 3 === 2)!;
  const ride = app.ride({ customer: app.maya, vehicle, stage: 'arrived' });
  const [trip] = await TavroStateRepository.get(1);
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [trip] });
  const list = async () => {
    await dispatch(getCarDamagesReport(vehicle.id, ride.id, 5, 1));
    return getState().damageReportReducer.damagesToDisplay.map(({ description }) => description);
  };
  return { ride, trip, list };
}

const LOST = 'toast sorry there is no internet connection.';

it.each([
  ['the photo is lost', 'Upload', 'cutBefore', LOST],
  ['the server refuses the photo', 'Upload', 'refuse', 'toast Error occurred'],
  ['the words are lost', 'CreateV2', 'cutBefore', LOST],
  ['only the answer is lost', 'CreateV2', 'cutAfter', LOST],
] as const)('adds a damage once when %s at first', async (_, call, kind, toast) => {
  scene = 'addDamageDescription';
  const { ride, list } = await inspect();
  const known = await list();
  const damage = {
    image: scripted.photo,
    carID: ride.vehicle.id,
    projectID: 5,
    reservation: ride.id,
    description: 'A dent',
  };
  app.operator.fail({ call, kind, status: 500, code: 0 });
  await dispatch(savePhotoAndDescription(damage));
  expect([story, getState().damageReportReducer.loading]).toEqual([[toast], false]);
  await dispatch(savePhotoAndDescription(damage));
  expect(story).toEqual([toast, 'only main', 'damageReport']);
  expect(await list()).toEqual(['A dent', ...known]);
  expect(photos(app.operator.world)).toHaveLength(1);
});

it('leads to the PIN a second after the approval, and never when it was refused', async () => {
  scene = 'damageReport';
  const { ride, trip } = await inspect();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  app.operator.fail({ call: 'Approve', kind: 'cutAfter' });
  await dispatch(confirmDamagesReport([trip]));
  await jest.advanceTimersByTimeAsync(5000);
  expect([story, getState().damageReportReducer.disableBtn]).toEqual([[LOST], false]);
  await dispatch(confirmDamagesReport([trip]));
  await jest.advanceTimersByTimeAsync(999);
  expect(story).toEqual([LOST]);
  await jest.advanceTimersByTimeAsync(1);
  expect([story, ride.stage]).toEqual([[LOST, 'unlockVehiclePinCode'], 'checked']);
  jest.useRealTimers();
  await TavroStateRepository.get(1);
});
