import { conf, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { isEmail } from '../../core/isEmail';
import { LoginActionTypes } from '../../store';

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
