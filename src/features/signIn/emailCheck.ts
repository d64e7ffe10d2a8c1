import { conf, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { LoginActionTypes } from '../../store';

const RUN = '[^\\s@"<>()[\\]\\\\.,;:]+';
const QUOTED = '".+"';
const ADDRESS_IN_NUMBERS = '\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]';
const DOMAIN = '(?:[a-zA-Z\\d-]+\\.)+[a-zA-Z]{2,}';

const EMAIL = new RegExp(`^(?:${RUN}(?:\\.${RUN})*|${QUOTED})@(?:${ADDRESS_IN_NUMBERS}|${DOMAIN})$`);

export const isEmail = (text: string) => EMAIL.test(text);

const isEmailOrId = (text: string) => isEmail(text) || /^\d*$/.test(text);

/** What the login form takes as a user name; the other editions leave it to the server. */
const checks: Record<string, (text: string) => boolean> = {
  [ISLAND_EDITION]: isEmail,
  [MAIN_EDITION]: isEmailOrId,
};

export function validateEmail(typed: string) {
  const check = checks[conf.overRideBundleId];
  return { type: LoginActionTypes.VALIDATE_EMAIL_LOGIN, emailError: !!check && !check(typed.replace(/\s/g, '')) };
}
