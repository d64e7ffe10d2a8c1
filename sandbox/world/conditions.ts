import { stateOf } from './world';

/** Conditions of rides that the switches can set. At first all are off. */
export interface Conditions {
  engineOn: boolean;
  tailBoxOpen: boolean;
  /** No ride can end, wherever the vehicle stands. */
  endForbidden: boolean;
  /** The offer to pay less for a damage is withdrawn before it is bought. */
  waiverWithdrawn: boolean;
  /** Round trips count as the customer's first, so the tutorial opens before them. */
  firstTrip: boolean;
  /** What is on the scratch card. With "chance" the number of the reservation decides. */
  scratchCard: 'chance' | 'none' | 'blank' | 'prize';
}

export const conditions = stateOf(
  (): Conditions => ({
    engineOn: false,
    tailBoxOpen: false,
    endForbidden: false,
    waiverWithdrawn: false,
    firstTrip: false,
    scratchCard: 'chance',
  }),
);
