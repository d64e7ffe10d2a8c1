import type { AxiosResponse } from 'axios';

import { NoAnswerError } from '../../core/noAnswer';
import { CLOSED_ACCOUNT } from '../../core/operatorNumbers';
import { removeDocuments } from '../../platform/files';
import { secretKeys } from '../../platform/secretKeys';
import type { FlowState, LoginEntry, UserData } from '../../store/records';
import { GlobalApi } from '../api/globalApi';
import { SignInApi, type Login } from '../api/signInApi';
import { answered, customerHeaders, dropCustomerHeaders, setCustomerHeaders, type CustomerTokens } from '../client';
import { deviceStorage } from '../deviceStorage';
import { changeIdentity, takeOver, type Turn } from '../identity';
import { ATTEMPT_ID } from '../interceptors';
import { announceLogin } from '../loginNews';
import { nameMessagingUser } from '../messagingUser';
import { schemes, UNHEARD_PURCHASES } from '../schemes';
import { lostEnd } from '../tripState/lostEnd';
import { clearStateIterator } from '../tripState/poll';
import { followTripState, recordsAtRest } from '../tripState/rideRecords';
import { TavroStateRepository } from '../tripState/tavroStateRepository';
import type { LoginResponse, UserRecord } from '../types';
import { UserDbController } from '../userDb';
import { accountCalls } from './accountCalls';
import { billingCalls } from './billingCalls';
import { cardCalls } from './cardCalls';
import { registrationCalls } from './registrationCalls';

/** What a login may try before it asks the server for new tokens: the stored users, or the pair of a login link. */
export type StoredTokens = Partial<UserRecord>[];

/** The stored record of the customer who was active last. */
function activeEntry(stored: StoredTokens) {
  if (stored.length === 1) return stored[0];
  const active = stored[0]?.personal?.customerToken;
  return stored.find(({ customerToken }) => customerToken === active);
}

interface LoginWay {
  userName: string;
  stored?: StoredTokens | null;
  /** Asks the server for new tokens. The customer who was active stays active. */
  endpoint: (deviceToken: string | null, active?: StoredTokens[number] | null) => Promise<Login>;
  /** The phone signs its own customer in again by itself. Else somebody does so by hand. */
  isRenewal?: boolean;
  /** Changes the user data where nothing was stored before. */
  fresh?: (login: LoginEntry[], user: UserData) => UserData;
}

async function withStoredTokens(stored: StoredTokens): Promise<LoginResponse> {
  const active = activeEntry(stored);
  if (!active) throw new Error('No stored user is the active one');
  setCustomerHeaders(active);
  const state = await TavroStateRepository.get(1);
  return { user: { tokens: stored as LoginEntry[], data: active as UserData }, state };
}

/** Removes all that the phone holds of the customer: tokens, what opens a vehicle, and receipts. */
async function removeCustomer() {
  await recordsAtRest();
  await deviceStorage.remove(...secretKeys, schemes.Address.name, UNHEARD_PURCHASES, ATTEMPT_ID);
  await Promise.all([lostEnd.forget(), removeDocuments().catch(console.warn)]);
}

/** When a session has ended, another customer may sign in without a logout before. */
async function removeOther(login: LoginEntry[], state: FlowState[]) {
  const stored = await UserDbController.getAll();
  const isSame = stored?.some((one) => login.some(({ customerToken }) => customerToken === one.customerToken));
  if (!stored || isSame) return;
  await removeCustomer();
  // What opens the new customer's own vehicle had come with her trips.
  followTripState(state);
  await recordsAtRest();
}

async function withNewTokens({ userName, stored, endpoint, isRenewal, fresh }: LoginWay, turn: Turn) {
  const active = isRenewal ? await UserDbController.getFirst() : null;
  const { login, entry, loadUser, operator } = await turn(endpoint(await UserDbController.getDeviceToken(), active));
  setCustomerHeaders(entry);
  const user = await turn(loadUser());
  const data = stored || !fresh ? user : fresh(login, user);
  const loginResponse: LoginResponse = { user: { tokens: login, data } };
  // Stored at once, so that the customer stays signed in whatever follows: the old tokens may be used up.
  if (active) UserDbController.create(loginResponse, userName);
  const state = await turn(TavroStateRepository.get(1));
  if (!isRenewal) await removeOther(login, state).catch(console.warn);
  nameMessagingUser(login[0].customerToken, operator);
  return { ...loginResponse, state };
}

