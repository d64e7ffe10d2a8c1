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
  stop(): void;
}

/** Measures the time from now until `stop`. */
export function startTrace(name: string, attributes: Values = {}): Trace {
  const start = Date.now();
  return { stop: () => give('analytics', `trace ${name}`, { ...attributes, milliseconds: Date.now() - start }) };
}
