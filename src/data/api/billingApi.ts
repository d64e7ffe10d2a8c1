import type { ConfigType } from 'dayjs';

import type { Id } from '../types';
import { ask200, change200, serverDate, withQuery } from './call';

export interface PackagePurchase {
  success?: boolean;
  message?: string;
}

/** One row for each call about invoices, packages and the monthly waiver. */
export const BillingApi = {
  getInvoices: (from: ConfigType, to: ConfigType) =>
    ask200<{ joinedDate?: string; invoiceList?: any[] }>(
      'GET',
      withQuery('/Billing/GetInvoiceList', { from: serverDate(from), to: serverDate(to) }),
    ),
  getPackages: () => ask200<any[]>('GET', '/Billing/GetCustomerPackages'),
  purchasePackage: (ID: Id) => ask200<PackagePurchase>('POST', withQuery('/Billing/UpdatePackage', { ID })),
  getBrazePackage: (packageID: Id) => ask200<any[]>('GET', withQuery('/Billing/GetCustomerPackages', { packageID })),
  purchaseBrazePackage: (ID: Id) => ask200<PackagePurchase>('POST', withQuery('/Billing/UpdatePackage', { ID })),
  getMonthlyWaiverData: () => ask200<any>('GET', '/Billing/GetMonthlyWaiverData'),
  purchaseMonthlyWaiver: (monthlyWaiverLogId: Id | null, waiverId: Id) =>
    change200('PUT', '/Billing/PurchaseMonthlyWaiver', { monthlyWaiverLogId, waiverId }),
  cancelMonthlyWaiver: () => change200('PUT', '/Billing/CancelMonthlyWaiver'),
};
