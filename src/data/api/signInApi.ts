import { type AxiosResponse, isAxiosError } from 'axios';
import dayjs from 'dayjs';

import { entry, list, withoutNulls } from '../../core/kinds';
import { withSpare } from '../../platform/withSpare';
import type { LoginEntry, UserData } from '../../store/records';
import { answered, http, setCustomerHeaders, type CustomerTokens } from '../client';
import { nameMessagingUser } from '../messagingUser';
import { anything, ask, ask200, known, respond } from './call';
import { deviceTypeId, digest } from './senders';

/** Stages in which a registration still waits for its customer. */
const UNFINISHED_STAGES = [1, 2, 4, 5];

/** In milliseconds. */
const PATIENCE = 5000;

export interface Login {
  login: LoginEntry[];
  /** Who signs in by it. */
  entry: LoginEntry;
  /** Asks for that customer's data, which may take long where the new tokens serve already. */
  loadUser: () => Promise<UserData>;
  /** For the customer-messaging service, in editions without an operator of their own. */
  operator?: string;
}

/** The last token of each customer. Screens may hold an entry of a login that a later one has replaced. */
const lastTokens = new Map<string | undefined, string | undefined>();

const withLastToken = ({ customerToken, token }: CustomerTokens) => ({
  customerToken,
  token: lastTokens.get(customerToken) ?? token,
});

const logins = list(entry<LoginEntry>({}, 'customerToken'));

/**
 * Chooses the customer who was active, if the login offers that one, else the first. The login may have used up the old
 * tokens, so a failed look-up mustn't undo it: the stored user data serve instead.
 */
function loginOf(login: LoginEntry[], active?: Partial<UserData> | null): Login {
  if (!login.length) throw new Error('The login names no customer');
  login.forEach(({ customerToken, token }) => lastTokens.set(customerToken, token));
  const same = login.find(({ customerToken }) => customerToken === active?.personal?.customerToken);
  const entry = same ?? login[0];
  const look = () => withSpare(PATIENCE, async () => (await answered(SignInApi.getUserData(entry))).data);
  return { login, entry, loadUser: () => (same ? look().catch(() => active as UserData) : look()) };
}

/** One row for each call about signing in, which changes nothing on the phone. */
export const SignInApi = {
  async login(
    userName: string,
    password: string,
    isHashed: boolean,
    deviceToken: string | null = '',
    active?: Partial<UserData> | null,
  ) {
    const login = await ask(logins, 'POST', '/Security/Login/', {
      userName,
      password: isHashed ? password : digest(password),
      company: 'string',
      meta: { timeZone: dayjs().format('Z'), deviceTypeId, ...(deviceToken !== '' && { deviceToken }) },
    });
    return loginOf(login, active);
  },

  /** Fails with the bare number 401 when the server doesn't know the tokens any more. */
  async loginRefresh(
    xToken: string | undefined,
    refreshToken: string,
    deviceToken: string | null,
    active?: Partial<UserData> | null,
  ) {
    const body = { xToken, refreshToken, deviceTypeId, deviceToken };
    const login = await ask(logins, 'POST', '/Security/LoginRefresh', body).catch((error: unknown) => {
      throw isAxiosError(error) && error.response?.status === 401 ? 401 : error;
    });
    return { ...loginOf(login, active), operator: 'tavroeurope' };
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
    const login = known(logins, response.data);
    if (UNFINISHED_STAGES.includes(login[0]?.registrationStageData?.registrationStageTypeId ?? 0)) {
      nameMessagingUser(login[0].customerToken);
      throw response;
    }
    return loginOf(login);
  },

  setUserHeaderData: (user: CustomerTokens) => setCustomerHeaders(withLastToken(user)),

  /**
   * Asks as this customer, or as the one who is signed in. A section of `null` is one that the customer hasn't got, or
   * has no longer. An answer without a person is none: it would tell that the customer has no cards.
   */
  async getUserData(user?: CustomerTokens | null): Promise<AxiosResponse<UserData>> {
    const { customerToken, token } = withLastToken(user ?? {});
    const headers = user ? { 'x-Customer': customerToken, 'x-Token': token } : undefined;
    const response = await http.get<UserData>('/GetUser/Get', { headers });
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
