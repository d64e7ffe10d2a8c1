import { conf, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { isEmail } from '../../core/isEmail';
import { LoginActionTypes } from '../../store';

const isEmailOrId = (text: string) => isEmail(text) || /^\d*$/.test(text);

/** Whether a text can be a user name, by edition. The editions that aren't listed leave this to the server. */
const checks: Record<string, (text: string) => boolean> = {
  [ISLAND_EDITION]: isEmail,
  [MAIN_EDITION]: isEmailOrId,
};

export function validateEmail(typed: string) {
  const check = checks[conf.overRideBundleId];
  return { type: LoginActionTypes.VALIDATE_EMAIL_LOGIN, emailError: !!check && !check(typed.replace(/\s/g, '')) };
}
