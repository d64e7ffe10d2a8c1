import { entry, list } from '../../core/kinds';
import type { CreditVoucher, PunchCard } from '../../store/records';
import { ask, orNull, recordOrNothing, respond } from './call';

const vouchers = list(entry<CreditVoucher>());

interface Vouchers {
  history?: CreditVoucher[];
  current?: CreditVoucher[];
}

/** One row for each call about credit. */
export const CreditApi = {
  getCreditVouchers: () =>
    ask(
      recordOrNothing(entry<Vouchers>({ history: vouchers, current: vouchers })),
      'GET',
      '/GetUser/GetCustomerDCLines',
    ),
  /** Keeps its nulls: a total of `null` means no credit, a missing total that nothing is known. */
  getCreditVehicleTypes: async () =>
    (await respond<{ totalBalance: number | null }>('GET', '/GetUser/GetCustomerDC')).data,
  getPunchCardDetails: () => ask(orNull(entry<PunchCard>()), 'GET', '/GetUser/GetPunchCardDetails'),
};
