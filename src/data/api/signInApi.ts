import { type AxiosResponse, isAxiosError } from 'axios';
import dayjs from 'dayjs';

import { entry, list, withoutNulls } from '../../core/kinds';
import { withSpare } from '../../platform/withSpare';
import type { LoginEntry, UserData } from '../../store/records';
import { answered, customerHeaders, http, isReplaced, setCustomerHeaders, type CustomerTokens } from '../client';
import { nameMessagingUser } from '../messagingUser';
import { anything, ask, ask200, known, respond } from './call';
import { deviceTypeId, digest } from './senders';

/** Stages in which a registration still waits for its customer. */
const UNFINISHED_STAGES = [1, 2, 4, 5];

/** In milliseconds. */
const PATIENCE = 5000;

export interface LoginPair {
  login: LoginEntry[];
  user: UserData;
}

/** The last token of each customer. Screens may hold an entry of a login that a later one has replaced. */
const lastTokens = new Map<string | undefined, string | undefined>();

const withLastToken = ({ customerToken, token }: CustomerTokens) => ({
  customerToken,
  token: lastTokens.get(customerToken) ?? token,
});

const logins = list(entry<LoginEntry>({}, 'customerToken'));

function checkedEntries(entries: LoginEntry[]) {
  if (!entries.length) throw new Error('The login names no customer');
  entries.forEach(({ customerToken, token }) => lastTokens.set(customerToken, token));
  return entries;
}

/**
 * Signs in as the customer who was active, if the login offers that one, else as the first. The login may have used up
 * the old tokens, so a failed look-up mustn't undo it: the stored user data serve instead.
 */
async function signIn(login: LoginEntry[], active?: Partial<UserData> | null): Promise<LoginPair> {
  const wanted = active?.personal?.customerToken;
  const entry = login.find(({ customerToken }) => customerToken === wanted);
  // Once, not with each look-up: the second one may go out when somebody else has signed in.
  setCustomerHeaders(entry ?? login[0]);
  const look = withSpare(PATIENCE, async () => (await answered(SignInApi.getUserData())).data);
  return { login, user: entry ? await look.catch(() => active as UserData) : await look };
}

function unlessReplaced(...tokens: (string | undefined)[]) {
  if (tokens.every(isReplaced)) throw new Error('Somebody has signed in meanwhile');
}

/** Ends a login by what the phone has stored. It gives way to somebody who has signed in by hand meanwhile. */
async function signInAgain(asked: Promise<LoginEntry[]>, active?: Partial<UserData> | null) {
  const { token } = customerHeaders();
  const login = checkedEntries(await asked.finally(() => unlessReplaced(token)));
  const pair = await signIn(login, active);
  unlessReplaced(...login.map((entry) => entry.token));
  return pair;
}

/** One row for each call about signing in. */
export const SignInApi = {
  async login(
    userName: string,
    password: string,
    isHashed: boolean,
    deviceToken: string | null = '',
    active?: Partial<UserData> | null,
  ) {
    const asked = ask(logins, 'POST', '/Security/Login/', {
      userName,
      password: isHashed ? password : digest(password),
      company: 'string',
      meta: { timeZone: dayjs().format('Z'), deviceTypeId, ...(deviceToken !== '' && { deviceToken }) },
    });
    const pair = isHashed ? await signInAgain(asked, active) : await signIn(checkedEntries(await asked), active);
    nameMessagingUser(pair.login[0].customerToken);
    return pair;
  },

  /** Fails with the bare number 401 when the server doesn't know the tokens any more. */
  async loginRefresh(
    xToken: string | undefined,
    refreshToken: string,
    deviceToken: string | null,
    active?: Partial<UserData> | null,
  ) {
    const body = { xToken, refreshToken, deviceTypeId, deviceToken };
    const asked = ask(logins, 'POST', '/Security/LoginRefresh', body).catch((error: unknown) => {
      throw isAxiosError(error) && error.response?.status === 401 ? 401 : error;
    });
    const pair = await signInAgain(asked, active);
    nameMessagingUser(pair.login[0].customerToken, 'tavroeurope');
    return pair;
  },

  /** Fails with the whole answer when the registration isn't finished, so that it can go on. */
  async phoneLogin(
    phoneNumber: string,
    verificationCode: string,
    verificationIdentity: unknown,
    deviceToken: string | null,
  ) {
    const body = { phoneNumber, verificationCode, verificationIdentity, deviceTypeId, deviceToken };
    const response = await respond('POST', '/Security/SMSLogin', body);
    const login = checkedEntries(known(logins, response.data));
    const [first] = login;
    nameMessagingUser(first.customerToken);
    if (UNFINISHED_STAGES.includes(first.registrationStageData?.registrationStageTypeId ?? 0)) throw response;
    return signIn(login);
  },

  setUserHeaderData: (user: CustomerTokens) => setCustomerHeaders(withLastToken(user)),

  /**
   * A section of `null` is one that the customer hasn't got, or has no longer. An answer without a person is none: it
   * would tell that the customer has no cards.
   */
  async getUserData(user?: CustomerTokens | null): Promise<AxiosResponse<UserData>> {
    if (user) setCustomerHeaders(withLastToken(user));
    const response = await http.get<UserData>('/GetUser/Get');
    if (!response.data?.personal) return { data: {} } as AxiosResponse<UserData>;
    Object.values(response.data).forEach(withoutNulls);
    return response;
  },

  smsCodeRequest: (phoneNumber: string) =>
    ask(entry<{ verificationIdentity?: string }>(), 'POST', '/Security/SMSCodeRequest', { phoneNumber }),
  forgotPassword: (userName: string) => ask(anything, 'POST', '/Security/ForgotPassword/', { userName }),
  forgotPasswordOtp: (identifier1: string) => ask200(anything, 'POST', '/Security/RequestPassword/', { identifier1 }),
  phoneAuthentication: (who: string | { phone: string; registrationSourceTypeId?: number; customerToken?: string }) => {
    const { phone, registrationSourceTypeId, customerToken } = typeof who === 'string' ? { phone: who } : who;
    return ask(anything, 'POST', '/Security/AuthorizeUser/', {
      phoneNumber: phone,
      registrationSourceTypeId,
      customerToken,
    });
  },
};
