import type { LoginEntry } from '../../data';
import {
  CUSTOMER_REJECTED,
  CUSTOMER_SENT_TO_REVIEW,
  LONG_REG,
  LONG_REG_ADDRESS_DETAILS,
  LONG_REG_AUTOMATIC_REVIEW,
  LONG_REG_HOW_TO_SCAN,
  LONG_REG_PAYMENT_METHOD,
  LONG_REG_PERSONAL_DETAILS,
  LONG_REG_REEDEM_COUPON,
  LONG_REG_SELECT_PINCODE,
  LONG_REG_SELECT_PRICE_PLAN,
  LONG_REG_WHATS_NEXT,
  LONG_REG_YOUNG_DRIVER,
  SHORT_REG,
  SHORT_REG_PAYMENT_METHOD,
  SHORT_REG_PERSONAL_DETAILS,
  SHORT_REG_WHATS_NEXT,
  SHORTDL_REG,
  SHORTDL_REG_HOW_TO_SCAN,
  SHORTDL_REG_PAYMENT_METHOD,
  SHORTDL_REG_PERSONAL_DETAILS,
  SHORTDL_REG_WHATS_NEXT,
} from '../../navigation/routes';
import { Actions } from '../../navigation/service';
import { OnboardingActionTypes, type AppDispatch } from '../../store';

const SENT_TO_REVIEW = 2;
const REJECTED = 4;
const AUTOMATIC_REVIEW = 5;

const LONG = 11;
const FROM_SUBSCRIPTION = 16;

/** The page where a customer of the long registration stopped, by stage. */
const longSteps: Record<number, string> = {
  1: LONG_REG_PERSONAL_DETAILS,
  3: LONG_REG_YOUNG_DRIVER,
  4: LONG_REG_HOW_TO_SCAN,
  5: LONG_REG_HOW_TO_SCAN,
  6: LONG_REG_SELECT_PRICE_PLAN,
  7: LONG_REG_PAYMENT_METHOD,
  8: LONG_REG_REEDEM_COUPON,
  9: LONG_REG_SELECT_PINCODE,
  10: LONG_REG_AUTOMATIC_REVIEW,
  20: LONG_REG_ADDRESS_DETAILS,
};

/** Registrations that first open their stack, by source. */
const otherFlows: Record<number, { stack: string; steps: Record<number, string> }> = {
  2: {
    stack: SHORT_REG,
    steps: {
      1: SHORT_REG_PERSONAL_DETAILS,
      2: SHORT_REG_PAYMENT_METHOD,
      3: SHORT_REG_WHATS_NEXT,
      4: SHORT_REG_WHATS_NEXT,
    },
  },
  5: {
    stack: SHORTDL_REG,
    steps: {
      1: SHORTDL_REG_PERSONAL_DETAILS,
      2: SHORTDL_REG_HOW_TO_SCAN,
      3: SHORTDL_REG_HOW_TO_SCAN,
      4: SHORTDL_REG_PAYMENT_METHOD,
      5: SHORTDL_REG_PAYMENT_METHOD,
      6: SHORTDL_REG_WHATS_NEXT,
    },
  },
  3: {
    stack: LONG_REG,
    steps: {
      1: LONG_REG_PERSONAL_DETAILS,
      2: LONG_REG_SELECT_PRICE_PLAN,
      3: LONG_REG_PAYMENT_METHOD,
      4: LONG_REG_HOW_TO_SCAN,
      5: LONG_REG_HOW_TO_SCAN,
      6: LONG_REG_SELECT_PINCODE,
      7: LONG_REG_SELECT_PINCODE,
      8: LONG_REG_WHATS_NEXT,
    },
  },
};

const openLong = (page: string, params?: object) => Actions.jump(`${LONG_REG}.${page}`, params);

function openStep(source: number, stage: number) {
  if (source === LONG) {
    if (longSteps[stage]) openLong(longSteps[stage]);
    return;
  }
  const flow = otherFlows[source];
  if (!flow) return;
  Actions.navigateTo(flow.stack);
  if (flow.steps[stage]) Actions.navigateTo(flow.steps[stage]);
}

/** Leads somebody whose registration isn't finished to where it stands. */
export function continueRegistration(entry: LoginEntry, dispatch: AppDispatch) {
  const { customerToken, token, refreshToken, registrationStageData } = entry;
  dispatch({ type: OnboardingActionTypes.SAVE_REFRESH_TOKEN, refreshToken });
  dispatch({
    type: OnboardingActionTypes.STORE_CUSTOMER_OBEJCT,
    customer: { customerToken, loginToken: token, refreshToken },
  });
  const { registrationSource = 0, registrationStage = 0, registrationStageTypeId } = registrationStageData ?? {};
  if (registrationStageTypeId === SENT_TO_REVIEW) {
    openLong(CUSTOMER_SENT_TO_REVIEW, { isFromSub: registrationSource === FROM_SUBSCRIPTION });
  } else if (registrationStageTypeId === REJECTED) {
    openLong(CUSTOMER_REJECTED);
  } else if (registrationStageTypeId === AUTOMATIC_REVIEW) {
    openLong(LONG_REG_AUTOMATIC_REVIEW);
  } else {
    openStep(registrationSource, registrationStage);
  }
}
