import { texts } from '../../../sandbox/texts';
import { PASSWORD, type UserData } from '../../../sandbox/world/customers';
import { ONE_WAY, ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { conf, CITY_EDITION, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { NO_INTERNET, onToast } from '../../core/messages';
import { setTranslations } from '../../core/texts';
import { http, type LoginEntry } from '../../data';
import { ScriptedApp } from '../../data/scripted/app';
import { navigationRef } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { DbActionTypes, dispatch, getState } from '../../store';
import { validateEmail } from './emailCheck';
import {
  getPhoneLoginAuthenticationCode,
  loginPressed,
  loginWithRefreshToken,
  phoneLoginPressed,
} from './loginActions';

const HOUR = 60 * 60 * 1000;

let app: ScriptedApp;

/** The routes that were asked for and the toasts, in their order. */
let told: unknown[];
const last = () => told[told.length - 1];

beforeAll(async () => {
  app = await ScriptedApp.start();
  setTranslations(texts.en);
});

beforeEach(() => {
  app.reset();
  configure({});
  told = [];
  onToast(({ text1, text2 }) => told.push(text1 === NO_INTERNET.title ? text1 : text2));
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ key: 'root', routes: [] } as never);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ key: '', name: String(last()) }));
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    const { payload } = action as { payload: { name?: string; params?: { screen?: string }; routes?: { name: string }[] } };
    told.push(payload.params?.screen ?? payload.name ?? `only ${payload.routes?.[0].name}`);
  });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
afterAll(() => app.close());

function configure(registrationFlags: object) {
  const settings = { ...app.operator.world.settings, registrationFlags };
  dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations: texts.en, settings } });
}

/** Waits for what a request brings, while all clocks stand still. */
async function until(holds: () => unknown) {
  while (!holds()) await new Promise(setImmediate);
}
const aSecond = () => jest.advanceTimersByTimeAsync(1000);

const sentCode = () => app.operator.world.sms[0].code;

async function signInByPhone(customer = app.maya, typed?: string) {
  const [phone] = customer.phones;
  await dispatch(getPhoneLoginAuthenticationCode(phone));
  const { verificationIdentity } = getState().login;
  await dispatch(phoneLoginPressed(phone, typed ?? sentCode(), verificationIdentity));
}

describe('a login', () => {
  it('by phone keeps the customer, asks about notifications and shows the map', async () => {
    scripted.permissions.notifications = 'denied';
    scripted.secrets.set('RegistrationStateObj', '{}');
    app.maya.data.personal.convertPhoneLoginActionTypeId = 4;
    await signInByPhone();
    expect(told).toEqual(['verifyCodeLogin', 'only main']);
    expect(getState().db.user).toMatchObject({
      personal: { firstName: 'Maya' },
      registrationStage: 0,
      userPhoneIsVerifiedObj: { force: true, isPopupOpen: true, status: 'pending' },
    });
    await until(() => app.maya.data.notification.notificationViaSMS);
    expect(scripted.secrets.has('RegistrationStateObj')).toBe(false);
  });

  it('opens the running trip, a one-way trip first', async () => {
    app.ride({ customer: app.maya, vehicle: app.cars(ROUND_TRIP)[0] });
    await dispatch(loginPressed(app.maya.data.personal.email, PASSWORD));
    expect(last()).toBe('iamHereA2A');
    app.ride({ customer: app.maya, vehicle: app.cars(ONE_WAY)[0] });
    await dispatch(loginPressed(app.maya.data.personal.email, PASSWORD));
    expect(last()).toBe('iamHereA2B');
  });

  it('by tokens says when it is done and moves on later, or not at all', async () => {
    await app.signIn(app.maya);
    const [{ token, refreshToken }] = JSON.parse(scripted.secrets.get('User1')!);
    const onDone = jest.fn();
    await dispatch(loginWithRefreshToken(token, refreshToken, null, 'maya', null, 'return'));
    await dispatch(loginWithRefreshToken(token, refreshToken, null, 'maya', null, null, onDone));
    expect([onDone.mock.calls.length, told]).toEqual([1, []]);
    await aSecond();
    expect(told).toEqual(['only main']);
  });

  it.each<[string, (data: UserData) => void, unknown]>([
    ['a card is missing', ({ personal }) => (personal.customerStatusId = 4), 'addCreditCard'],
    [
      'nobody pays yet',
      (data) => {
        data.personal.customerStatusId = 4;
        data.accountDetails = null;
      },
      'only main',
    ],
    [
      'a subscriber may drive shared cars, too',
      ({ personal, accountDetails }) => {
        personal.businessTypeOrigin = 'subscription';
        accountDetails!.upgradeStatus = 1;
      },
      'subToSharingUpgradeFlow',
    ],
  ])('leads on when %s', async (_, change, page) => {
    change(app.maya.data);
    await signInByPhone();
    await until(() => getState().paymentSettings.user);
    await aSecond();
    expect(last()).toBe(page);
  });
});

