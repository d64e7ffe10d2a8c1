import type { ByVehicleType } from '../../core/operatorNumbers';
import { CreditActionTypes as Credit } from '../actionTypes';
import type { CreditOffer, CreditVoucher, PunchCard } from '../records';
import { copy, slice } from '../slice';

export { colorsByVType } from '../../core/palette';

/** Name in the credit icon table by vehicle type, and for the two fleets of cars. */
export const svgByVType: ByVehicleType<string> & Record<string, string> = {
  0: 'joker',
  1: 'cara2a',
  2: 'moped',
  3: 'kickscooter',
  4: 'bicycles',
  5: 'ebike',
  6: 'kickscooter',
  7: 'moped',
  8: 'moped',
  9: 'moped',
  '1cara2a': 'cara2a',
  '1cara2b': 'cara2b',
};

/** A loaded credit is never negative. */
const NOT_LOADED = -1;

export const creditReducer = slice(
  {
    vouchers: { history: [] as CreditVoucher[], current: [] as CreditVoucher[] },
    creditPerTypes: [] as number[],
    vehicleTypesBalance: {} as Record<string, { vehicleType: number | string; value: number }>,
    creditTotal: NOT_LOADED,
    brazeCredits: [] as CreditOffer[],
    punchCardDetails: null as PunchCard | null,
  },
  {
    [Credit.GET_VOUCHERS]: copy('vouchers'),
    [Credit.GET_CREDIT_TYPES]: {
      creditPerTypes: ({ creditPerTypes }) => creditPerTypes.balance,
      creditTotal: ({ creditPerTypes }) => creditPerTypes.totalBalance,
      vehicleTypesBalance: ({ creditPerTypes }) => creditPerTypes.vehicleTypesBalance,
    },
    [Credit.GET_PUNCH_CARD_DETAILS]: copy('punchCardDetails'),
    [Credit.SET_BRAZE_CREDITS]: copy('brazeCredits'),
  },
);
