import { texts } from '../../../sandbox/texts';
import { conditions } from '../../../sandbox/world/conditions';
import { draw, onRoute } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { LOST, scriptedApp, until } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { endRide } from './endRide';
import RateTheTrip from './screens/RateTheTrip';
import { useLostEnd } from './useLostEnd';

const CAR = 1;
const ONE_WAY = 5;

const app = scriptedApp({ polls: true });
let ride: ReturnType<typeof app.ride>;

beforeEach(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  setColorsV2();
  app.configure();
  conditions(app.operator.world).scratchCard = 'none';
  ride = app.ride({ customer: app.maya, stage: 'driving', paidSince: Date.now() });
  await app.enter(app.maya);
  await until(() => getState().tavroStateManager.tavroState.length);
});

function Map() {
  useLostEnd();
  return null;
}

it.each([
  ['cutAfter', [['rateTheTrip', { reservationId: expect.any(Number), projectId: ONE_WAY }]]],
  ['cutBefore', []],
] as const)('goes on from an end that got lost (%s) when the app is opened again', async (kind, next) => {
  app.operator.fail({ call: 'EndReservation', kind });
  await dispatch(endRide(ride.id, ONE_WAY, ride.vehicle.id, CAR));
  expect(app.told).toEqual([LOST]);

  // A new store, as after a start of the app. Only the phone's memory knows that the end got lost.
  draw(<Map />);
  await until(() => !scripted.stored.has('rideEnd') && app.told.length > next.length);
  expect(app.told.slice(1)).toEqual(next);
});

it('leads from the rating back to a ride that goes on', async () => {
  draw(
    onRoute('rateTheTrip', () => <RateTheTrip params={{ reservationId: ride.id, projectId: ONE_WAY }} />),
    app,
  );
  await until(() => app.told.length > 2);
  const { ride_runs_on_title: title, ride_runs_on: text } = texts.en;
  expect(app.told).toEqual(['only main', 'drivingA2B', `${title}: ${text}`]);
});
