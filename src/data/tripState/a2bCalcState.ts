import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import * as routes from '../../navigation/routes';
import { navigate, pop, type RouteName } from '../../navigation/service';
import type { FlowState, Scene } from '../../store/records';
import { notHandled } from './notHandled';
import { oneWayKinds } from './oneWayKinds';
import { routingsBy } from './routings';
import { MainStatusEnum as Main, SecondaryStatusEnum as Secondary } from './statuses';

const open = (route: RouteName | undefined) => {
  if (route) navigate(route);
};

const isDamagePassed = ({ passStatus }: FlowState) => passStatus?.isPassDamage;

const isActive = ({ mainStatus }: FlowState) => mainStatus === Main.Active;

const isReadyOrActive = ({ secondaryStatus }: FlowState) =>
  secondaryStatus === Secondary.Ready || secondaryStatus === Secondary.Active;

/** Which screen a one-way trip belongs on. */
export const A2BcalcState = {
  flowScene: {
    imHere: routes.IM_HERE_A2B,
    damageReport: routes.DAMAGE_REPORT,
    stopOver: routes.STOP_OVER,
    driving: routes.DRIVING_A2B,
    notHandle: (entry: FlowState) => notHandled('A2B', entry),
    routToScreen(scene?: Scene, vType?: number) {
      const kind = oneWayKinds[vType ?? 0];
      switch (scene) {
        case routes.IM_HERE_A2B:
          open(kind?.imHere);
          break;
        case routes.DAMAGE_REPORT:
          pop();
          open(kind?.hasPin ? routes.DAMAGE_REPORT : kind?.driving);
          break;
        case routes.STOP_OVER:
          open(routes.STOP_OVER);
          break;
        case routes.DRIVING_A2B:
          open(kind?.driving);
          break;
        default:
          open('main');
      }
    },
  },

  isImHere: ({ mainStatus, secondaryStatus }: FlowState) =>
    mainStatus === Main.Pending && secondaryStatus === Secondary.Pending,

  isDamageReport: (entry: FlowState) => isActive(entry) && isReadyOrActive(entry) && isDamagePassed(entry) === false,

  isStopOverActive: (entry: FlowState) =>
    isActive(entry) && entry.secondaryStatus === Secondary.StopOver && isDamagePassed(entry) === true,

  isDriving: (entry: FlowState) =>
    isActive(entry) &&
    (isReadyOrActive(entry) || entry.secondaryStatus === Secondary.StopOver) &&
    isDamagePassed(entry) === true,

  filterState: (list?: FlowState[] | null) => list?.find(({ projectId }) => projectId === A2B_FLOW_ID) ?? null,
};

const routingOf = routingsBy((scene, vType) => A2BcalcState.flowScene.routToScreen(scene, vType));

export function calcA2BState(entry: FlowState): FlowState {
  const { flowScene, ...rules } = A2BcalcState;
  const scene =
    (rules.isImHere(entry) && flowScene.imHere) ||
    (rules.isDamageReport(entry) && flowScene.damageReport) ||
    (rules.isStopOverActive(entry) && flowScene.stopOver) ||
    (rules.isDriving(entry) && flowScene.driving) ||
    flowScene.notHandle(entry);
  return { ...entry, scene, routToScreen: routingOf(entry.vType) };
}
