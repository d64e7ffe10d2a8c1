const KEPT = 100;

/** `customerToken` is an identifier and stays. */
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
 * Everything for another company's kit passes here, without login tokens, PINs and passwords. The kits need an
 * account of the operator's: a build that has one calls them from here, development and tests keep what comes.
 */
export function give(kit: Given['kit'], what: string, values?: unknown) {
  if (!__DEV__) return;
  given.push({ kit, what, values: withoutSecrets(values) });
  if (given.length > KEPT) given.shift();
}
