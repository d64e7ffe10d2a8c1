import { callServer, CreditRepository } from '../../data';
import { getContentCards } from '../../platform/messaging';
import { CreditActionTypes, type AppThunk, type CreditVoucher } from '../../store';
import { getCreditVehicleTypes } from './vehicleTypeCredit';

/** The vehicle types whose vouchers are shown. */
const KINDS = [0, 1, 2, 3, 4, 5, 6];

const listed = (vouchers: CreditVoucher[] = []) => vouchers.filter(({ vType }) => KINDS.includes(vType));

// When one of these loads fails, the old values stay, and the customer isn't told.

export const getVouchers = () =>
  callServer(CreditRepository.getCreditVouchers, {
    succeeded: (answer) => ({
      type: CreditActionTypes.GET_VOUCHERS,
      vouchers: { history: listed(answer.history), current: listed(answer.current) },
    }),
    refusals: 'untold',
  });

export const getPunchCardDetails = () =>
  callServer(CreditRepository.getPunchCardDetails, {
    succeeded: (answer) => ({ type: CreditActionTypes.GET_PUNCH_CARD_DETAILS, punchCardDetails: answer }),
    refusals: 'untold',
  });

/** The offers that the operator's messaging service has for this customer. */
export const getBrazeCredits = () =>
  callServer(getContentCards, {
    succeeded: (answer) => ({
      type: CreditActionTypes.SET_BRAZE_CREDITS,
      brazeCredits: Array.isArray(answer) ? answer : [],
    }),
    refusals: 'untold',
  });

/** Loads all kinds of credit at once. */
export const getAllCreditDetails = (): AppThunk => (dispatch, getState) => {
  if (!getState().db.user) return;
  for (const load of [getVouchers, getCreditVehicleTypes, getPunchCardDetails, getBrazeCredits]) dispatch(load());
};
