import { NoAnswerError } from '../../../core/noAnswer';
import { SignedOutError } from '../../../core/signedOut';
import { callServer, UserRepository } from '../../../data';
import { Actions, navigate } from '../../../navigation/service';
import { UpgradePricePlanActionTypes as Upgrade, type AppThunk, type PricePlan, type UserData } from '../../../store';
import { getUser } from '../../account/userData';
import { setContactUsPopup, setFailPricePlanUpgradePopup, setSuccessPricePlanUpgradePopup } from './popupFlags';

/** The page's loader has closed by then. */
const UNTIL_POPUP = 1000;

const plansFor = async (wantedService?: string) =>
  (await UserRepository.getUpgradePricePlans(wantedService)).pricePlans ?? [];

const plansCame = (pricePlans: PricePlan[]) => ({ type: Upgrade.GET_UPGRADE_PRICE_PLANS_SUCCESS, pricePlans }) as const;

/** Loads the plans that this customer may change to; true when there are any. The menu has the page opened with them. */
export const getUpgradePricePlans =
  (isOpening = true, wantedService?: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const done = await dispatch(
      callServer(() => plansFor(wantedService), {
        began: { type: Upgrade.GET_UPGRADE_PRICE_PLANS },
        succeeded: plansCame,
        failed: { type: Upgrade.GET_UPGRADE_PRICE_PLANS_FAIL },
        // The page itself offers another try.
        refusals: isOpening ? {} : 'untold',
      }),
    );
    if (done && isOpening && Actions.currentScene() === askedFrom) navigate('upgradePricePlan');
    return !!done?.answer.length;
  };

/** The last change that was sent. Asked for again, it may have been made without an answer. */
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

/** The phone knows it at once, so that nobody is told of the old plan again. */
const planChanged =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: Upgrade.UPDATE_SELECTED_PRICE_PLAN_SUCCESS });
    const { pricePlans } = getState().UpgradePricePlanReducer;
    dispatch(plansCame(pricePlans.map((plan) => ({ ...plan, isCurrent: plan.id === id }))));
    dispatch(getUser());
  };

/** From now on the customer pays by another plan. */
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

/** Takes a plan from the list of this customer. Some begin with a talk. */
export const choosePlan =
  (plan: PricePlan): AppThunk =>
  (dispatch, getState) => {
    if (plan.isUpdateEnabled) dispatch(updatePricePlan(plan, getState().db.user));
    else setTimeout(() => dispatch(setContactUsPopup(true)), UNTIL_POPUP);
  };
