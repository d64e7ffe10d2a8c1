import { showCustomMessage, showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { noInternet } from '../../core/noInternet';
import { SignedOutError } from '../../core/signedOut';
import { translation } from '../../core/texts';
import { messageOf } from '../../core/utils';
import { callServer, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import {
  BrazePackageActionTypes as Special,
  PackagesActionTypes as Packages,
  type AppThunk,
  type CreditPackage,
  type StoreAction,
} from '../../store';
import { getAllCreditDetails } from '../credit/creditDetails';
import { buyOnce } from './buyOnce';
import { amountIn } from './priceText';

const UNTIL_IDLE = 5000;

/** Shows the last purchase as done for a while, unless the next one has begun. */
const restLater =
  (list: 'packagesReducer' | 'brazePackageReducer', type: string): AppThunk =>
  (dispatch, getState) => {
    setTimeout(() => {
      if (getState()[list].purchasePackage.purchaseSuccess) dispatch({ type } as StoreAction);
    }, UNTIL_IDLE);
  };

const toast = (type: 'success' | 'error', key: string) =>
  showToast({ type, text1: translation(`${key}_title`), text2: translation(`${key}_body`), autoHide: true });

/** How much credit a package from this list brings. */
const worthOf = (id: number, offered: CreditPackage[]) =>
  amountIn(offered.find((one) => one.id === id)?.creditValueWithSymbol);

const reasonOf = (error: unknown) => {
  const isLost = error instanceof NoAnswerError;
  const isSignedOut = error instanceof SignedOutError;
  return { payload: isLost ? noInternet().message : messageOf(error), isLost, isSignedOut };
};

/** Buys one of the packages that all customers are offered. After a failure a popup offers another try. */
export const purchasePackage =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { purchasePackage: running, data } = getState().packagesReducer;
    if (running.loading) return;
    const bought = await dispatch(
      callServer(() => buyOnce(id, worthOf(id, data), UserRepository.purchasePackage), {
        began: { type: Packages.PURCHASE_PACKAGE_REQUEST },
        succeeded: { type: Packages.PURCHASE_PACKAGE_SUCCESS, payload: true },
        failed: (error) => ({ type: Packages.PURCHASE_PACKAGE_FAILED, ...reasonOf(error) }),
        refusals: 'untold',
      }),
    );
    if (!bought) return;
    dispatch({ type: Packages.SELECTED_PACKAGE_RESET });
    if (Actions.currentScene() === 'packages') Actions.pop();
    toast('success', 'packages_purchase_toaster');
    dispatch(getAllCreditDetails());
    dispatch(restLater('packagesReducer', Packages.PURCHASE_PACKAGE_RESET));
  };

/** Leaves the special package for the page below it, which is the map as a rule. */
export const leaveSpecialPackage = (): AppThunk => (_dispatch, getState) => {
  const [, covered] = String(getState().mainReducer.screenBeforeDeepLink ?? '').split('_');
  if (covered && covered !== 'main') Actions.jump(covered);
  else Actions.main();
};

/** Buys the package that only this customer is offered. */
export const purchaseBrazePackage =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { purchasePackage: running, data } = getState().brazePackageReducer;
    if (running.loading) return;
    let failure: unknown;
    const bought = await dispatch(
      callServer(() => buyOnce(id, worthOf(id, data), UserRepository.purchaseBrazePackage), {
        began: { type: Special.PURCHASE_BRAZE_PACKAGE_REQUEST },
        succeeded: { type: Special.PURCHASE_BRAZE_PACKAGE_SUCCESS, payload: true },
        failed: (error) => {
          failure = error;
          return { type: Special.PURCHASE_BRAZE_PACKAGE_FAILED, ...reasonOf(error) };
        },
        refusals: 'untold',
      }),
    );
    if (failure instanceof NoAnswerError) showCustomMessage(failure);
    else if (failure && !(failure instanceof SignedOutError)) toast('error', 'braze_package_toast_error');
    if (!bought) return;
    if (Actions.currentScene() === 'brazePackage') dispatch(leaveSpecialPackage());
    toast('success', 'braze_package_toast_success');
    dispatch(getAllCreditDetails());
    dispatch(restLater('brazePackageReducer', Special.PURCHASE_BRAZE_PACKAGE_RESET));
  };
