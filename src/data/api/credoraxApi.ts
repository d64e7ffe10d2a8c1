import dayjs from 'dayjs';
import { Dimensions } from 'react-native';

import { entry } from '../../core/kinds';
import { NoAnswerError } from '../../core/noAnswer';
import { logEvent } from '../../platform/analytics';
import { buildSettings } from '../../platform/buildSettings';
import { answered, http } from '../client';
import { digitsOf, monthOf, type CardFormData } from '../repositories/cardBodies';
import type { RegistrationCustomer } from '../types';
import { ask, known, withQuery } from './call';

/** How to reach the gateway that takes the cards of some regions. */
export interface Gateway {
  credoraxStoreURL?: string;
  credoraxMerchantID?: string;
  credoraxStaticKey?: string;
  credoraxMerchantIDM?: string;
}

export interface Payer {
  cardholdersName: string;
  customerToken: string;
  email?: string | null;
}

export interface Verification {
  z2?: string;
  PKey?: string;
  '3ds_trxid'?: string;
}

export interface PaymentAnswer {
  '3ds_acsurl'?: string;
  z2?: string;
  /** "51" asks for another card. */
  z6?: string;
  g1?: string;
  b1?: string;
  b2?: number;
  b3?: string;
  b4?: string;
  z50?: string;
}

type For = RegistrationCustomer | null;

const PATIENCE = 30_000;
const SOURCES: Record<string, string> = { short: '2', long: '3', shortDL: '5' };

/** The digits and letters of a random fraction. */
const newRequestId = () => Math.random().toString(36).slice(2);

/** Names the customer and the request to the gateway. */
const orderOf = ({ customerToken }: Payer, id: string) => `${customerToken.split('_')[1] ?? customerToken}_${id}`;

/** What is needed later to ask how the bank's check ended. */
export interface Asked {
  id: string;
  answer: PaymentAnswer;
}

export const CredoraxApi = {
  /** Outside the shared client: the gateway is another company's, and the card must be in no log. */
  async verifyCard(
    { cc, month, year, cvv = '', cardholdersName = '' }: CardFormData,
    gateway: Gateway,
  ): Promise<Verification> {
    const form = new FormData();
    const fields = {
      M: gateway.credoraxMerchantID,
      RequestID: newRequestId(),
      Statickey: gateway.credoraxStaticKey,
      b1: digitsOf(cc),
      b3: monthOf(month),
      b4: Number(year) % 100,
      b5: cvv,
      c1: cardholdersName,
    };
    for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
    const end = new AbortController();
    const timer = setTimeout(() => end.abort(), PATIENCE);
    try {
      const answer = await fetch(gateway.credoraxStoreURL!, { method: 'POST', body: form, signal: end.signal }).catch(
        () => {
          throw new NoAnswerError();
        },
      );
      return known(entry<Verification>(), await answer.json());
    } finally {
      clearTimeout(timer);
    }
  },

  async getThreeDsResult(verified: Verification) {
    const { data } = await answered(
      http.get(withQuery('/MagicRegistration/GetThreeDsResult', { pKey: verified['3ds_trxid'] })),
    );
    logEvent('getThreeDsResult', {});
    return data as unknown;
  },

  /** Asks for the card's token; off registration `type` is absent. */
  async submit3dSecureAnswer(
    PKey: string,
    isKnown: unknown,
    payer: Payer,
    gateway: Gateway,
    type?: string,
  ): Promise<Asked> {
    const id = newRequestId();
    const { width, height } = Dimensions.get('window');
    const answer = await ask(entry<PaymentAnswer>(), 'POST', '/MagicRegistration/PaymentRequest', {
      _3ds_browseracceptheader: '',
      _3ds_browsercolordepth: '32',
      _3ds_browserjavaenabled: 'false',
      _3ds_browsertz: '60',
      _3ds_category: '01',
      _3ds_challengewindowsize: '01',
      _3ds_channel: '02',
      _3ds_initiate: '01',
      _3ds_transtype: '01',
      O: '10',
      a4: '0',
      a9: '6',
      a5: 'EUR',
      d6: 'en-US',
      _3ds_compind: isKnown ? 'Y' : 'N',
      PKey,
      c1: payer.cardholdersName,
      c3: encodeURIComponent(payer.email || ''),
      d2: payer.cardholdersName,
      h9: orderOf(payer, id),
      _3ds_browserscreenheight: String(Math.trunc(height)),
      _3ds_browserscreenwidth: String(Math.trunc(width)),
      M: gateway.credoraxMerchantIDM,
      a1: id,
      _3ds_redirect_url: `${buildSettings.scheme}://${type ? '' : 'tabBar/addCreditCard'}`,
      _3ds_purchasedate: dayjs().format('YYYYMMDDHHmmss'),
      _CreditCardActionSourceTypeId: type ? '1' : '4',
      _RegistrationSourceTypeId: type && SOURCES[type],
    });
    logEvent('PaymentRequest', { customer: payer.customerToken });
    return { id, answer };
  },

  getCredoraxDetails: (customer: For) =>
    ask(entry<Gateway>(), 'GET', '/MagicRegistration/GetCredoraxDetails', undefined, customer),
};
