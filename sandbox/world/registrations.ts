import type { Customer } from './customers';
import { stateOf } from './world';

export type Verdict = 'accepted' | 'review' | 'refused' | 'automatic';

/** The states of a registration, as the app knows them. */
export const STATES: Record<Verdict | 'begun', number> = { begun: 1, review: 2, accepted: 3, refused: 4, automatic: 5 };

interface Registration {
  state: { registrationSource: number; registrationStage: number; registrationStageTypeId: number };
  form: Record<string, unknown>;
  judgedAt?: number;
  /** How often the newcomer has sent the finished registration. */
  handedIn?: number;
}

/** The registrations by customer. Customers without one were there before. */
export const registrations = stateOf(() => new Map<Customer, Registration>());

/**
 * How the next registrations are judged. For the automatic verdict, the machine takes `seconds` and then says `then`.
 */
export const judge = stateOf(() => ({
  verdict: 'accepted' as Verdict,
  then: 'accepted' as Verdict,
  seconds: 15,
  /** Whether the identity kit runs by a plan of the operator's. Without one, the app has to ask for the check. */
  hasWorkflow: true,
  /** How that check ends. */
  check: 'ok',
}));

/** The age ranges from which newcomers choose. When there is only one, they aren't asked. */
export const ages = stateOf(() => [
  { id: 1, displayText: '18–20' },
  { id: 2, displayText: '21–23' },
  { id: 3, displayText: '24+' },
]);
