import { GeneralActionTypes as General } from '../actionTypes';
import { type Action, flip, from, payload, setProp, slice } from '../slice';

export const menu = slice(
  {
    takingPictureError: false,
    photoUrl: null as string | null,
    isProfilePanelOpen: false,
    isMembersPanelOpen: false,
    isShareMyCarOpen: false,
    selectedUserIndex: 0,
    isLoading: false,
    /** Taps on the logo; enough of them open the developer panel. */
    devCounter: 0,
    isStageEnv: false,
    /** Taps on the version; enough of them show the build number too. */
    pressCounter: 0,
  },
  {
    [General.ADD_TO_DEV_COUNTER]: { devCounter: (_, { devCounter }) => devCounter + 1 },
    [General.UPDATE_PRESS_COUNT]: { pressCounter: (_, { pressCounter }) => pressCounter + 1 },
    [General.TOGGLE_MENU_PROFILE_STATE]: flip('isProfilePanelOpen'),
    [General.TOGGLE_MENU_MEMBERS_PANEL_STATE]: flip('isMembersPanelOpen'),
    [General.TOGGLE_MENU_SHARE_MY_CAR_STATE]: flip('isShareMyCarOpen'),
    [General.UPDATE_MENU_SELECTED_USER]: { isLoading: true },
    [General.UPDATE_MENU_SELECTED_USER_ERROR]: { isLoading: false },
    [General.UPDATE_MENU_SELECTED_USER_SUCCESS]: { isLoading: false, selectedUserIndex: from('index') },
    [General.TAKING_PICTURE_FOR_MENU_PROFILE_ERROR]: { takingPictureError: true },
    [General.TAKING_PICTURE_FOR_MENU_PROFILE_SUCCESS]: { takingPictureError: false },
    [General.TAKING_PICTURE_FOR_MENU_PROFILE_ERROR_CLOSE]: { takingPictureError: false },
    [General.TOGGLE_STAGE_PROD_ENV]: flip('isStageEnv'),
  },
);

export interface LegalText {
  key: string;
  name: string;
  value: string;
}

const legalText =
  (key: string) =>
  ({ payload: texts }: Action) =>
    (texts as LegalText[]).find((text) => text.key === key)?.value as string;

export const settings = slice(
  {
    mailNotificationReceipt: true,
    mailNotificationInvoice: true,
    mailNotificationAdvertisement: true,
    selectedLanguages: 'en',
    isLoading: false,
    items: [] as { label: string; value: string }[],
    isPickerOpen: false,
    legalData: [] as LegalText[],
    errorLegalData: null as unknown,
    termsOfCondition: '',
    privacyPolicy: '',
    subscriptionTermsOfCondition: '',
    faq: '',
    userManual: '',
  },
  {
    [General.INIT_SETTINGS]: (state, { payload }) => ({ ...state, ...payload }),
    [General.UPDATE_AD_VALUE]: { mailNotificationAdvertisement: payload },
    [General.TOGGLE_CHANGE]: setProp,
    [General.TOGGLE_CHANGE_SUCCESS]: {},
    [General.TOGGLE_CHANGE_FAIL]: setProp,
    [General.SETTINGS_LANGUAGE_SELECTED]: { selectedLanguages: from('value') },
    [General.SAVE_SETTINGS_LANGUAGE_SELECTED]: { selectedLanguages: from('value') },
    // The loaded documents are in the language before.
    [General.SAVE_SETTINGS_LANGUAGE_SELECTED_SUCCESS]: { isLoading: false, legalData: [] },
    [General.SAVE_SETTINGS_LANGUAGE_SELECTED_FAIL]: { isLoading: false },
    [General.OPEN_FAVORITE_SCREEN]: { isLoading: true },
    [General.OPEN_FAVORITE_SCREEN_ERROR]: { isLoading: false },
    [General.OPEN_FAVORITE_SCREEN_SUCCESS]: { isLoading: false },
    [General.SET_IS_PICKER_OPEN]: flip('isPickerOpen'),
    [General.REQUEST_GET_LEGAL_DATA]: { isLoading: true },
    [General.SUCCESS_GET_LEGAL_DATA]: {
      isLoading: false,
      legalData: payload,
      termsOfCondition: legalText('TermsOfCondition'),
      privacyPolicy: legalText('PrivacyPolicy'),
      subscriptionTermsOfCondition: legalText('SubscriptionTermsOfCondition'),
      faq: legalText('FAQ'),
      userManual: legalText('UserManual'),
    },
    [General.FAIL_GET_LEGAL_DATA]: { isLoading: false, errorLegalData: payload },
  },
);

export const editInfo = slice(
  {
    email: '',
    phone: '',
    firstName: '',
    lastName: '',
    avatarURL: '',
    loading: false,
    isShowReceiveInfoSuccess: false,
    isShowDeleteInfoSuccess: false,
  },
  {
    [General.INIT_USER_DATA]: {
      email: ({ payload }) => payload.email,
      phone: ({ payload }) => payload.phone,
      firstName: ({ payload }) => payload.firstName,
      lastName: ({ payload }) => payload.lastName,
    },
    [General.UPDATE_USER_DETAILS_FORMS]: setProp,
    [General.UPDATE_USER]: { loading: true },
    [General.UPDATE_USER_SUCCESS]: { loading: false },
    [General.UPDATE_USER_FAIL]: { loading: false },
    [General.UPDATE_USER_AVATAR]: { loading: true },
    [General.UPDATE_USER_AVATAR_SUCCESS]: { loading: false, avatarURL: payload },
    [General.UPDATE_USER_AVATAR_FAIL]: { loading: false },
    [General.CHANGE_IS_SHOW_RECEIVE_INFO_SUCCESS]: { isShowReceiveInfoSuccess: from('value') },
    [General.CHANGE_IS_SHOW_DELETE_INFO_SUCCESS]: { isShowDeleteInfoSuccess: from('value') },
  },
);