describe('a login fails', () => {
  it('with a wrong code, with one that was replaced, and with one that is too old', async () => {
    await signInByPhone(app.maya, '0000');
    expect([last(), getState().onBoardingReducer.wrongCode]).toEqual([texts.en.error_customMessage_4010, true]);
    const old = sentCode();
    await dispatch(getPhoneLoginAuthenticationCode(app.maya.phones[0], true));
    expect(getState().onBoardingReducer.wrongCode).toBe(false);
    await signInByPhone(app.maya, old);
    app.operator.world.sms[0].time -= HOUR;
    await dispatch(phoneLoginPressed(app.maya.phones[0], sentCode(), getState().login.verificationIdentity));
    const refused = texts.en.error_customMessage_4010;
    expect([told, getState().db.user]).toEqual([['verifyCodeLogin', refused, 'verifyCodeLogin', refused, refused], null]);
  });

  it('without an answer, as a lost connection', async () => {
    app.operator.fail({ call: 'SMSCodeRequest', kind: 'cutAfter' });
    await dispatch(getPhoneLoginAuthenticationCode(app.maya.phones[0]));
    expect(told).toEqual([NO_INTERNET.title]);
    app.operator.fail({ call: 'SMSLogin', kind: 'cutBefore' });
    await signInByPhone();
    expect(told.slice(1)).toEqual(['verifyCodeLogin', NO_INTERNET.title]);
    expect(getState()).toMatchObject({ login: { isLoading: false }, onBoardingReducer: { wrongCode: false } });
  });

  it.each([
    ['4011', texts.en.error_customMessage_4011, []],
    ['help.example.com/phones', texts.en.error_customMessage_0, ['https://help.example.com/phones']],
    ['Unauthorized', texts.en.error_customMessage_0, []],
  ])('for a number that is refused with %s', async (code, message, opened) => {
    app.operator.fail({ call: 'SMSCodeRequest', kind: 'refuse', code });
    await dispatch(getPhoneLoginAuthenticationCode('+972500000000'));
    expect([told, scripted.opened]).toEqual([[message], opened]);
  });
});

describe('an unfinished registration', () => {
  let changed: number;
  let stage: LoginEntry['registrationStageData'];
  beforeEach(() => {
    changed = http.interceptors.response.use((response) => {
      if (response.config.url === '/Security/SMSLogin') response.data[0].registrationStageData = stage;
      return response;
    });
  });
  afterEach(() => http.interceptors.response.eject(changed));

  it.each<[string, object, string[]]>([
    ['under review', { registrationStageTypeId: 2, registrationSource: 16 }, ['CustomerSentToReview']],
    ['of the long kind', { registrationStageTypeId: 1, registrationSource: 11, registrationStage: 7 }, ['paymentMethodLong']],
    ['without such a page', { registrationStageTypeId: 1, registrationSource: 11, registrationStage: 2 }, []],
    ['of the short kind', { registrationStageTypeId: 1, registrationSource: 2, registrationStage: 2 }, ['shortRegistration', 'paymentMethodShort']],
  ])('%s goes on where it stopped', async (_, data, pages) => {
    stage = data;
    configure({ continue: true });
    await signInByPhone();
    expect(told).toEqual(['verifyCodeLogin', ...pages]);
    expect(getState().onBoardingReducer).toMatchObject({
      email: 'maya.oren@example.com',
      customer: { customerToken: app.maya.token, loginToken: expect.any(String) },
    });
  });

  it('is only told where it can’t go on', async () => {
    stage = { registrationStageTypeId: 1 };
    await signInByPhone();
    expect(told).toEqual(['verifyCodeLogin', texts.en.error_customMessage_4014]);
    expect(getState().login.isLoading).toBe(false);
  });
});

it.each([
  [MAIN_EDITION, ['', '200000008', ' maya@example.com '], ['maya', 'maya@example', 'maya@@example.com', 'ma ya.@example.com']],
  [ISLAND_EDITION, ['"m y"@example.com', 'maya@[10.0.0.1]'], ['', '200000008']],
  [CITY_EDITION, ['maya'], []],
])('judges user names as %s does', (edition, good, bad) => {
  conf.overRideBundleId = edition;
  const errors = (names: string[]) => names.map((name) => validateEmail(name).emailError);
  expect([errors(good), errors(bad)]).toEqual([good.map(() => false), bad.map(() => true)]);
  conf.overRideBundleId = MAIN_EDITION;
});
