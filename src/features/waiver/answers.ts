import { logEvent } from '../../core/logEvent';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import { navigate, pop } from '../../navigation/service';
import { startTrace } from '../../platform/analytics';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { POPUP_APPEARED, readAttemptId, reportStep } from '../reports/roadReports';
import { closeOffer, purchaseWaiver } from './purchaseWaiver';

const TAP = 'Tap_Button_In_Ride';
const DECLINED = 'Popup -> waiver-> No, thanks';

const report =
  (uid: string | null, description: string, clientPath?: string): AppThunk =>
  (_dispatch, getState) => {
    const { db, location, tavroStateManager } = getState();
    const fleet = tavroStateManager.tavroState[0]?.projectId === A2B_FLOW_ID ? 'a2b' : 'a2a';
    logEvent(TAP, db.user?.personal?.customerToken, description, clientPath, uid, location, fleet);
  };

export const reportOffer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { price } = getState().IamHereReducer.waverData ?? {};
  if (price && typeof price === 'string' && (await readAttemptId())) {
    dispatch(reportStep(POPUP_APPEARED, 'Waiver', '/GetWaiverOffer'));
  }
};

export const acceptWaiver = (): AppThunk<Promise<void>> => async (dispatch) => {
  const uid = await readAttemptId();
  if (uid) dispatch(report(uid, 'Popup -> waiver-> Yes, add', '/PurchaseWaiver'));
  await dispatch(purchaseWaiver());
};

export const declineWaiver = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(closeOffer());
  const uid = await readAttemptId();
  dispatch(report(uid, DECLINED));
  startTrace('tap_no_thanks_waiver_popup', {
    event_name: TAP,
    x_customer: getState().db.user?.personal?.customerToken,
    event_description: DECLINED,
    uid: String(uid),
  }).stop();
};

/** The popup makes way for the terms. It comes back after them, unless the offer was withdrawn meanwhile. */
export const readTerms =
  (link: string, title: string): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: Ride.HIDE_WAIVER_POPUP });
    const onBackPressed = () => {
      pop();
      const { waverData, purchaseWaver } = getState().IamHereReducer;
      if (waverData?.waiverId || purchaseWaver?.offer) dispatch({ type: Ride.SHOW_WAIVER });
    };
    navigate('webViewPage', { link, title, onBackPressed });
  };
