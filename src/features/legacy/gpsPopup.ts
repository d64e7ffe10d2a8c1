import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { beginWithoutPosition, offerRegions } from '../start/gpsPopup';
import { tells } from './tells';

/** The first map's own answers to the popup about the missing position. */

export const gpsPopupClose = tells(General.GPS_ERROR_OCCURRED);

export const gpsPopupCancelPressed = (): AppThunk => (dispatch) => {
  dispatch({ type: General.GET_DEVICE_LOCATION_SUCCESS });
  dispatch({ type: General.TOOGLE_LOCATIONIS_DISABLE });
  offerRegions(dispatch).catch(console.warn);
  dispatch(beginWithoutPosition());
};
