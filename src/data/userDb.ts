import { isIsland } from '../core/editions';
import { list, record, text } from '../core/kinds';
import { showCustomMessage } from '../core/messages';
import { locale } from '../platform/device';
import { deviceStorage } from './deviceStorage';
import { schemes } from './schemes';
import type { LoginResponse, UserRecord } from './types';

const { User, DeviceToken, Settings, SettingsLanguage } = schemes;
const REGISTRATION_TOKENS = 'tokens';

/** The tokens of a registration in progress. */
export interface UserTokens {
  refreshToken: string;
  loginToken: string;
  phone: string;
}

/** The language until the customer chooses one: the edition's second language on phones that speak it, else English. */
const defaultLanguage = () => {
  const second = isIsland ? 'es' : 'he';
  return locale.split(/[-_]/)[0] === second ? second : 'en';
};

/** A user without this can't be signed in. */
const usersKind = list(record({ customerToken: text }));

const inBackground = (write: Promise<unknown>) => {
  write.catch((error: unknown) => console.warn('Not stored', error));
};

/** The users and the small settings on the phone. A damaged text counts as absent, so that nobody is locked out. */
export const UserDbController = {
  async getAll() {
    const users = usersKind(await deviceStorage.find(User.name))?.filter(({ customerToken }) => customerToken);
    return users?.length ? (users as UserRecord[]) : null;
  },

  getFirst: async () => (await UserDbController.getAll())?.[0] ?? null,

  /** Stores the users. The customer hears at once when that fails, and has to sign in again at the next start. */
  create(loginResponse: LoginResponse, userName: string) {
    inBackground(deviceStorage.set(User.name, User.parse(loginResponse, userName)).catch(showCustomMessage));
  },

  setDeviceToken(record: { deviceToken: string }) {
    inBackground(deviceStorage.set(DeviceToken.name, record));
  },

  getDeviceToken: async () =>
    text((await deviceStorage.find<{ deviceToken: string }>(DeviceToken.name))?.deviceToken) ?? null,

  getIntroFlag: async () => (await deviceStorage.find<{ isFirstTime: boolean }>(Settings.name))?.isFirstTime ?? true,

  async getLanguage() {
    const stored = await deviceStorage.find<{ language: string }>(SettingsLanguage.name).catch(() => null);
    return text(stored?.language) ?? defaultLanguage();
  },

  setLanguage: (language: string) => deviceStorage.set(SettingsLanguage.name, { language }),

  async setMailNotificationAdvertisement(mailNotificationAdvertisement: boolean) {
    const users = await UserDbController.getAll();
    if (!users?.length) return;
    const data = { ...users[0], notification: { ...users[0].notification, mailNotificationAdvertisement } };
    await deviceStorage.set(User.name, User.parse({ user: { tokens: users, data } }, users[0].userName));
  },

  setUserTokens: (tokens: UserTokens) => deviceStorage.set(REGISTRATION_TOKENS, tokens),

  getUserTokens: () => deviceStorage.find<UserTokens>(REGISTRATION_TOKENS),
};
