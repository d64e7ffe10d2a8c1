import { navigate } from '../../navigation/service';
import type { FlowState } from '../../store/records';
import { watchRoutes } from '../scripted/routes';
import { A2AcalcState, calcA2AState } from './a2aCalcState';
import { calcA2BState } from './a2bCalcState';

const entry = (main: number, secondary: number, isPassDamage?: boolean, more: object = {}) =>
  ({ mainStatus: main, secondaryStatus: secondary, passStatus: { isPassDamage }, vType: 1, ...more }) as FlowState;

/** The routes that an entry opens, "back" for one that is left first. */
function routesOf({ routToScreen, scene }: FlowState) {
  const steps: unknown[] = [];
  watchRoutes((route) => steps.push(route));
  navigate('info');
  routToScreen?.(scene);
  jest.restoreAllMocks();
  return steps.slice(1);
}

const tutorial = { reservationDetails: { showFTRTutorial: true } };

it.each([
  [entry(2, 20, false), ['iamHereA2A']],
  [entry(1, 20, false), ['iamHereA2A']],
  [entry(1, 40, false), ['damageReport']],
  [entry(1, 40, true), ['drivingA2A']],
  [entry(1, 40, true, tutorial), ['fTRTutorial']],
  [entry(1, 20, true), []],
  [entry(1, 40), []],
  [entry(3, 40, true), []],
])('leads a round trip on: %j', (state, routes) => {
  const told = calcA2AState(state);
  expect(routesOf(told)).toEqual(routes);
  expect(told.scene).toEqual(routes[0] ?? A2AcalcState.flowScene.notHandle(state));
});

it('puts the round trip first that is under way, then the one that begins first', () => {
  const trip = (reservationId: number, main: number, startDate?: string) =>
    entry(main, 20, false, { projectId: 1, reservationId, reservationDate: { startDate } });
  const waiting = [trip(1, 2), trip(2, 2, '2026-05-04 12:00'), trip(3, 2, '2026-05-04 10:00')];
  expect(A2AcalcState.filterState(waiting)?.reservationId).toBe(3);
  expect(A2AcalcState.filterState([...waiting, trip(4, 1, '2026-05-04 14:00')])?.reservationId).toBe(4);
});

it.each([
  [entry(0, 1, true), 'iamHereA2B', ['iamHereA2B']],
  [entry(0, 1, false, { vType: 8 }), 'iamHereA2B', ['iamHereMoped']],
  [entry(0, 1, false, { vType: 6 }), 'iamHereA2B', ['iamHereScooter']],
  [entry(1, 20, false), 'damageReport', ['back', 'damageReport']],
  [entry(1, 40, false, { vType: 2 }), 'damageReport', ['back', 'damageReport']],
  [entry(1, 40, false, { vType: 7 }), 'damageReport', ['back', 'drivingMoped']],
  [entry(1, 30, true), 'stopOver', ['stopOver']],
  [entry(1, 20, true), 'drivingA2B', ['drivingA2B']],
  [entry(1, 40, true, { vType: 4 }), 'drivingA2B', ['drivingBicycleV2']],
  [entry(1, 30, false), { id: -999, sceneName: 'Not Handle situation A2B' }, ['main']],
  [entry(2, 40, true), { id: -999 }, ['main']],
])('leads a one-way trip on: %j', (state, scene, routes) => {
  const told = calcA2BState(state);
  expect(told).toMatchObject({ scene });
  expect(routesOf(told)).toEqual(routes);
});
