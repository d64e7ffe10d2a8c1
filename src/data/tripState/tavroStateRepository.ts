import { isAxiosError, isCancel } from 'axios';

import { eventBus } from '../../core/eventBus';
import { NoAnswerError } from '../../core/noAnswer';
import { A2A_FLOW_ID, A2B_FLOW_ID } from '../../core/operatorNumbers';
import { within } from '../../platform/within';
import { TripFlowActionTypes as Trip } from '../../store';
import type { FlowState } from '../../store/records';
import { AddressApi, ID_TYPE_CAR } from '../api/addressApi';
import { customerHeaders } from '../client';
import { getReservationById } from '../reservationRecord';
import { calcA2AState } from './a2aCalcState';
import { calcA2BState } from './a2bCalcState';
import { TavroStateApi } from './tavroStateApi';

type Details = Pick<FlowState, 'reservationDetails' | 'locationDetails'>;

const UNAUTHORIZED = 401;

interface Group {
  nextState?: FlowState;
  prevState?: FlowState;
}

/** Takes the place of a reservation that is over. */
const NOTHING = {} as FlowState;

interface Known {
  details: Details;
  turn: number;
  at: number;
}

/** What was last fetched for each reservation, when, and in whose turn; an unchanged one is not asked for again. */
const known = new Map<number, Known>();

/**
 * How long the details of a round trip count as new: the car may still be on its way back from another customer, and the
 * call centre gives more time.
 */
const STAYS_NEW = 60_000;
const PATIENCE = 3000;

/** The last turn in which the server has changed something. What earlier turns still bring may be old. */
let changedAt = 0;

let asked = 0;
let published = 0;
let latest: FlowState[] = [];

type IsSeen = (list: FlowState[]) => boolean | undefined;

/** The first turn that was asked after the last change, and how an earlier one shows that change. */
let change: { turn: number; isSeen?: IsSeen } = { turn: 0 };

export const safeReservationId = <Fallback = null>(
  record?: Partial<FlowState> | null,
  fallback: Fallback = null as Fallback,
): number | Fallback => record?.reservationId ?? fallback;

function groupByTypeAndReservationId(current: FlowState[], previous: FlowState[]): Group[] {
  const groups = new Map<string, Group>();
  const groupOf = ({ projectId, reservationID, reservationId }: FlowState & { reservationID?: number }) => {
    const key = `${projectId}--${reservationID ?? reservationId}`;
    const group = groups.get(key) ?? {};
    groups.set(key, group);
    return group;
  };
  current.forEach((entry) => (groupOf(entry).nextState = { ...entry, isNextState: true }));
  previous.forEach((entry) => (groupOf(entry).prevState = entry));
  return [...groups.values()];
}

/** Whether both are the same reservation with the same car: the operator may swap the car. */
const sameRide = (one: FlowState, other: FlowState) =>
  String(safeReservationId(one)) === String(safeReservationId(other)) && String(one.carId) === String(other.carId);

/** Keeps a ride in the list whose details the server refuses to tell. The next poll asks for them again. */
function untold(error: unknown) {
  const isOurs = isCancel(error) || error instanceof NoAnswerError;
  if (isOurs || (isAxiosError(error) && error.response?.status === UNAUTHORIZED)) throw error;
  return undefined;
}

/** Fetches only the details that aren't known yet. */
async function detailsOf(entry: FlowState, current: FlowState[], before: Details = {}): Promise<Details> {
  const { projectId, carId } = entry;
  const id = safeReservationId(entry);
  // Both at once: on a slow line, a customer with a new reservation waits for this.
  const [reservationDetails, locationDetails] = await Promise.all([
    before.reservationDetails ??
      (id && projectId ? getReservationById(id, projectId, current).catch(untold) : undefined),
    before.locationDetails ?? AddressApi.carCurrentLocation(carId, ID_TYPE_CAR, projectId).catch(() => undefined),
  ]);
  return { ...(reservationDetails && { reservationDetails }), locationDetails };
}

