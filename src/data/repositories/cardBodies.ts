import type { BillingParameters, ProviderTarget } from '../api/cardApi';

/** A card as its form holds it. */
export interface CardFormData {
  cc: string;
  year: string | number;
  month: string | number;
  cvv?: string;
  cardholdersName?: string;
  /** The operator's billing terms, when it sets any. */
  rivhitParms?: BillingParameters;
}

/** What the server keeps of a card that a provider has taken. With this alone nobody can pay elsewhere. */
export interface NewCard {
  token: string;
  mask: string;
  /** Two digits of the month, then two of the year. */
  validity: string;
  authNum?: string;
  companyTypeId?: number | string | null;
  transactionId?: string | null;
  /** The bank asked the customer first. */
  isChallenged?: boolean;
}

export const digitsOf = (cc: string) => cc.replace(/\s/g, '');
export const monthOf = (month: string | number) => String(month).padStart(2, '0');
const yearOf = (year: string | number) => String(year).slice(-2);

export const validityOf = ({ month, year }: CardFormData) => monthOf(month) + yearOf(year);

const SHOWN = 4;

/** Hides all but the first and the last four digits, and keeps the groups. */
export const maskOf = (cc: string) =>
  cc.slice(0, SHOWN) + cc.slice(SHOWN, -SHOWN).replace(/\d/g, '*') + cc.slice(-SHOWN);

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

const CARD_STAGE = 8;

/** A new card as a step of the registration. */
export const registrationCard = ({
  companyTypeId,
  mask,
  token,
  validity,
  authNum,
  transactionId,
  isChallenged,
}: NewCard) => ({
  CCCompanyTypeId: companyTypeId,
  ccMask: mask,
  ccToken: token,
  ccValidityDate: validity,
  ccAuthNum: authNum,
  registrationStage: CARD_STAGE,
  registrationStageName: isChallenged ? undefined : 'Redeem coupon',
  ThreeDSServerTransID: transactionId,
});

/** A new card as an entry of the account. */
export const accountCard = ({ companyTypeId, mask, token, validity, authNum, transactionId }: NewCard) => ({
  CCCompanyTypeId: companyTypeId,
  CCMask: mask,
  CreditAuthNum: authNum,
  CreditCardToken: token,
  creditValidity: validity,
  last4Digits: mask.slice(-SHOWN),
  isDefault: true,
  isActive: true,
  ThreeDSServerTransID: transactionId,
});
