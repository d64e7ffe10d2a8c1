import { PASSWORD, type Customer } from '../../sandbox/world/customers';
import { expireTokens } from '../../sandbox/world/tokens';
import { NoAnswerError } from '../core/noAnswer';
import { openDocument } from '../platform/files';
import { given, scripted } from '../platform/scripted';
import { customerHeaders, http } from './client';
import { UserRepository } from './repositories/userRepository';
import { scriptedApp, until } from './scripted/app';
import type { UserRecord } from './types';
import { UserDbController } from './userDb';

const app = scriptedApp();

const storedUsers = (): UserRecord[] => JSON.parse(scripted.secrets.get('User1') ?? '[]');

async function signIn({ phones: [phone] }: Customer) {
  const { verificationIdentity } = await UserRepository.smsCodeRequest(phone);
  const { loginResponse } = await UserRepository.phoneLogin(
    phone,
    app.operator.world.sms[0].code,
    verificationIdentity,
  );
  return loginResponse.user;
}

/** Switches to the second membership of the signed-in customer. */
async function switchMember() {
  const [, second] = storedUsers();
  const { getUserResponse, users } = await UserRepository.getUserAndUserState(second);
  UserRepository.updateUsersAsyncStorage(getUserResponse, users!);
  return second;
}

it('signs in by phone and stores all memberships around the active one', async () => {
  const { tokens, data } = await signIn(app.dan);
  expect(data).toMatchObject({
    userName: app.dan.phones[0],
    customerToken: tokens[0].customerToken,
    token: tokens[0].token,
  });
  expect(customerHeaders()).toEqual({ customerToken: tokens[0].customerToken, token: tokens[0].token });
  expect(storedUsers()).toMatchObject([
    { userName: app.dan.phones[0], customerToken: tokens[0].customerToken, personal: data.personal },
    { userName: app.dan.phones[0], customerToken: tokens[1].customerToken, personal: data.personal },
  ]);
  expect(given.at(-1)?.values).toEqual({ userId: `tavrodorvia_prod_${tokens[0].customerToken}` });
});

it('signs in by password, and keeps nothing of a refused or a lost login', async () => {
  await expect(UserRepository.login('maya.oren@example.com', 'wrong', false)).rejects.toMatchObject({
    response: { data: 4011 },
  });
  app.operator.fail({ call: 'Login', kind: 'cutAfter' });
  await expect(UserRepository.login('maya.oren@example.com', PASSWORD, false)).rejects.toThrow(NoAnswerError);
  // The question for the user data goes out twice.
  app.operator.fail({ call: 'Get', kind: 'cutBefore' });
  app.operator.fail({ call: 'Get', kind: 'cutBefore' });
  await expect(UserRepository.login('maya.oren@example.com', PASSWORD, false)).rejects.toThrow(NoAnswerError);
  expect(storedUsers()).toEqual([]);

  await UserRepository.login(' maya.oren@example.com ', PASSWORD, false);
  expect(storedUsers()).toMatchObject([{ userName: ' maya.oren@example.com ', firstName: 'Maya' }]);
});

it('hands an unfinished registration on instead of signing in', async () => {
  const unfinished = http.interceptors.response.use((response) => {
    if (response.config.url === '/Security/SMSLogin')
      response.data[0].registrationStageData.registrationStageTypeId = 2;
    return response;
  });
  await expect(signIn(app.maya)).rejects.toMatchObject({ status: 200, data: [{ firstName: 'Maya' }] });
  http.interceptors.response.eject(unfinished);
  expect([app.count('/GetUser/Get'), storedUsers()]).toEqual([0, []]);
});

it('starts with the stored tokens of the active member, and asks for new ones only when they are refused', async () => {
  await signIn(app.dan);
  const second = await switchMember();
  const stored = storedUsers();
  app.sent.length = 0;
  const { refreshToken = '', token, userName } = stored[0];

  const known = await UserRepository.loginRefresh(token, refreshToken, userName, stored);
  expect(known.loginResponse.user).toEqual({ tokens: stored, data: stored[1] });
  expect(app.sent).toEqual(['GET /Reservations/GetState']);

  expireTokens(app.operator.world, {});
  await UserRepository.loginRefresh(token, refreshToken, userName, stored);
  expect(app.sent.slice(1)).toEqual([
    'GET /Reservations/GetState',
    'POST /Security/LoginRefresh',
    'GET /GetUser/Get',
    'GET /Reservations/GetState',
  ]);
  expect(customerHeaders()).toEqual({ customerToken: second.customerToken, token: storedUsers()[1].token });
  expect(storedUsers()[1].token).not.toBe(second.token);

  // A login that renews the tokens right away doesn't change the active member either.
  const [{ token: last, refreshToken: again = '' }] = storedUsers();
  await UserRepository.loginRefresh(last, again, userName, null);
  expect(customerHeaders().customerToken).toBe(second.customerToken);

  expireTokens(app.operator.world, { refresh: true });
  await expect(UserRepository.loginRefresh(token, refreshToken, userName, stored)).rejects.toBe(401);
});

it('keeps new tokens even when the news after them are lost', async () => {
  await signIn(app.dan);
  const stored = storedUsers();
  const { refreshToken = '', token, userName } = stored[0];
  expireTokens(app.operator.world, {});
  app.operator.fail({ call: 'GetState', kind: 'refuse', status: 401 });
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  await expect(UserRepository.loginRefresh(token, refreshToken, userName, stored)).rejects.toThrow(NoAnswerError);
  expect(storedUsers()).toMatchObject([{ token: customerHeaders().token, userName }, {}]);
  expect(customerHeaders().token).not.toBe(token);
});

