import { give } from './kit';

type Values = Record<string, string | number | boolean | null | undefined>;

/** The hosted analytics service. */
export async function logEvent(name: string, values: Values) {
  give('analytics', name, values);
}

export async function setUserProperties(properties: Record<string, string>) {
  give('analytics', 'user properties', properties);
}

export interface Trace {
  /** Adds to what the trace tells when it stops. */
  note(name: string, value: string): void;
  stop(): void;
}

/** Measures the time from now until `stop`. */
export function startTrace(name: string, attributes: Values = {}): Trace {
  const start = Date.now();
  const notes: Values = { ...attributes };
  return {
    note: (attribute, value) => void (notes[attribute] = value),
    stop: () => give('analytics', `trace ${name}`, { ...notes, milliseconds: Date.now() - start }),
  };
}
