import { atLeast, flag, number, type Of, record, text } from '../core/kinds';

const A_SECOND = 1000;

/**
 * The settings of the remote configuration that could do harm when they are of the wrong kind: such a one counts as
 * absent, and each reader brings its own default. All others pass as they are.
 */
export const settingsKind = record({
  carSharingServices: record({ roundTrip: flag, oneWay: flag }),
  currency: record({ symbol: text }),
  displayQuickFilterNumber: number,
  ebikePayload: record({ key: text, iv: text }),
  /** Null ends the search for free parking spots. */
  freeParkingIntervalTimer: (value) => (value === null ? null : atLeast(A_SECOND)(value)),
  isInRangeTime: atLeast(0),
  regFlag: flag,
  registrationFlags: record({ long: flag, shortDL: flag, continue: flag }),
  scrollAssetCardDetails: number,
});

export type AdminSettings = Of<typeof settingsKind> & { [name: string]: any };
