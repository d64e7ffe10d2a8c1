import {
  GeneralActionTypes as General,
  OnboardingActionTypes as Onboarding,
  type RootState,
  type StoreAction,
} from '../../../store';
import type { Refusal } from './roads';

type Popup = [popup: StoreAction, after: number];

/**
 * What differs between a card for a registration and one for an account: the flags in the store, and when each popup
 * opens.
 */
export interface Host {
  busy(show: boolean): StoreAction;
  bankPage(threedsAcsUrl: string | null): StoreAction;
  refused: Record<Refusal, Popup>;
  /** The popup for a card that has passed but couldn't be stored. Absent where the next step tells this. */
  notKept?: (byProvider: boolean) => Popup;
  kept?: (isLastStep: boolean) => Popup;
  customer(state: RootState): RootState['onBoardingReducer']['customer'] | null;
  /** Whether there is an account to which the card can be added. */
  hasPlace?: (state: RootState, byProvider: boolean) => boolean;
}

const UPGRADE_OFFERED = 1;

/**
 * Whether the customer has an account for cards. Subscribers who join car sharing have none yet, but one provider takes
 * their card all the same.
 */
function hasAccount({ paymentSettings, db }: RootState, byProvider: boolean) {
  const { personal, accountDetails } = paymentSettings.user ?? {};
  const isSubscriber =
    db.user?.personal?.businessTypeOrigin === 'subscription' &&
    db.user.accountDetails?.upgradeStatus === UPGRADE_OFFERED;
  return !!personal?.customerToken && (!!accountDetails?.accountId || (byProvider && isSubscriber));
}

export const error: StoreAction = { type: Onboarding.TOGGLE_ERROR_POPUP_REGISTRATION, show: true };
export const otherCard: StoreAction = { type: Onboarding.SHOW_ERROR_ANOTHER_CARD_POPUP, show: true };
export const failure: StoreAction = { type: General.FAILED_ADD_CREDIT_CARD, show: true };
export const success: StoreAction = { type: General.SUCCESSFULLY_ADDED, show: true };

export const hosts = {
  registration: {
    busy: (show) => ({ type: Onboarding.TOGGLE_LOADING_REGISTRATION, show }),
    bankPage: (threedsAcsUrl) => ({ type: Onboarding.SAVE_3D_URL, threedsAcsUrl }),
    refused: {
      settings: [error, 1000],
      gateway: [error, 500],
      otherCard: [otherCard, 500],
      provider: [error, 1000],
      token: [error, 500],
    },
    customer: ({ onBoardingReducer }) => onBoardingReducer.customer,
  },
  account: {
    busy: (show) => ({ type: General.TOGGLE_LOADING_REGISTRATION_ADD_CREDIT, show }),
    bankPage: (threedsAcsUrl) => ({ type: General.SAVE_3D_URL_ADD_CREDIT, threedsAcsUrl }),
    refused: {
      settings: [failure, 2000],
      gateway: [failure, 1100],
      otherCard: [otherCard, 500],
      provider: [failure, 2000],
      token: [failure, 2000],
    },
    notKept: (byProvider) => [failure, byProvider ? 2000 : 1100],
    kept: (isLastStep) => [success, isLastStep ? 1000 : 2000],
    customer: () => null,
    hasPlace: hasAccount,
  },
} satisfies Record<string, Host>;

export type HostName = keyof typeof hosts;
