import { ReservedCarActionTypes } from '../../../store';

/** Shows or hides the popup about the driving licence. It sends no code, so that the last one is forgotten. */
export const licenseTypePopupErrorVisble = (visible: boolean) => ({
  type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
  licenseTypePopupErrorVisble: visible,
  licenseErrorNumber: null,
});