const logIn = (way: LoginWay) =>
  (way.isRenewal ? changeIdentity : takeOver)(async (turn) => {
    const { stored, userName } = way;
    const known = stored && (await turn(withStoredTokens(stored).catch(() => undefined)));
    if (stored && !known) dropCustomerHeaders();
    const loginResponse = known ?? (await withNewTokens(way, turn));
    UserDbController.create(loginResponse, userName);
    announceLogin();
    return { loginResponse };
  });

/** After a login by phone the active customer's stored form stands for the user data. */
const asStoredRecord =
  (userName: string) =>
  (login: LoginEntry[], user: UserData): UserData => {
    const records = schemes.User.parse({ user: { tokens: login, data: user } }, userName);
    const active = records.find(({ customerToken }) => customerToken === user.personal?.customerToken);
    if (!active) throw new Error('The login lacks the customer of its user data');
    return active;
  };

const { login: _login, loginRefresh: _loginRefresh, phoneLogin: _phoneLogin, ...signInCalls } = SignInApi;
const { getAll, getFirst, getIntroFlag, getLanguage, setLanguage, setMailNotificationAdvertisement } = UserDbController;

/** Signing in and out, and all that the app asks about its customer. */
export const UserRepository = {
  ...signInCalls,
  ...accountCalls,
  ...registrationCalls,
  ...cardCalls,
  ...billingCalls,
  ...GlobalApi,

  getAll,
  getFirst,
  getIntroFlag,
  getLanguage,
  setLanguage,
  setMailNotificationAdvertisement,

  login: (userName: string, password: string, isHashed: boolean, stored?: StoredTokens | null) =>
    logIn({
      userName,
      stored,
      isRenewal: isHashed,
      endpoint: (deviceToken, active) =>
        SignInApi.login(userName.trim(), password.trim(), isHashed, deviceToken, active),
    }),

  /** By tokens that the phone hasn't stored a newcomer signs in for the first time. */
  async loginRefresh(token: string | undefined, refreshToken: string, userName: string, stored?: StoredTokens | null) {
    return logIn({
      userName,
      stored,
      isRenewal: !!stored || (await getAll())?.some((own) => own.token === token),
      endpoint: (deviceToken, active) => SignInApi.loginRefresh(token, refreshToken, deviceToken, active),
    });
  },

  phoneLogin: (phone: string, code: string, verificationIdentity: unknown, stored?: StoredTokens | null) =>
    logIn({
      userName: phone,
      stored,
      endpoint: (deviceToken) => SignInApi.phoneLogin(phone, code, verificationIdentity, deviceToken),
      fresh: asStoredRecord(phone),
    }),

  logout: () =>
    takeOver(async () => {
      TavroStateRepository.cancelGetState();
      clearStateIterator();
      await removeCustomer();
      dropCustomerHeaders();
    }),

  /** Signs in as another member of the account. When that fails, requests go on speaking for the member before. */
  getUserAndUserState: (member?: CustomerTokens | null) =>
    changeIdentity(async (turn) => {
      const getUserResponse = await turn(answered(SignInApi.getUserData(member)));
      const { personal } = getUserResponse.data;
      if (!personal) throw new NoAnswerError();
      if (personal.customerStatusId === CLOSED_ACCOUNT) throw new Error('The account is closed');
      const before = customerHeaders();
      if (member) SignInApi.setUserHeaderData(member);
      const [list] = await turn(Promise.allSettled([TavroStateRepository.get(1)]));
      if (list.status === 'fulfilled') return { getUserResponse, getStateResponse: list.value, users: await getAll() };
      setCustomerHeaders(before);
      throw list.reason;
    }),

  /** Stores the users again around new user data, whose customer becomes the active one. */
  updateUsersAsyncStorage({ data }: Pick<AxiosResponse<UserData>, 'data'>, tokens: UserRecord[]) {
    if (data.personal) UserDbController.create({ user: { tokens, data } }, data.personal.identityNumber ?? '');
  },

  setDeviceToken: (deviceToken: string) => UserDbController.setDeviceToken({ deviceToken }),
};
