export type System = 'android' | 'ios';

/** The state of the phone when the app starts. */
export interface Setup {
  system: System;
  size: { width: number; height: number };
  /** The address of the operator for which the app was built. */
  operator: string;
  /** The values that the app has stored. */
  stored: Record<string, string>;
}

export const { setup } = globalThis as unknown as { setup: Setup };
