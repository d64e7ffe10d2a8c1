const KEPT = 100;

/** What must not reach other companies. `customerToken` is only an identifier and may. */
const SECRET =
  /^(x-?)?(token|refreshToken|tokenReLogin|loginToken|deviceToken|ccToken|password|pin|pinCode|SMSVerificationCode)$/i;

export interface Given {
  kit: 'analytics' | 'attribution' | 'messaging';
  what: string;
  values?: unknown;
}

/** The last things that the kits were given, oldest first. */
export const given: Given[] = [];

const withoutSecrets = (values: unknown): unknown =>
  values === undefined
    ? undefined
    : JSON.parse(JSON.stringify(values, (key, value) => (SECRET.test(key) ? undefined : value)));

/**
 * Takes all that is meant for another company's kit, and leaves out login tokens, PINs and passwords. The kits need an
 * account of the operator's: a build that has one calls them from here. Development and tests only keep what comes.
 */
export function give(kit: Given['kit'], what: string, values?: unknown) {
  if (!__DEV__) return;
  given.push({ kit, what, values: withoutSecrets(values) });
  if (given.length > KEPT) given.shift();
}
