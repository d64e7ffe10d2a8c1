import { ReservedCarActionTypes } from '../../../store';

/** Shows or hides what is wrong with the driving licence; without a code, so that the last one is forgotten. */
export const licenseTypePopupErrorVisble = (visible: boolean) => ({
  type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
  licenseTypePopupErrorVisble: visible,
  licenseErrorNumber: null,
});
