import type { Customer } from './customers';
import { stateOf } from './world';

export type Verdict = 'accepted' | 'review' | 'refused' | 'automatic';

/** The states of a registration, as the app knows them. */
export const STATES: Record<Verdict | 'begun', number> = { begun: 1, review: 2, accepted: 3, refused: 4, automatic: 5 };

interface Registration {
  state: { registrationSource: number; registrationStage: number; registrationStageTypeId: number };
  form: Record<string, unknown>;
  judgedAt?: number;
  /** How often the newcomer has handed it in. */
  handedIn?: number;
}

/** Who isn't in here was a customer before. */
export const registrations = stateOf(() => new Map<Customer, Registration>());

/** How the next registrations are judged; the machine takes so many seconds for its own verdict, `then`. */
export const judge = stateOf(() => ({
  verdict: 'accepted' as Verdict,
  then: 'accepted' as Verdict,
  seconds: 15,
  /** The identity kit runs by a plan of the operator's. Without one, the app asks for the check by itself. */
  hasWorkflow: true,
  /** What the operator says to that. */
  check: 'ok',
}));

/** The customer tells how old he is by one of these. With one alone there is nothing to ask. */
export const ages = stateOf(() => [
  { id: 1, displayText: '18–20' },
  { id: 2, displayText: '21–23' },
  { id: 3, displayText: '24+' },
]);
