import dayjs from 'dayjs';

import { A2A_FLOW_ID } from '../../core/operatorNumbers';
import { DAMAGE_REPORT, DRIVING_A2A, FTR_TUTORIAL, IM_HERE_A2A } from '../../navigation/routes';
import { navigate, type RouteName } from '../../navigation/service';
import type { FlowState, Scene } from '../../store/records';
import { notHandled } from './notHandled';
import { routingsBy } from './routings';
import { MainStatusEnum as Main, SecondaryStatusEnum as Secondary } from './statuses';

const SCENES: unknown[] = [FTR_TUTORIAL, IM_HERE_A2A, DAMAGE_REPORT, DRIVING_A2A];

const isDamagePassed = ({ passStatus }: FlowState) => passStatus?.isPassDamage;

const isUnderWay = ({ mainStatus, secondaryStatus }: FlowState) =>
  mainStatus === Main.Active && secondaryStatus === Secondary.Active;

/** When a trip starts. Without a known start it comes last. */
const startOf = ({ reservationDate }: FlowState) =>
  dayjs(reservationDate?.startDate ?? NaN).valueOf() || Number.MAX_SAFE_INTEGER;

/** Which screen a round trip belongs on. */
export const A2AcalcState = {
  flowScene: {
    ftrTutorial: FTR_TUTORIAL,
    imHere: IM_HERE_A2A,
    damageReport: DAMAGE_REPORT,
    driving: DRIVING_A2A,
    notHandle: (entry: FlowState) => notHandled('A2A', entry),
    routToScreen(scene?: Scene, reservationId?: number) {
      if (SCENES.includes(scene)) navigate(scene as RouteName, { reservationId });
    },
  },

  isFTRTutorial: ({ reservationDetails }: FlowState) => reservationDetails?.showFTRTutorial === true,

  isImHere: (entry: FlowState) =>
    entry.secondaryStatus === Secondary.Ready &&
    isDamagePassed(entry) === false &&
    (entry.mainStatus === Main.Ready || entry.mainStatus === Main.Active),

  isDamageReport: (entry: FlowState) => isUnderWay(entry) && isDamagePassed(entry) === false,

  isDriving: (entry: FlowState) => isUnderWay(entry) && isDamagePassed(entry) === true,

  filterState(list?: FlowState[] | null) {
    const own = list?.filter(({ projectId }) => projectId === A2A_FLOW_ID) ?? [];
    const [first = null] = [...own].sort((one, other) => startOf(one) - startOf(other));
    return own.find(({ mainStatus }) => mainStatus === Main.Active) ?? first;
  },
};

const routingOf = routingsBy((scene, reservationId) => A2AcalcState.flowScene.routToScreen(scene, reservationId));

export function calcA2AState(entry: FlowState): FlowState {
  const { flowScene, ...rules } = A2AcalcState;
  const scene =
    (rules.isFTRTutorial(entry) && flowScene.ftrTutorial) ||
    (rules.isImHere(entry) && flowScene.imHere) ||
    (rules.isDamageReport(entry) && flowScene.damageReport) ||
    (rules.isDriving(entry) && flowScene.driving) ||
    flowScene.notHandle(entry);
  return { ...entry, scene, routToScreen: routingOf(entry.reservationId) };
}
