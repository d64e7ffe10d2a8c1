import { ISLAND_EDITION } from '../../../core/editions';
import { NoAnswerError } from '../../../core/noAnswer';
import { RegionId } from '../../../core/operatorNumbers';
import { http, UserRepository, type CardFormData, type ProviderTarget } from '../../../data';
import { CredoraxApi, type Gateway, type Payer, type PaymentAnswer } from '../../../data/api/credoraxApi';
import { maskOf, validityOf, type NewCard } from '../../../data/repositories/cardBodies';
import { logEvent } from '../../../platform/analytics';

/** Why a card was refused. */
export type Refusal = 'settings' | 'gateway' | 'otherCard' | 'provider' | 'token';

/** The bank wants to ask the customer on a page of its own. */
export interface Challenge {
  url: string;
  id: string;
  /** Set by providers that add the card to the account themselves. */
  token?: string;
  companyTypeId?: NewCard['companyTypeId'];
}

export type Outcome = { card: NewCard } | { challenge: Challenge } | { refused: Refusal; isLost?: boolean };

/** The card's owner, and what its provider needs to know. */
export interface Ask {
  card: CardFormData;
  payer: Payer;
  gateway?: Gateway | false | null;
  rivhit?: (ProviderTarget & { rivhit3Ds?: ProviderTarget }) | null;
  /** Absent outside of a registration. */
  registrationType?: string;
}

const OTHER_CARD = '51';
const TAKES_CARDS: unknown[] = [RegionId.ostrel, RegionId.quenza];

/**
 * Whether a card may be sent to this address: over HTTPS, or over HTTP where the operator's own server has no HTTPS.
 */
function isAddress(url: unknown) {
  const [scheme] = /^https?:(?=\/\/)/i.exec(String(url ?? '')) ?? [];
  return scheme?.toLowerCase() === 'https:' || (!!scheme && !!http.defaults.baseURL?.startsWith('http:'));
}

const failed =
  (refused: Refusal) =>
  (error: unknown): Outcome => ({ refused, isLost: error instanceof NoAnswerError });

const takenBy = ({ g1 = '', b1 = '', b2, b3 = '', b4 = '', z50 }: PaymentAnswer): NewCard => ({
  token: g1,
  mask: b1,
  validity: `${b3}${b4}`,
  authNum: z50,
  companyTypeId: b2,
});

async function credorax({ card, payer, gateway, registrationType }: Ask): Promise<Outcome> {
  if (registrationType) logEvent('sendCredoraxCardDetails', {});
  if (!gateway || !isAddress(gateway.credoraxStoreURL)) return { refused: 'settings' };
  const verified = await CredoraxApi.verifyCard(card, gateway);
  if (registrationType) logEvent('store', { customer: payer.customerToken });
  if (String(verified.z2) !== '0' || !verified.PKey) return { refused: 'gateway' };
  const isKnown = await CredoraxApi.getThreeDsResult(verified);
  const { id, answer } = await CredoraxApi.submit3dSecureAnswer(
    verified.PKey,
    isKnown,
    payer,
    gateway,
    registrationType,
  );
  const url = answer['3ds_acsurl'];
  if (url) return { challenge: { url, id, companyTypeId: answer.b2 } };
  if (String(answer.z2) === '0' && answer.g1) return { card: takenBy(answer) };
  return { refused: String(answer.z6) === OTHER_CARD ? 'otherCard' : 'gateway' };
}

async function tokenise(
  { card, rivhit, registrationType }: Ask,
  transactionId: string | null = null,
): Promise<Outcome> {
  if (!rivhit || !isAddress(rivhit.url)) return { refused: 'settings' };
  const { Token: token = '', AuthNum } = await UserRepository.sendCreditCardDetails(card, rivhit);
  if (!token.replace(/[-0]/g, '')) return { refused: 'provider' };
  // Only the cards of an account are stored with this provider's number.
  const authNum = registrationType ? undefined : AuthNum;
  return { card: { token, mask: maskOf(card.cc), validity: validityOf(card), authNum, transactionId } };
}

async function authenticate(ask: Ask): Promise<Outcome> {
  const target = ask.rivhit?.rivhit3Ds;
  if (!target || !isAddress(target.url)) return { refused: 'settings' };
  const answer = await UserRepository.sendCreditCardAuth(ask.card, target);
  const { Status, ThreeDSServerTransID: id = '', Token: token = '', ChallengeUrl: url = '' } = answer;
  if (Status === 'C' && url) return { challenge: { url, id, token } };
  return Status === 'Y' ? tokenise(ask, id).catch(failed('token')) : { refused: 'provider' };
}

const roads = {
  credorax: (ask: Ask) => credorax(ask).catch(failed('gateway')),
  rivhit3Ds: (ask: Ask) => authenticate(ask).catch(failed('provider')),
  rivhit: (ask: Ask) => tokenise(ask).catch(failed('token')),
};

export type Road = keyof typeof roads;

/** The provider that takes the card. Some regions have none. */
export function cardRoad(edition: string, region: unknown, needs3Ds: unknown, isShort = false): Road | undefined {
  if (edition === ISLAND_EDITION) return TAKES_CARDS.includes(region) ? 'credorax' : undefined;
  return needs3Ds && !isShort ? 'rivhit3Ds' : 'rivhit';
}

/** Sends a card to its provider. This tells neither the store nor the customer. */
export const takeCard = (road: Road, ask: Ask): Promise<Outcome> => roads[road](ask);
