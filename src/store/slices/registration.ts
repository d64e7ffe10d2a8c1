import { OnboardingActionTypes as Onboarding } from '../actionTypes';
import type { AgeRange, PricePlan, RegistrationCustomer, RegistrationForm } from '../records';
import { busy, copy, done, flip, from, slice } from '../slice';

/** How to reach the gateway that takes the cards of some regions. */
export interface CredoraxObject {
  credoraxStoreURL?: string;
  credoraxMerchantID?: string;
  credoraxStaticKey?: string;
  credoraxMerchantIDM?: string;
}

/** A poll of the registration's state ends when its counter equals this. */
export const LAST_REGISTRATION_POLL = 30;

const youngDriver = {
  ages: null as AgeRange[] | null,
  error: null as unknown,
  selectedId: null as number | null,
  /** With a single range there is nothing to ask. */
  skip: false,
};

export const onBoardingReducer = slice(
  {
    form: [] as RegistrationForm,
    /** Empty until a registration has begun. */
    customer: {} as Partial<RegistrationCustomer>,
    refreshToken: null as string | null,
    email: null as string | null,
    userExist: false,
    preOBAssetTypeId: null as number | null,
    registrationSourcePage: null as string | null,
    areTermsAccepted: null as boolean | null,
    isPrivacyPolicyAccepted: null as boolean | null,
    disableBtn: null as boolean | null,
    isLoading: false,
    applyLoader: false,
    wrongCode: false,
    wrongPromoCode: false,
    validPromoCode: false,
    validationCodeDescription: 'Valid',
    pricePlan: [] as PricePlan[],
    threedsAcsUrl: null as string | null,
    returning3dsUrl: null as string | null,
    CCCompanyTypeId: null as number | null,
    threeDSServerTransID: null as string | null,
    tempToken: null as string | null,
    validityDate: null as string | null,
    credoraxObject: false as CredoraxObject | false,
    isShowErrorPopup: false,
    isShowErrorAnotherCardPopup: false,
    onfidoSdkToken: null as string | null,
    onfidoWorkflowRunId: null as string | null,
    onfidoCreateCheckResponse: null as string | null,
    displayOnfidoCameraPopup: false,
    youngDriver,
    mainCounter: 0,
    automaticCounter: 0,
    manualCounter: 0,
    /** Whether the map asks for the verdict on the registration. */
    shouldBe: false,
  },
  {
    [Onboarding.NEXT_PAGE_PRESSED]: busy,
    [Onboarding.NEXT_PAGE_PRESSED_SUCCESS]: done,
    [Onboarding.NEXT_PAGE_PRESSED_ERROR]: done,
    [Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED]: busy,
    [Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED_SUCCESS]: done,
    [Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED_ERROR]: done,
    [Onboarding.GET_PRICE_PLAN_REQUEST]: busy,
    [Onboarding.PRICE_PLAN_REQUEST_SUCCESS]: { ...done, ...copy('pricePlan') },
    [Onboarding.TOGGLE_LOADING_REGISTRATION]: { isLoading: from('show') },
    [Onboarding.SET_LOADER]: copy('isLoading'),
    [Onboarding.APPLY_LOADER]: copy('applyLoader'),

    [Onboarding.UPDATE_REGISTRAION_FORM_OBJECT]: copy('form'),
    [Onboarding.SAVE_CUSTOMER_EMAIL]: copy('email'),
    // A new customer begins without what the last one was given: with that, the new face would get into the old file.
    [Onboarding.STORE_CUSTOMER_OBEJCT]: {
      ...copy('customer'),
      // Nobody waits any more for what the last customer asked for.
      ...done,
      onfidoSdkToken: null,
      onfidoWorkflowRunId: null,
      threedsAcsUrl: null,
      youngDriver,
    },
    [Onboarding.SAVE_REFRESH_TOKEN]: copy('refreshToken'),
    [Onboarding.USER_EXSIT]: { userExist: from('value') },
    [Onboarding.SET_WRONG_CODE]: { wrongCode: from('value') },
    [Onboarding.SET_WRONG_PROMO_CODE]: { wrongPromoCode: from('value') },
    [Onboarding.SET_VALID_PROMO_CODE]: { validPromoCode: from('value') },
    [Onboarding.VALID_PROMO_CODE_TEXT]: copy('validationCodeDescription'),
    [Onboarding.SAVE_REG_SELECTED_ASSET]: copy('preOBAssetTypeId'),
    [Onboarding.SAVE_REGISTRATION_SOURCE_PAGE]: copy('registrationSourcePage'),
    [Onboarding.SET_TOGGLE_TERMS_ACCEPTED]: copy('areTermsAccepted'),
    [Onboarding.SET_TOGGLE_PRIVACY_ACCEPTED]: copy('isPrivacyPolicyAccepted'),
    [Onboarding.DISABLE_BUTTON_ON_BOARDING_FINISH]: copy('disableBtn'),

    [Onboarding.TOGGLE_ERROR_POPUP_REGISTRATION]: { isShowErrorPopup: from('show') },
    [Onboarding.SHOW_ERROR_ANOTHER_CARD_POPUP]: { isShowErrorAnotherCardPopup: from('show') },
    [Onboarding.SAVE_3D_URL]: { ...done, ...copy('threedsAcsUrl') },
    [Onboarding.SAVE_3D_URL_ADD_CREDIT_RIVHIT]: {
      ...done,
      ...copy('threedsAcsUrl', 'threeDSServerTransID', 'validityDate'),
      tempToken: from('token'),
    },
    [Onboarding.SAVE_3DS_RETURNING_URL]: { returning3dsUrl: from('value') },
    [Onboarding.SAVE_CCCOMPANY_TYPE_ID]: copy('CCCompanyTypeId'),
    [Onboarding.SAVE_CREDORAX_OBJECT]: copy('credoraxObject'),

    [Onboarding.SAVE_ONFIDO_SDK_TOKEN]: { onfidoSdkToken: from('sdkToken') },
    [Onboarding.SAVE_ONFIDO_WORKFLOW_RUN_ID]: { onfidoWorkflowRunId: from('workflowRunId') },
    [Onboarding.SAVE_ONFIDO_CREATE_CHECK]: { onfidoCreateCheckResponse: from('response') },
    [Onboarding.DISPLAY_ONFIDO_CAMER_ACCESS_POPUP]: flip('displayOnfidoCameraPopup'),

    [Onboarding.GET_AGES_REQUEST]: busy,
    [Onboarding.GET_AGES_SUCCESS]: {
      ...done,
      youngDriver: ({ payload }, state) => ({ ...state.youngDriver, ages: payload, skip: payload?.length === 1 }),
    },
    [Onboarding.GET_AGES_FAILED]: {
      ...done,
      youngDriver: ({ payload }, state) => ({ ...state.youngDriver, ages: [], error: payload }),
    },
    [Onboarding.AGES_RESET]: { youngDriver },
    [Onboarding.SELECTED_AGE]: {
      youngDriver: ({ payload }, state) => ({ ...state.youngDriver, selectedId: payload.id }),
    },
    [Onboarding.SELECTED_AGE_RESET]: {
      youngDriver: (_action, state) => ({ ...state.youngDriver, selectedId: null }),
    },

    [Onboarding.GET_REGISTRATION_STATE]: (state, { isFromMain }) =>
      isFromMain === true
        ? { ...state, mainCounter: state.mainCounter + 1 }
        : { ...state, automaticCounter: state.automaticCounter + 1 },
    [Onboarding.SET_REG_STATE_INTERVAL_COUNTER_MAIN]: { mainCounter: from('value'), ...copy('shouldBe') },
    [Onboarding.SET_REG_STATE_INTERVAL_COUNTER_AUTOMATIC]: { automaticCounter: from('value'), shouldBe: false },
    [Onboarding.SET_REG_STATE_INTERVAL_COUNTER_MANUL]: { manualCounter: from('value'), shouldBe: false },
    [Onboarding.CANCEL_ALL_INTERVALS]: {
      mainCounter: LAST_REGISTRATION_POLL,
      automaticCounter: LAST_REGISTRATION_POLL,
      manualCounter: LAST_REGISTRATION_POLL,
    },
  },
);
