export type System = 'android' | 'ios';

/** How a phone is when the app starts. */
export interface Setup {
  system: System;
  size: { width: number; height: number };
  /** The address of the operator for which the app was built. */
  operator: string;
  /** What the app has kept. */
  stored: Record<string, string>;
}

export const { setup } = globalThis as unknown as { setup: Setup };