function keepDetails(id: number, details: Details, turn: number) {
  if (turn > changedAt && turn >= (known.get(id)?.turn ?? 0)) known.set(id, { details, turn, at: Date.now() });
}

/** The known details of a reservation. Old ones are fetched anew, for which a poll waits only a moment. */
async function latestDetails(entry: FlowState, same: Known, current: FlowState[], turn: number) {
  const { projectId, reservationId } = entry;
  // A record from before the end of the first ride's tutorial would bring it back.
  const isTutorialDue = same.details.reservationDetails?.showFTRTutorial;
  if (projectId !== A2A_FLOW_ID || isTutorialDue || Math.abs(Date.now() - same.at) < STAYS_NEW) return same.details;
  same.at = Date.now();
  const renew = async () => {
    const details = await detailsOf(entry, current);
    // Equal ones stay the same records, so that no page is drawn again.
    const isNews = JSON.stringify(details) !== JSON.stringify(same.details);
    if (isNews && details.reservationDetails && details.locationDetails) keepDetails(reservationId, details, turn);
  };
  await within(PATIENCE, renew()).catch((error: unknown) => console.warn('A trip is told as it was', error));
  return (known.get(reservationId) ?? same).details;
}

const fetchReservationDetailsForCurrentState = (groups: Group[], current: FlowState[], turn: number) =>
  Promise.all(
    groups.map(async ({ nextState, prevState }): Promise<FlowState> => {
      if (!nextState) return NOTHING;
      const { reservationId } = nextState;
      const isSame = prevState && sameRide(prevState, nextState);
      const same = isSame ? known.get(reservationId) : undefined;
      const isKnown = same?.details.reservationDetails && same.details.locationDetails;
      if (isKnown) return { ...nextState, ...(await latestDetails(nextState, same, current, turn)) };
      const details = await detailsOf(nextState, current, same?.details);
      keepDetails(reservationId, details, turn);
      return { ...nextState, ...details };
    }),
  );

/** Gives an entry the screen where its customer belongs. */
export function calcTavroState(entry: FlowState) {
  if (entry.projectId === A2A_FLOW_ID) return calcA2AState(entry);
  return entry.projectId === A2B_FLOW_ID ? calcA2BState(entry) : NOTHING;
}

/** Tells the list, unless the answer to a later question has come before it, or it is from before the last change. */
function publish(list: FlowState[], turn: number) {
  if (turn < published || (turn < change.turn && !change.isSeen?.(list))) return;
  published = turn;
  latest = list;
  eventBus.emit(Trip.TAVRO_STATE_EVENT_EMIT, list);
  eventBus.emit(Trip.TAVRO_STATE_CHANGE, list);
}

/**
 * Turns the server's live reservations into the trip state: each with its record, its vehicle's place, the
 * screen where the customer belongs and the way there.
 */
export const TavroStateRepository = {
  /**
   * Covers all projects, whichever is named. Without a previous list everything is fetched anew. The result is told on
   * the event bus, too.
   */
  async get(projectId: number, previous?: FlowState[] | null): Promise<FlowState[]> {
    const turn = ++asked;
    const { customerToken } = customerHeaders();
    const current = await TavroStateApi.get(projectId);
    const groups = groupByTypeAndReservationId(current, current.length ? (previous ?? []) : []);
    const list = (await fetchReservationDetailsForCurrentState(groups, current, turn)).map(calcTavroState);
    if (customerToken !== customerHeaders().customerToken) throw new Error('Another customer has signed in meanwhile');
    publish(list, turn);
    return list;
  },

  /** The list that was told last. */
  latest: () => latest,

  /** After a change: answers to what was asked before now may be older than it. Only those that show it count. */
  dropEarlier(isSeen: IsSeen) {
    change = { turn: asked + 1, isSeen };
  },

  /** Lets the next fetch bring all details anew. Called after a change that no fetch could follow. */
  forgetDetails() {
    known.clear();
    changedAt = asked;
  },

  cancelGetState: TavroStateApi.cancelGetState,
};