it('signs in and follows a ride on a phone whose memory is damaged', async () => {
  for (const key of ['Token', 'Settings', 'SettingsLanguage', 'Address', 'ftrTutorialAlreadyShown']) {
    scripted.stored.set(key, '{"cut o');
  }
  for (const key of ['User1', 'carBLEObject', 'reservationInfo']) scripted.secrets.set(key, '{"cut o');
  expect([await UserRepository.getAll(), await UserRepository.getLanguage()]).toEqual([null, 'en']);
  const ride = app.ride({ customer: app.maya, stage: 'driving' });
  const firstRide = http.interceptors.response.use((response) => {
    if (response.data.carDetails) response.data.showFTRTutorial = true;
    return response;
  });
  const { loginResponse } = await app.signIn(app.maya);
  http.interceptors.response.eject(firstRide);
  expect(loginResponse.state).toMatchObject([{ reservationId: ride.id }]);
  expect(storedUsers()).toMatchObject([{ firstName: 'Maya' }]);
});

it.each(['Get', 'GetState'])('goes on as the member before when a switch fails at %s', async (call) => {
  const { tokens } = await signIn(app.dan);
  app.operator.fail({ call, kind: 'cutAfter' });
  await expect(switchMember()).rejects.toThrow(NoAnswerError);
  expect(customerHeaders().customerToken).toBe(tokens[0].customerToken);
  expect(storedUsers()[0].personal?.customerToken).toBe(tokens[0].customerToken);
});

it('keeps the chosen flag and the reached stage of every stored member', async () => {
  await signIn(app.dan);
  scripted.secrets.set('User1', JSON.stringify(storedUsers().map((user) => ({ ...user, registrationStage: 4 }))));
  await UserRepository.setMailNotificationAdvertisement(false);
  expect(
    storedUsers().map((user) => [user.registrationStage, user.notification?.mailNotificationAdvertisement]),
  ).toEqual([
    [4, false],
    [4, false],
  ]);
});

it.each([
  ['on logout', () => UserRepository.logout(), []],
  [
    'when another one with a ride signs in after an ended session',
    () => signIn(app.dan),
    ['carBLEObject', 'reservationInfo', 'User1'],
  ],
])(
  'forgets the customer %s, with all that opens his vehicle and his receipts, but not the phone',
  async (_, leave, kept) => {
    app.ride({ customer: app.maya, stage: 'driving' });
    app.ride({ customer: app.dan, vehicle: app.cars()[1], stage: 'driving' });
    await signIn(app.maya);
    await until(() => scripted.secrets.has('reservationInfo'));
    scripted.secrets.set('bluetoothJson', '{}');
    await openDocument('receipt.pdf', new Uint8Array(), 'application/pdf');
    UserRepository.setDeviceToken('push');
    await leave();
    expect(customerHeaders().customerToken).toBe(kept.length ? app.dan.token : undefined);
    expect([[...scripted.secrets.keys()], scripted.documents]).toEqual([kept, []]);
    expect(scripted.stored.get('Token')).toBe('{"deviceToken":"push"}');
  },
);

it('lets a newcomer press again when her first login breaks off on a phone with an ended session', async () => {
  const [{ token = '', refreshToken = '' }] = (await signIn(app.dan)).tokens;
  await signIn(app.maya);
  await UserDbController.setUserTokens({ loginToken: token, refreshToken, phone: '' });
  const press = async () => {
    const tokens = await UserDbController.getUserTokens();
    return UserRepository.loginRefresh(tokens!.loginToken, tokens!.refreshToken, '');
  };
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  await expect(press()).rejects.toThrow(NoAnswerError);
  // The phone renews the tokens of the last customer meanwhile, twice.
  const [last] = storedUsers();
  const renewals = [1, 2].map(() => UserRepository.loginRefresh(last.token, last.refreshToken ?? '', ''));
  const ended = Promise.all(renewals.map((one) => expect(one).rejects.toThrow('meanwhile')));
  await press();
  await ended;
  expect([customerHeaders().customerToken, storedUsers()[0].personal?.firstName]).toEqual([app.dan.token, 'Dan']);
});

it.each<[string, { refresh: boolean } | undefined, ('dan' | 'maya')?]>([
  ['GetState', undefined],
  ['GetState', undefined, 'maya'],
  ['LoginRefresh', { refresh: false }],
  ['LoginRefresh', { refresh: true }],
  ['/GetUser/Get', { refresh: false }],
  ['Login/', { refresh: false }],
])(
  'leaves the phone to who signs in while the stored customer still waits for %s at the start: %j',
  async (call, expired, who = 'dan') => {
    await signIn(app.maya);
    const [stored] = storedUsers();
    if (expired) expireTokens(app.operator.world, expired);
    app.operator.fail({ call, kind: 'delay', milliseconds: 600 });
    app.sent.length = 0;
    const start =
      call === 'Login/'
        ? UserRepository.login(stored.userName, stored.tokenReLogin ?? '', true, [stored])
        : UserRepository.loginRefresh(stored.token, stored.refreshToken ?? '', '', [stored]);
    await until(() => app.count(call));
    await Promise.all([signIn(app[who]), expect(start).rejects.toThrow('meanwhile')]);
    const { customerToken, token } = customerHeaders();
    expect([customerToken, storedUsers()[0].token]).toEqual([app[who].token, token]);
  },
);
