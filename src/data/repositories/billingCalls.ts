import { BillingApi } from '../api/billingApi';
import { renewing } from './renewing';

export const billingCalls = renewing(
  BillingApi,
  'purchasePackage',
  'purchaseBrazePackage',
  'purchaseMonthlyWaiver',
  'cancelMonthlyWaiver',
);
