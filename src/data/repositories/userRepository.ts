import type { AxiosResponse } from 'axios';

import { NoAnswerError } from '../../core/noAnswer';
import { CLOSED_ACCOUNT } from '../../core/operatorNumbers';
import { removeDocuments } from '../../platform/files';
import { secretKeys } from '../../platform/secretKeys';
import type { LoginEntry, UserData } from '../../store/records';
import { GlobalApi } from '../api/globalApi';
import { SignInApi, type LoginPair } from '../api/signInApi';
import {
  answered,
  customerHeaders,
  dropCustomerHeaders,
  isReplaced,
  setCustomerHeaders,
  type CustomerTokens,
} from '../client';
import { deviceStorage } from '../deviceStorage';
import { changeIdentity } from '../identity';
import { ATTEMPT_ID } from '../interceptors';
import { announceLogin } from '../loginNews';
import { schemes, UNHEARD_PURCHASES } from '../schemes';
import { lostEnd } from '../tripState/lostEnd';
import { clearStateIterator } from '../tripState/poll';
import { recordsAtRest } from '../tripState/rideRecords';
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
  endpoint: (deviceToken: string | null, active?: StoredTokens[number]) => Promise<LoginPair>;
  /** The tokens belong to the customer who is signed in, even where the stored ones aren't to be tried. */
  isRenewal?: true;
  /** Changes the pair where nothing was stored before. */
  fresh?: (pair: LoginPair) => LoginPair;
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
async function removeOther(login: LoginEntry[], isRenewal = false) {
  const stored = await UserDbController.getAll();
  const isSame = stored?.some((one) => login.some(({ customerToken }) => customerToken === one.customerToken));
  if (!stored || isSame) return;
  // A newcomer signs in by those of her registration, and needs them again when the line breaks before she is done.
  const tokens = isRenewal && (await UserDbController.getUserTokens());
  await removeCustomer();
  if (tokens) await UserDbController.setUserTokens(tokens);
}

async function withNewTokens({ userName, stored, endpoint, isRenewal, fresh }: LoginWay): Promise<LoginResponse> {
  const [first] = stored ?? (isRenewal && (await UserDbController.getAll())) ?? [];
  const active = first?.personal && first;
  const pair = await endpoint(await UserDbController.getDeviceToken(), active);
  const { login, user } = stored || !fresh ? pair : fresh(pair);
  // Before the trip state: with it comes what opens the new customer's own vehicle.
  await removeOther(login, isRenewal).catch(console.warn);
  // Stored at once, so that the customer stays signed in whatever follows: the old tokens may be used up.
  if (active) UserDbController.create({ user: { tokens: login, data: user } }, userName);
  const state = await TavroStateRepository.get(1);
  return { user: { tokens: login, data: user }, state };
}

async function logIn(way: LoginWay) {
  const { stored } = way;
  const known = stored
    ? await withStoredTokens(stored).catch((error: unknown) => {
        if (isReplaced(activeEntry(stored)?.token)) throw error;
        dropCustomerHeaders();
        return undefined;
      })
    : undefined;
  const loginResponse = known ?? (await withNewTokens(way));
  UserDbController.create(loginResponse, way.userName);
  announceLogin();
  return { loginResponse };
}

/** After a login by phone the active customer's stored form stands for the user data. */
const asStoredRecord =
  (userName: string) =>
  ({ login, user }: LoginPair): LoginPair => {
    const records = schemes.User.parse({ user: { tokens: login, data: user } }, userName);
    const active = records.find(({ customerToken }) => customerToken === user.personal?.customerToken);
    if (!active) throw new Error('The login lacks the customer of its user data');
    return { login, user: active };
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
      endpoint: (deviceToken, active) =>
        SignInApi.login(userName.trim(), password.trim(), isHashed, deviceToken, active),
    }),

  loginRefresh: (token: string | undefined, refreshToken: string, userName: string, stored?: StoredTokens | null) =>
    changeIdentity(() =>
      logIn({
        userName,
        stored,
        isRenewal: true,
        endpoint: (deviceToken, active) => SignInApi.loginRefresh(token, refreshToken, deviceToken, active),
      }),
    ),

  phoneLogin: (phone: string, code: string, verificationIdentity: unknown, stored?: StoredTokens | null) =>
    logIn({
      userName: phone,
      stored,
      endpoint: (deviceToken) => SignInApi.phoneLogin(phone, code, verificationIdentity, deviceToken),
      fresh: asStoredRecord(phone),
    }),

  async logout() {
    TavroStateRepository.cancelGetState();
    clearStateIterator();
    await removeCustomer();
    dropCustomerHeaders();
  },

  /** Signs in as another member of the account. When that fails, requests go on speaking for the member before. */
  getUserAndUserState: (member?: CustomerTokens | null) =>
    changeIdentity(async () => {
      const before = customerHeaders();
      try {
        const getUserResponse = await answered(SignInApi.getUserData(member));
        const { personal } = getUserResponse.data;
        if (!personal) throw new NoAnswerError();
        if (personal.customerStatusId === CLOSED_ACCOUNT) throw new Error('The account is closed');
        const getStateResponse = await TavroStateRepository.get(1);
        return { getUserResponse, getStateResponse, users: await getAll() };
      } catch (error) {
        setCustomerHeaders(before);
        throw error;
      }
    }),

  /** Stores the users again around new user data, whose customer becomes the active one. */
  updateUsersAsyncStorage({ data }: Pick<AxiosResponse<UserData>, 'data'>, tokens: UserRecord[]) {
    if (data.personal) UserDbController.create({ user: { tokens, data } }, data.personal.identityNumber ?? '');
  },

  setDeviceToken: (deviceToken: string) => UserDbController.setDeviceToken({ deviceToken }),
};
