import { NoAnswerError } from '../../../core/noAnswer';
import { SignedOutError } from '../../../core/signedOut';
import { callServer, UserRepository } from '../../../data';
import { Actions, navigate, stayingHere } from '../../../navigation/service';
import { UpgradePricePlanActionTypes as Upgrade, type AppThunk, type PricePlan, type UserData } from '../../../store';
import { getUser } from '../../account/userData';
import { setContactUsPopup, setFailPricePlanUpgradePopup, setSuccessPricePlanUpgradePopup } from './popupFlags';

/** How long to wait before a popup opens, so that the page's loader has closed. */
const UNTIL_POPUP = 1000;

const plansFor = async (wantedService?: string) =>
  (await UserRepository.getUpgradePricePlans(wantedService)).pricePlans ?? [];

const plansCame = (pricePlans: PricePlan[], wantedService?: string) =>
  ({ type: Upgrade.GET_UPGRADE_PRICE_PLANS_SUCCESS, pricePlans, wantedService }) as const;

/**
 * Loads the plans to which this customer may change. Resolves with whether there are any. With `isOpening` it then
 * opens their page, as the menu wants it.
 */
export const getUpgradePricePlans =
  (isOpening = true, wantedService?: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isHere = stayingHere();
    const done = await dispatch(
      callServer(() => plansFor(wantedService), {
        began: { type: Upgrade.GET_UPGRADE_PRICE_PLANS },
        succeeded: (pricePlans) => plansCame(pricePlans, wantedService),
        failed: { type: Upgrade.GET_UPGRADE_PRICE_PLANS_FAIL },
        // The page itself tells of a failure, and offers another try.
        refusals: isOpening ? {} : 'untold',
      }),
    );
    if (done && isOpening && isHere()) navigate('upgradePricePlan');
    return !!done?.answer.length;
  };

/**
 * The last change that was sent. When the customer asks for the same one again, the server may have made it already.
 */
let sent = '';

/** Resolves with whether the server made the change. */
async function change(id: number, customerToken: string | null) {
  const wish = `${customerToken} ${id}`;
  if (sent === wish && (await plansFor()).some((plan) => plan.id === id && plan.isCurrent)) return true;
  sent = wish;
  const others = { notification: null, drivingSettings: null, accountDetails: null, settings: null };
  try {
    await UserRepository.update({ personal: { customerToken, pricePlanId: id }, ...others });
    return true;
  } catch (error) {
    if (error instanceof NoAnswerError || error instanceof SignedOutError) throw error;
    return false;
  }
}

/** Changes the stored customer at once, so that nobody is told of the old plan again. */
const planChanged =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: Upgrade.UPDATE_SELECTED_PRICE_PLAN_SUCCESS });
    const { pricePlans, wantedService } = getState().UpgradePricePlanReducer;
    const changed = pricePlans.map((plan) => ({ ...plan, isCurrent: plan.id === id }));
    dispatch(plansCame(changed, wantedService));
    dispatch(getUser());
  };

/** Changes the plan by which the customer pays. */
export const updatePricePlan =
  ({ id, name: planName = '' }: PricePlan, user: UserData | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const failed = { type: Upgrade.UPDATE_SELECTED_PRICE_PLAN_FAIL } as const;
    dispatch({ type: Upgrade.SAVE_SELECTED_PRICE_PLAN, planName });
    const done = await dispatch(
      callServer(() => change(id, user?.personal?.customerToken ?? null), {
        began: { type: Upgrade.UPDATE_SELECTED_PRICE_PLAN },
        succeeded: (isMade) => (isMade ? planChanged(id) : failed),
        failed,
      }),
    );
    if (!done) return;
    const popup = done.answer ? setSuccessPricePlanUpgradePopup(true) : setFailPricePlanUpgradePopup(true);
    setTimeout(() => dispatch(popup), UNTIL_POPUP);
  };

/** Chooses a plan from the list. For some, the operator wants to talk to the customer first. */
export const choosePlan =
  (plan: PricePlan): AppThunk =>
  (dispatch, getState) => {
    const askedFrom = Actions.currentScene();
    if (plan.isUpdateEnabled) dispatch(updatePricePlan(plan, getState().db.user));
    // Who has left by then would meet the popup at the next visit.
    else setTimeout(() => Actions.currentScene() === askedFrom && dispatch(setContactUsPopup(true)), UNTIL_POPUP);
  };
