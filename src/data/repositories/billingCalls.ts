import { BillingApi } from '../api/billingApi';
import { renewing } from './renewing';

export const billingCalls = renewing(
  BillingApi,
  'getInvoices',
  'getPackages',
  'getBrazePackage',
  'getMonthlyWaiverData',
  'purchasePackage',
  'purchaseBrazePackage',
  'purchaseMonthlyWaiver',
  'cancelMonthlyWaiver',
);
