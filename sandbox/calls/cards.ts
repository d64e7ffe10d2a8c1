import { randomUUID } from 'node:crypto';
import { refuse, text, type Calls } from '../call';
import { addCard, checks, endOf, maskOf, typedCards } from '../world/cards';

const UNKNOWN = 4000;

export const calls: Calls = {
  'GET /MagicRegistration/GetCredoraxDetails': ({ headers }) => ({
    // Another host name than the operator's, so that the app treats it as another company's server.
    credoraxStoreURL: `http://${text(headers.host).replace('127.0.0.1', 'localhost')}/provider/store`,
    credoraxMerchantID: 'harbour',
    credoraxStaticKey: 'key',
    credoraxMerchantIDM: 'harbour-m',
  }),

  'GET /MagicRegistration/GetThreeDsResult': ({ world, query }) =>
    typedCards(world).has(text(query.pKey)) ? 'Y' : refuse(UNKNOWN),

  'POST /MagicRegistration/PaymentRequest': ({ world, body, headers }) => {
    const card = typedCards(world).get(text(body.PKey)) ?? refuse(UNKNOWN);
    const end = endOf(card.number);
    if (end === 'other') return { z2: '1', z6: '51' };
    if (end === 'notPaid') return { z2: '1', z6: '5' };
    if (end === 'bank') {
      checks(world).set(text(body.a1), { ...card });
      return { '3ds_acsurl': `http://${headers.host}/provider/bank/${body.a1}`, b2: 1 };
    }
    const [b3, b4] = [card.validity.slice(0, 2), card.validity.slice(2)];
    return { z2: '0', g1: randomUUID(), b1: maskOf(card.number), b2: 1, b3, b4, z50: '99' };
  },

  'GET /MagicRegistration/getPaymentNotificationResult': ({ world, query, visitor }) => {
    const check = checks(world).get(text(query.transactionUniqueId));
    if (!check?.end) return { success: null, errorCode: null };
    if (check.end !== 'pass') return { success: false, ...(check.end === 'other' && { errorCode: '51' }) };
    const { number, validity } = check;
    const card = { mask: maskOf(number), token: randomUUID(), authNum: '77', expiration: validity };
    // One provider reports a card to the operator by itself.
    if (query.token && visitor && !check.isKept) {
      check.isKept = true;
      addCard(visitor, { creditCardToken: card.token, creditValidity: validity, last4Digits: number.slice(-4) });
    }
    return { success: true, ...card };
  },

  'GET /Global/GetRivhitRequestDatav2': () => ({ CreateToken: true, Amount: 1, Currency: 1 }),
};
