import type { BillingParameters, ProviderTarget } from '../api/userApi';

/** A card as its form holds it. */
export interface CardFormData {
  cc: string;
  year: string | number;
  month: string | number;
  /** The operator's billing terms, when it sets any. */
  rivhitParms?: BillingParameters;
}

const digitsOf = (cc: string) => cc.replace(/\s/g, '');
const monthOf = (month: string | number) => String(month).padStart(2, '0');
const yearOf = (year: string | number) => String(year).slice(-2);

/** Asks the provider whether the card's bank wants to see the customer first. */
export const authorisationBody = (
  { cc, year, month, rivhitParms }: CardFormData,
  { CreditboxToken }: ProviderTarget,
) => ({
  Amount: rivhitParms?.Amount || 1,
  CardNumber: digitsOf(cc),
  CardExpiryDateMonth: monthOf(month),
  CardExpiryDateYear: yearOf(year),
  CreditboxToken,
});

/** Asks the provider for a token that stands for the card. */
export const tokenBody = ({ cc, year, month, rivhitParms = {} }: CardFormData, { CreditboxToken }: ProviderTarget) => ({
  CardNum: digitsOf(cc),
  CreateToken: true,
  CreditTerms: rivhitParms.CreditTerms || 1,
  Currency: rivhitParms.Currency || 1,
  ExpDate_YYMM: yearOf(year) + monthOf(month),
  FirstAmount: rivhitParms.FirstAmount || 0,
  NumOfPayment: rivhitParms.NumOfPayment || 0,
  ParamJ: rivhitParms.ParamJ || 2,
  PreventDuplicates: rivhitParms.PreventDuplicates || false,
  TransactionType: rivhitParms.TransactionType || 1,
  CreditboxToken,
  Amount: rivhitParms.Amount || 1,
});
