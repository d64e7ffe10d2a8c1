import { Actions, navigate, navigationRef, pop } from '../../navigation/service';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { fleetOf, measure, report } from '../reports/report';
import { IN_RIDE } from '../reports/rideReports';
import { POPUP_APPEARED, readAttemptId, reportStep } from '../reports/roadReports';
import { closeOffer, purchaseWaiver } from './purchaseWaiver';

const DECLINED = 'Popup -> waiver-> No, thanks';

const reportAnswer =
  (uid: string | null, description: string, clientPath?: string): AppThunk =>
  (_dispatch, getState) => {
    const fleet = fleetOf(getState().tavroStateManager.tavroState[0]?.projectId);
    report({ event: IN_RIDE, description, clientPath, uid, fleet });
  };

export const reportOffer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { price } = getState().IamHereReducer.waverData ?? {};
  if (price && typeof price === 'string' && (await readAttemptId())) {
    dispatch(reportStep(POPUP_APPEARED, 'Waiver', '/GetWaiverOffer'));
  }
};

export const acceptWaiver = (): AppThunk<Promise<void>> => async (dispatch) => {
  const uid = await readAttemptId();
  if (uid) dispatch(reportAnswer(uid, 'Popup -> waiver-> Yes, add', '/PurchaseWaiver'));
  await dispatch(purchaseWaiver());
};

export const declineWaiver = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(closeOffer());
  const uid = await readAttemptId();
  dispatch(reportAnswer(uid, DECLINED));
  measure('tap_no_thanks_waiver_popup', { event: IN_RIDE, description: DECLINED, uid: String(uid) }).stop();
};

/**
 * The popup makes way for the terms. It comes back after them, also when the phone's own button or a swipe leads back,
 * unless the offer was withdrawn meanwhile.
 */
export const readTerms =
  (link: string, title: string): AppThunk =>
  (dispatch, getState) => {
    const askedFrom = Actions.currentScene();
    dispatch({ type: Ride.HIDE_WAIVER_POPUP });
    navigate('webViewPage', { link, title, onBackPressed: pop });
    const stopListening = navigationRef.addListener('state', () => {
      // A link may have opened another page over the terms.
      if (navigationRef.getRootState()?.routes.some(({ name }) => name === 'webViewPage')) return;
      stopListening();
      const { waverData, purchaseWaver } = getState().IamHereReducer;
      const isOffered = waverData?.waiverId || purchaseWaver?.offer;
      if (isOffered && Actions.currentScene() === askedFrom) dispatch({ type: Ride.SHOW_WAIVER });
    });
  };
