import type { CreditVoucher, PunchCard } from '../../store/records';
import { ask } from './call';

/** One row for each call about credit. */
export const CreditApi = {
  getCreditVouchers: () =>
    ask<{ history: CreditVoucher[]; current: CreditVoucher[] }>('GET', '/GetUser/GetCustomerDCLines'),
  getCreditVehicleTypes: () => ask<{ totalBalance: number | null }>('GET', '/GetUser/GetCustomerDC'),
  getPunchCardDetails: () => ask<PunchCard>('GET', '/GetUser/GetPunchCardDetails'),
};
