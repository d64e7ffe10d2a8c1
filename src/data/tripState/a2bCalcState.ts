import * as routes from '../../navigation/routes';
import { navigate, pop } from '../../navigation/service';
import type { FlowState, Scene } from '../../store/records';
import { notHandled } from './notHandled';
import { A2B_FLOW_ID, MainStatusEnum as Main, SecondaryStatusEnum as Secondary } from './statuses';

/** The screens of a vehicle type; one that isn't listed has none. */
interface Screens {
  imHere?: string;
  driving: string;
  hasDamageReport?: true;
}

const moped: Screens = { imHere: routes.IM_HERE_MOPED, driving: routes.DRIVING_MOPED };

const screensByVType: Record<number, Screens | undefined> = {
  1: { imHere: routes.IM_HERE_A2B, driving: routes.DRIVING_A2B, hasDamageReport: true },
  2: { ...moped, hasDamageReport: true },
  3: { imHere: routes.IM_HERE_SCOOTER, driving: routes.DRIVING_SCOOTER },
  4: { imHere: routes.IM_HERE_BICYCLE, driving: routes.DRIVING_BICYCLE },
  5: { imHere: routes.IM_HERE_EBIKE, driving: routes.DRIVING_EBIKE },
  6: { driving: routes.DRIVING_WIND },
  7: moped,
  8: moped,
  9: moped,
};

const open = (route: string | undefined) => {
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
      const screens = screensByVType[vType ?? 0];
      switch (scene) {
        case routes.IM_HERE_A2B:
          open(screens?.imHere);
          break;
        case routes.DAMAGE_REPORT:
          pop();
          open(screens?.hasDamageReport ? routes.DAMAGE_REPORT : screens?.driving);
          break;
        case routes.STOP_OVER:
          open(routes.STOP_OVER);
          break;
        case routes.DRIVING_A2B:
          open(screens?.driving);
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

type Routing = NonNullable<FlowState['routToScreen']>;

// One function for each type, so that an unchanged entry keeps its own.
const routings = new Map<number, Routing>();

function routingOf(vType: number): Routing {
  const routing = routings.get(vType) ?? ((scene) => A2BcalcState.flowScene.routToScreen(scene, vType));
  routings.set(vType, routing);
  return routing;
}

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
