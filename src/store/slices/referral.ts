import { GeneralActionTypes as General } from '../actionTypes';
import { payload, slice } from '../slice';

export const referral = slice(
  {
    code: '',
    isLoading: false,
    couponCode: '',
    couponMessage: '' as unknown,
    /** Empty until a coupon has been checked. */
    couponValid: '' as boolean | '',
    isShowValidityStatus: false,
  },
  {
    [General.REFERRAL_CODE]: { isLoading: true },
    [General.REFERRAL_CODE_SUCCESS]: { isLoading: false, code: payload },
    [General.REFERRAL_CODE_FAIL]: { isLoading: false },
    [General.CHANGE_PROMOCOUPON]: { couponCode: payload },
    [General.APPLY_PROMOCOUPON_CODE]: { isShowValidityStatus: false, isLoading: true },
    [General.APPLY_PROMOCOUPON_CODE_SUCCESS]: { isLoading: false, couponMessage: payload, couponValid: true },
    [General.APPLY_PROMOCOUPON_CODE_ERROR]: { isLoading: false, couponMessage: payload, couponValid: false },
    [General.SHOW_PROMOCOUPON_VALIDITY]: { isShowValidityStatus: payload },
  },
);
