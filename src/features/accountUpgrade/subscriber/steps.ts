import { answered, callServer, refusalCode, UserRepository } from '../../../data';
import { Actions, jump, reset } from '../../../navigation/service';
import { OnboardingActionTypes as Onboarding, type AppThunk, type RootState, type UserData } from '../../../store';
import { getUser } from '../../account/userData';

/** The server's number for customers who come from the operator's subscriptions. */
export const RegistrationSourceTypeId = 17;

/** What each page reports to the server when its step is done. */
export const steps = {
  STSWelcome: { upgradeStage: 1, upgradeStageName: 'welcome' },
  STSYoungDriver: { upgradeStage: 2, upgradeStageName: 'youngDriver' },
  STSpricePlan: { upgradeStage: 3, upgradeStageName: 'pricePlan' },
  STSpaymentMethod: { upgradeStage: 4, upgradeStageName: 'paymentMethod' },
  STSpinCode: { upgradeStage: 5, upgradeStageName: 'pincode' },
  STSretypePinCode: { upgradeStage: 6, upgradeStageName: 'retypePincode' },
};
type Page = keyof typeof steps;

const OFFERED = 1;
const REST_AFTER_FINISH = 500;

const open = (page: Page | 'STSsuccess') => jump(`subToSharingUpgradeFlow.${page}`);

/** The page that follows. Steps that don't concern this customer are left out. */
export function pageAfter(page: Page, { db }: RootState): Page {
  const { drivingSettings, accountDetails } = db.user ?? {};
  const pages = Object.keys(steps) as Page[];
  const next = pages[pages.indexOf(page) + 1];
  const isLeftOut =
    (next === 'STSYoungDriver' && !drivingSettings?.youngDriver) ||
    (next === 'STSpaymentMethod' && !!accountDetails?.creditCardList?.length);
  return isLeftOut ? pageAfter(next, { db } as RootState) : next;
}

/** Tells the server that a step is done, and opens the next one unless the customer has left this one meanwhile. */
export const createAndUpdate =
  (page: Page, answers?: object): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const done = await dispatch(
      callServer(() => UserRepository.createAndUpdateUpgrade({ ...answers, ...steps[page] }), {
        began: { type: Onboarding.NEXT_PAGE_PRESSED },
        succeeded: { type: Onboarding.NEXT_PAGE_PRESSED_SUCCESS },
        failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
      }),
    );
    if (!done || Actions.currentScene() !== page) return !!done;
    // The form is closed, so that nobody goes back to it and adds the card again.
    if (page === 'STSpaymentMethod') Actions.pop();
    open(pageAfter(page, getState()));
    return true;
  };

export const updateUpgradeFlowFormObject = (form: object) => ({
  type: Onboarding.UPDATE_UPGRADE_FLOW_FORM_OBJECT,
  form,
});

/** The customer whose last request to end the upgrade got no answer. */
let unanswered: string | undefined;

const isOffered = async () =>
  (await answered(UserRepository.getUserData())).data.accountDetails?.upgradeStatus === OFFERED;

async function finish({ personal }: UserData) {
  if (unanswered && unanswered === personal?.customerToken && !(await isOffered())) return;
  unanswered = personal?.customerToken;
  try {
    await UserRepository.finishUpgrade(steps.STSretypePinCode);
  } catch (error) {
    // Refused is also who has just joined, as when a proxy repeats the call.
    if (!(refusalCode(error) > 0) || (await isOffered().catch(() => true))) throw error;
  }
}

/** Ends the upgrade: the subscriber joins car sharing. No way leads back to the pages before. */
export const finishUpgrade = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const done = await dispatch(
    callServer(() => finish(getState().db.user ?? {}), {
      began: { type: Onboarding.NEXT_PAGE_PRESSED },
      failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
    }),
  );
  if (!done) return;
  setTimeout(() => dispatch({ type: Onboarding.NEXT_PAGE_PRESSED_SUCCESS }), REST_AFTER_FINISH);
  dispatch(updateUpgradeFlowFormObject({}));
  reset();
  open('STSsuccess');
  await dispatch(getUser());
};
