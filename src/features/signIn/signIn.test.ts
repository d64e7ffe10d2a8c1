import { texts } from '../../../sandbox/texts';
import { PASSWORD, type UserData } from '../../../sandbox/world/customers';
import { ONE_WAY, ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { conf, CITY_EDITION, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { http, type LoginEntry } from '../../data';
import { errorToast, LOST, scriptedApp, stopClocks, until } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, getState, type VehicleDetails } from '../../store';
import { initUserData } from '../account/editInfoActions';
import { updateRegistrationFormObject } from '../registration/onboardingFields';
import { validateEmail } from './emailCheck';
import {
  getPhoneLoginAuthenticationCode,
  loginPressed,
  loginWithRefreshToken,
  phoneLoginPressed,
} from './loginActions';

const HOUR = 60 * 60 * 1000;

const app = scriptedApp();
const { told } = app;
const last = () => told[told.length - 1];

beforeEach(() => {
  configure({});
  stopClocks();
});

const configure = (registrationFlags: object) => app.configure({ registrationFlags });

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
    dispatch(updateRegistrationFormObject({ pinCode: '0123' }));
    app.maya.data.personal.convertPhoneLoginActionTypeId = 4;
    await signInByPhone();
    expect(told).toEqual(['verifyCodeLogin', 'only main']);
    expect(getState().db.user).toMatchObject({
      personal: { firstName: 'Maya' },
      registrationStage: 0,
      userPhoneIsVerifiedObj: { force: true, isPopupOpen: true, status: 'pending' },
    });
    await until(() => app.maya.data.notification.notificationViaSMS);
    expect(Object.keys(getState().onBoardingReducer.form)).toEqual([]);
    expect(scripted.secrets.has('RegistrationStateObj')).toBe(false);
  });

  it('opens the running trip over the map, a one-way trip first', async () => {
    const { id: reservationId } = app.ride({ customer: app.maya, vehicle: app.cars(ROUND_TRIP)[0] });
    await dispatch(loginPressed(app.maya.data.personal.email, PASSWORD));
    expect(told).toEqual(['only main', ['iamHereA2A', { reservationId }]]);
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

  it('by tokens leads back to a car for a round trip, and leaves the customer there', async () => {
    await app.signIn(app.maya);
    const [{ token, refreshToken }] = JSON.parse(scripted.secrets.get('User1')!);
    const car = { id: app.cars(ROUND_TRIP)[0].id, tavroType: 1 } as VehicleDetails;
    await dispatch(loginWithRefreshToken(token, refreshToken, car, 'maya', null));
    await aSecond();
    expect(last()).toContain('preBookingDetailsA2A');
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
    expect([last(), getState().onBoardingReducer.wrongCode]).toEqual([errorToast('error_customMessage_4010'), true]);
    const old = sentCode();
    await dispatch(getPhoneLoginAuthenticationCode(app.maya.phones[0], true));
    expect(getState().onBoardingReducer.wrongCode).toBe(false);
    await signInByPhone(app.maya, old);
    app.operator.world.sms[0].time -= HOUR;
    await dispatch(phoneLoginPressed(app.maya.phones[0], sentCode(), getState().login.verificationIdentity));
    const refused = errorToast('error_customMessage_4010');
    // With the mark that keeps the plus sign in front in Hebrew.
    const sentAgain = `${texts.en.verify_phone_subtitle}: \u200e${app.maya.phones[0]}`;
    expect(told).toEqual(['verifyCodeLogin', refused, sentAgain, 'verifyCodeLogin', refused, refused]);
    expect(getState().db.user).toBeNull();
  });

  it('without an answer, as a lost connection', async () => {
    app.operator.fail({ call: 'SMSCodeRequest', kind: 'cutAfter' });
    await dispatch(getPhoneLoginAuthenticationCode(app.maya.phones[0]));
    expect(told).toEqual([LOST]);
    app.operator.fail({ call: 'SMSLogin', kind: 'cutBefore' });
    await signInByPhone();
    expect(told.slice(1)).toEqual(['verifyCodeLogin', LOST]);
    expect(getState()).toMatchObject({ login: { isLoading: false }, onBoardingReducer: { wrongCode: false } });
  });

  it('by tokens that are good no more, and leads to another one', async () => {
    await dispatch(loginWithRefreshToken('old', 'old', null, 'maya', null));
    expect(told).toEqual([errorToast('error_customMessage_401'), 'newLogin']);
  });

  it.each([
    ['4011', errorToast('error_customMessage_4011'), []],
    ['help.example.com/phones', errorToast('error_customMessage_0'), ['https://help.example.com/phones']],
    ['Unauthorized', errorToast('error_customMessage_0'), []],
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

  it.each<[string, object, unknown[]]>([
    [
      'under review',
      { registrationStageTypeId: 2, registrationSource: 16 },
      [['longReg.CustomerSentToReview', { isFromSub: true }]],
    ],
    [
      'of the long kind',
      { registrationStageTypeId: 1, registrationSource: 11, registrationStage: 7 },
      ['longReg.paymentMethodLong'],
    ],
    [
      'without such a page',
      { registrationStageTypeId: 1, registrationSource: 11, registrationStage: 2 },
      [errorToast('error_customMessage_4014')],
    ],
    [
      'of the short kind',
      { registrationStageTypeId: 1, registrationSource: 2, registrationStage: 2 },
      ['shortRegistration.paymentMethodShort'],
    ],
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
    expect(told).toEqual(['verifyCodeLogin', errorToast('error_customMessage_4014')]);
    expect(getState().login.isLoading).toBe(false);
  });
});

it.each([
  [
    MAIN_EDITION,
    ['', '200000008', ' maya@example.com '],
    ['maya', 'maya@example', 'maya@@example.com', 'ma ya.@example.com'],
  ],
  [ISLAND_EDITION, ['"m y"@example.com', 'maya@[10.0.0.1]'], ['', '200000008']],
  [CITY_EDITION, ['maya'], []],
])('judges user names as %s does', (edition, good, bad) => {
  conf.overRideBundleId = edition;
  const errors = (names: string[]) => names.map((name) => validateEmail(name).emailError);
  expect([errors(good), errors(bad)]).toEqual([good.map(() => false), bad.map(() => true)]);
  conf.overRideBundleId = MAIN_EDITION;
});

it('hands nothing of the last customer to who signs in next', async () => {
  await app.enter(app.maya);
  dispatch(initUserData('maya@mail.example', '+972501234567', 'Maya', 'Oren'));
  await dispatch(loginPressed(app.dan.data.personal.email, PASSWORD));
  await until(() => app.count('/GetUser/Update'));
  await until(() => getState().paymentSettings.user);
  expect([app.dan.data.personal.firstName, getState().editInfo.firstName]).toEqual(['Dan', '']);
});
