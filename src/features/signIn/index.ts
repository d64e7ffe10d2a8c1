export {
  getPhoneLoginAuthenticationCode,
  loginPressed,
  loginWithRefreshToken,
  phoneLoginPressed,
  updatePhoneLoginForms,
} from './loginActions';
export { validateEmail } from './emailCheck';
export { signUpPress } from './signUpPress';
export { loginIcons } from './loginIcons';
export { TextInputWithIc } from './TextInputWithIc';
export { normalizePhoneNumber } from './code/normalizePhoneNumber';
export { VerifyPhoneCode } from './code/VerifyPhoneCode';
