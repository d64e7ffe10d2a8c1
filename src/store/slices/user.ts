import { colors } from '../../core/palette';
import { DbActionTypes as Db, LoginActionTypes as Login } from '../actionTypes';
import type { LoginEntry, UserData } from '../records';
import { copy, from, reset, setProp, slice } from '../slice';

export const login = slice(
  {
    username: null as string | null,
    password: null as string | null,
    phoneNumber: null as string | null,
    countryPreFix: null as string | null,
    phone: null as string | null,
    email: null as string | null,
    emailError: false,
    errorLogin: false,
    isLoading: false,
    registrationStage: 0,
    verificationIdentity: null as string | null,
    selectRegistration: null as number | null,
    registrationVtype: null as number | null,
    selectedBtn: null as { registrationSourceTypeId: number; vType?: number } | null,
  },
  {
    [Login.UPDATE_LOGIN_FORMS]: setProp,
    [Login.UPDATE_PHONE_LOGIN_FORMS]: copy('phoneNumber', 'countryPreFix', 'phone'),
    [Login.VALIDATE_EMAIL_LOGIN]: copy('emailError'),
    [Login.LOGIN_PRESSED]: { isLoading: true },
    [Login.LOGIN_SUCCESS]: { isLoading: false },
    [Login.LOGIN_ERROR]: { isLoading: false },
    [Login.PRE_ONBOARDING_SHOW_HIDE_LOADER]: copy('isLoading'),
    [Login.TRY_AGAIN_ERROR_POPUP_PRESSED]: { errorLogin: from('error') },
    [Login.SAVE_VERIFICATION_IDENTITY]: copy('verificationIdentity'),
    [Login.REGISTRATION_TYPE_SELECTED]: {
      selectRegistration: from('registrationType'),
      registrationVtype: from('registrationVtype'),
    },
    [Login.SET_EMAIL]: copy('email'),
  },
);

const linkAnswered = { errorSendLink: from('error'), isLoading: false };

export const forgotPassword = slice(
  {
    email: null as string | null,
    userName: '',
    userNameError: null as boolean | null,
    errorSendLink: null as boolean | null,
    isLoading: false,
  },
  {
    [Login.UPDATE_FORGOT_PASSWORD_FORMS]: setProp,
    [Login.INIT_FORGOT_PASSWORD_REDUCER]: reset,
    [Login.VALIDATE_EMAIL_FORGOT_PASSWORD]: { userNameError: from('error') },
    [Login.RESET_EMAIL_ERROR_FORGOT_PASSWORD]: { userNameError: from('error') },
    [Login.SEND_LINK_FORGOT_PASSWORD_PRESSED]: { isLoading: true },
    [Login.SEND_LINK_FORGOT_PASSWORD_PRESSED_SUCCESS]: linkAnswered,
    [Login.SEND_LINK_FORGOT_PASSWORD_PRESSED_ERROR]: linkAnswered,
    [Login.TRY_AGAIN_POPUP_FORGOT_PASSWORD]: { errorSendLink: null },
    [Login.FORGOT_PASSWORD_OTP_PRESSED]: { isLoading: true },
    [Login.FORGOT_PASSWORD_OTP_SUCCESS]: { isLoading: false },
    [Login.FORGOT_PASSWORD_OTP_ERROR]: { isLoading: false },
  },
);

const changeAnswered = { errorSubmit: from('error'), isLoading: false };

export const resetPassword = slice(
  {
    passwordError: null as boolean | null,
    oldPasswordError: null as boolean | null,
    errorSubmit: null as boolean | null,
    isLoading: false,
    resetPassword: '',
    oldPassword: '',
    resetPasswordValidate: '',
  },
  {
    [Login.UPDATE_RESET_PASSWORD_FORMS]: setProp,
    [Login.INIT_RESET_PASSWORD_REDUCER]: reset,
    [Login.VALIDATE_PASSWORD_RESET_PASSWORD]: { passwordError: from('error') },
    [Login.RESET_PASSWORD_ERROR_RESET_PASSWORD]: { passwordError: from('error') },
    [Login.VALIDATE_PASSWORD_OLD_PASSWORD]: { oldPasswordError: from('error') },
    [Login.SEND_LINK_RESET_PASSWORD_PRESSED]: { isLoading: true },
    [Login.SEND_LINK_RESET_PASSWORD_PRESSED_SUCCESS]: changeAnswered,
    [Login.SEND_LINK_RESET_PASSWORD_PRESSED_ERROR]: changeAnswered,
    [Login.TRY_AGAIN_POPUP_RESET_PASSWORD]: { errorSubmit: null },
  },
);

const firstDb = {
  users: null as LoginEntry[] | null,
  user: null as UserData | null,
  creditCards: {} as NonNullable<UserData['creditCard']>,
  colors: { primary: colors().primary } as { primary?: string },
  content: { he: { x: 'x', y: 'y' } },
  isP2P: false,
};

type DbState = typeof firstDb;

function isP2P(users: LoginEntry[] | null, user: UserData | null) {
  const token = user?.personal?.customerToken;
  return users?.find(({ customerToken }) => customerToken === token)?.meta?.isP2P ?? false;
}

/** Lays fields over one section of the signed-in user; without a user there is nothing to change. */
const changeSection = (
  state: DbState,
  section: 'userPhoneIsVerifiedObj' | 'drivingSettings',
  fields: Record<string, unknown>,
): DbState =>
  state.user ? { ...state, user: { ...state.user, [section]: { ...state.user[section], ...fields } } } : state;

export const db = slice(firstDb, {
  [Db.INIT_DB_FROM_LOCAL_DB]: {
    colors: ({ colors }, state) => colors ?? state.colors,
    user: ({ payload }) => payload.user,
  },
  [Db.UPDATE_USER_DB_REDUCER_FROM_LOCAL_DB]: {
    users: ({ payload }) => payload.user,
    user: ({ payload }) => payload.user.data[0],
  },
  [Db.USER_UPDATE]: {
    ...copy('users', 'user'),
    creditCards: ({ user }) => user?.creditCard,
    isP2P: ({ users, user }) => isP2P(users, user),
  },
  [Db.UPDATE_USER_AND_CREDIT_CARD]: { user: from('user'), creditCards: ({ user }) => user?.creditCard },
  [Db.UPDATE_CURRENT_USER_DATA]: { user: from('user'), isP2P: ({ user }, { users }) => isP2P(users, user) },
  [Db.SYNC_USER]: { user: ({ userUpdated }, { user }) => ({ ...user, ...userUpdated }) },
  [Db.DELETE_DB_SUCCESS]: reset,
  [Db.TOGGLE_VERIFY_PHONE_POPUP]: (state, { visible }) =>
    changeSection(state, 'userPhoneIsVerifiedObj', { isPopupOpen: visible }),
  [Db.FINISH_VERIFY_PHONE_FLOW]: (state, { status }) => changeSection(state, 'userPhoneIsVerifiedObj', { status }),
  [Db.INIT_SECONDARY_DRIVER_REASON_DATA]: (state) =>
    changeSection(state, 'drivingSettings', { reasonType: null, reasonDescription: null }),
  [Db.UPDATE_SECONDARY_DRIVER_REASON_DATA]: (state, { reasonType, reasonDescription }) =>
    changeSection(state, 'drivingSettings', { reasonType, reasonDescription }),
});
