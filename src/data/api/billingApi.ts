import type { ConfigType } from 'dayjs';

import { entry, flag, list, text } from '../../core/kinds';
import type { CreditPackage, InvoiceEntry } from '../../store';
import type { Id } from '../types';
import { ask200, change200, recordOrNothing, respond, serverDate, withQuery } from './call';

export interface PackagePurchase {
  success: boolean;
  message?: string;
}

/** An answer without `success` counts as none: the money may have been taken all the same. */
const purchase = entry<PackagePurchase>({ success: flag }, 'success');

/** A package without a price can't be sold. */
const packages = list(
  entry<CreditPackage>({ packAmountWithSymbol: text, creditValueWithSymbol: text }, 'id', 'packAmountWithSymbol'),
);

const invoices = recordOrNothing(
  entry<{ joinedDate?: string; invoiceList?: InvoiceEntry[] }>({
    joinedDate: text,
    invoiceList: list(entry<InvoiceEntry>({ toDate: text })),
  }),
);

/** One row for each call about invoices, packages and the monthly waiver. */
export const BillingApi = {
  getInvoices: (from: ConfigType, to: ConfigType) =>
    ask200(invoices, 'GET', withQuery('/Billing/GetInvoiceList', { from: serverDate(from), to: serverDate(to) })),
  getPackages: () => ask200(packages, 'GET', '/Billing/GetCustomerPackages'),
  purchasePackage: (ID: Id) => ask200(purchase, 'POST', withQuery('/Billing/UpdatePackage', { ID })),
  getBrazePackage: (packageID: Id) => ask200(packages, 'GET', withQuery('/Billing/GetCustomerPackages', { packageID })),
  purchaseBrazePackage: (ID: Id) => ask200(purchase, 'POST', withQuery('/Billing/UpdatePackage', { ID })),
  /** Keeps its nulls: a price of `null` means that no waiver is sold. */
  getMonthlyWaiverData: async () => (await respond<any>('GET', '/Billing/GetMonthlyWaiverData')).data,
  purchaseMonthlyWaiver: (monthlyWaiverLogId: Id | null, waiverId: Id) =>
    change200('PUT', '/Billing/PurchaseMonthlyWaiver', { monthlyWaiverLogId, waiverId }),
  cancelMonthlyWaiver: () => change200('PUT', '/Billing/CancelMonthlyWaiver'),
};
