import { GeneralActionTypes as General } from '../../store';
import { tells } from './tells';

/** Parts of an older menu: the customer's picture, and sharing one's own car. */

export const toggleShareMyCarState = tells(General.TOGGLE_MENU_SHARE_MY_CAR_STATE);
export const takingPictureForMenuProfileError = tells(General.TAKING_PICTURE_FOR_MENU_PROFILE_ERROR);
export const takingPictureForMenuProfileErrorClose = tells(General.TAKING_PICTURE_FOR_MENU_PROFILE_ERROR_CLOSE);
export const takingPictureForMenuProfileSuccess = tells(General.TAKING_PICTURE_FOR_MENU_PROFILE_SUCCESS);
