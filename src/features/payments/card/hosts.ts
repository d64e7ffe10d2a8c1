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
  notKept?: (isRivhit: boolean) => Popup;
  kept?: (isStoredAlready: boolean) => Popup;
  customer(state: RootState): RootState['onBoardingReducer']['customer'] | null;
  /** Whether there is an account to which the card can be added. */
  hasPlace?: (state: RootState, isRivhit: boolean) => boolean;
}

const UPGRADE_OFFERED = 1;

/**
 * Whether the customer has an account for cards. Subscribers who join car sharing have none yet, but one provider takes
 * their card all the same.
 */
function hasAccount({ paymentSettings, db }: RootState, isRivhit: boolean) {
  const { personal, accountDetails } = paymentSettings.user ?? {};
  const isSubscriber =
    db.user?.personal?.businessTypeOrigin === 'subscription' &&
    db.user.accountDetails?.upgradeStatus === UPGRADE_OFFERED;
  return !!personal?.customerToken && (!!accountDetails?.accountId || (isRivhit && isSubscriber));
}

/** The popups that tell how it ended. The first two belong to both pages, the others to that of the account. */
export const errorPopup: StoreAction = { type: Onboarding.TOGGLE_ERROR_POPUP_REGISTRATION, show: true };
export const otherCardPopup: StoreAction = { type: Onboarding.SHOW_ERROR_ANOTHER_CARD_POPUP, show: true };
export const failurePopup: StoreAction = { type: General.FAILED_ADD_CREDIT_CARD, show: true };
export const successPopup: StoreAction = { type: General.SUCCESSFULLY_ADDED, show: true };

export const hosts = {
  registration: {
    busy: (show) => ({ type: Onboarding.TOGGLE_LOADING_REGISTRATION, show }),
    bankPage: (threedsAcsUrl) => ({ type: Onboarding.SAVE_3D_URL, threedsAcsUrl }),
    refused: {
      settings: [errorPopup, 1000],
      gateway: [errorPopup, 500],
      otherCard: [otherCardPopup, 500],
      provider: [errorPopup, 1000],
      token: [errorPopup, 500],
    },
    customer: ({ onBoardingReducer }) => onBoardingReducer.customer,
  },
  account: {
    busy: (show) => ({ type: General.TOGGLE_LOADING_REGISTRATION_ADD_CREDIT, show }),
    bankPage: (threedsAcsUrl) => ({ type: General.SAVE_3D_URL_ADD_CREDIT, threedsAcsUrl }),
    refused: {
      settings: [failurePopup, 2000],
      gateway: [failurePopup, 1100],
      otherCard: [otherCardPopup, 500],
      provider: [failurePopup, 2000],
      token: [failurePopup, 2000],
    },
    notKept: (isRivhit) => [failurePopup, isRivhit ? 2000 : 1100],
    kept: (isStoredAlready) => [successPopup, isStoredAlready ? 1000 : 2000],
    customer: () => null,
    hasPlace: hasAccount,
  },
} satisfies Record<string, Host>;

export type HostName = keyof typeof hosts;
