import { PASSWORD } from '../../../sandbox/world/customers';
import { expireTokens } from '../../../sandbox/world/tokens';
import { customerHeaders, UserRepository } from '../../data';
import { scriptedApp, until } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { checkStorageBLEEvents } from '../bluetooth/queuedEvents';
import { fetchVehiclesAndParkingSpots } from '../map/vehicleSearch';
import { loginPressed, phoneLoginPressed } from '../signIn/loginActions';
import { followAttributionLink, type LinkData } from './attribution';
import { openLink } from './links';
import { handleDeepLinkNavigation } from './linksWhileRunning';
import { loginUser } from './storedLogin';

const app = scriptedApp();
let opened: unknown[];

beforeEach(() => {
  opened = [];
  jest.spyOn(Actions, 'currentScene').mockReturnValue('main');
  jest.spyOn(Actions, 'navigateTo').mockImplementation((name) => void opened.push(name));
});

it.each([
  ['settings', ['settings']],
  ['main', []],
  ['page?3ds_trxid=1', []],
  ['login?r=1', [], null],
  ['login?r=1&t=2', [], {}],
  ['faq/?source=mail', ['faq']],
  ['faq?domain=mail', ['faq']],
  ['kitGallery', []],
  ['endRideA2BCars', []],
])('the link "%s" opens %j', async (link, expected, user: object | null = null) => {
  await dispatch(handleDeepLinkNavigation(link, user));
  expect(opened).toEqual(expected);
});

it.each<[string, LinkData, unknown[], object]>([
  ['a registration in a region', { registrationType: 'longReg', region: 'ostrel' }, ['longReg'], { selectedRegion: 3 }],
  ['something for members', { is_need_to_log_in: 'false', host: 'info' }, ['info'], {}],
  ['a screen', { screen_name: 'faq', link: 'tavro://faq' }, ['faq'], { deepLinkScreen: 'faq', deepLink: 'faq' }],
  ['a screen without its link', { screen_name: 'faq' }, [], { deepLinkScreen: null, deepLink: null }],
  ['a page for builders', { screen_name: 'kitGallery', link: 'tavro://kitGallery' }, [], { deepLink: null }],
  ['nothing known', { host: 'elsewhere' }, [], { deepLinkScreen: null }],
])('an invitation to %s', async (_, data, expected, state) => {
  await followAttributionLink(data, dispatch);
  expect(opened).toEqual(expected);
  expect(getState().mainReducer).toMatchObject(state);
});

it('opens the page that the attribution service has named for a link of its own, once the start is over', async () => {
  jest.mocked(Actions.currentScene).mockReturnValue('Splash');
  await followAttributionLink({ screen_name: 'faq', link: 'https://tavro.onelink.me/H5hv?pid=mail' }, dispatch);
  expect(opened).toEqual([]);
  jest.mocked(Actions.currentScene).mockReturnValue('main');
  dispatch(openLink(getState().mainReducer.deepLink!));
  await until(() => opened.length);
  expect(opened).toEqual(['faq']);
});

it('offers a vehicle’s link again when the line was down', async () => {
  const [car] = app.cars();
  app.operator.fail({ call: 'GetInfo', kind: 'cutBefore' });
  dispatch(openLink(`RESERVATION?utm_source=mail&v=${car.id}#top`));
  await until(() => scripted.alerts.length);
  scripted.alerts[0].buttons?.find(({ text }) => text === 'Try again')?.onPress?.();
  await until(() => getState().ReserveVehicleWithQrReducer.scannedVehicleCoords);
  expect(getState().ReserveVehicleWithQrReducer.scannedVehicleCoords).toMatchObject({ latitude: car.latitude });
});

it('knows how far a registration was when the stored tokens still hold', async () => {
  await app.signIn(app.maya);
  const users = (await UserRepository.getAll())!.map((user) => ({ ...user, registrationStage: 4 }));
  await loginUser(dispatch, users);
  expect(getState().db.user).toMatchObject({ registrationStage: 4, personal: { firstName: 'Maya' } });
});

it.each([
  ['GetState', 'GetUser/Get'],
  ['Login', 'GetUser/Get'],
  ['Login', 'GetState'],
])(
  'signs the stored customer in after all, who waits for %s, when one by hand breaks off at %s',
  async (call, broken) => {
    await app.signIn(app.maya);
    const [phone] = app.dan.phones;
    const { verificationIdentity } = await UserRepository.smsCodeRequest(phone);
    // As older logins were stored.
    const users = (await UserRepository.getAll())!.map((user) => ({ ...user, refreshToken: '' }));
    expireTokens(app.operator.world, {});
    app.operator.fail({ call, kind: 'delay', milliseconds: 500 });
    await loginUser(dispatch, users, 100);
    for (let look = 0; look < 2; look += 1) app.operator.fail({ call: broken, kind: 'cutBefore' });
    await dispatch(phoneLoginPressed(phone, app.operator.world.sms[0].code, verificationIdentity));
    await until(() => getState().db.user, 3000);
    expect(customerHeaders().customerToken).toBe(app.maya.token);
  },
);

it('shows nobody the cards of a stored customer whose data come late', async () => {
  await app.signIn(app.maya);
  const users = (await UserRepository.getAll())!.map((user) => ({ ...user, refreshToken: '' }));
  const look = jest.spyOn(UserRepository, 'getUserData');
  app.operator.fail({ call: 'GetUser/Get', kind: 'delay', milliseconds: 800 });
  await loginUser(dispatch, users);
  await until(() => look.mock.results.length);
  await dispatch(loginPressed(app.dan.data.personal.email, PASSWORD));
  await look.mock.results[0].value;
  expect(getState().paymentSettings.user?.personal?.firstName).toBe('Dan');
});

it('doesn’t try the stored login again while somebody else signs in', async () => {
  await app.signIn(app.maya);
  const users = (await UserRepository.getAll())!;
  app.operator.fail({ call: 'GetState', kind: 'cutBefore' });
  app.operator.fail({ call: 'LoginRefresh', kind: 'cutBefore' });
  await loginUser(dispatch, users, 100);
  app.operator.fail({ call: 'GetUser/Get', kind: 'delay', milliseconds: 500 });
  await dispatch(loginPressed(app.dan.data.personal.email, PASSWORD));
  expect([customerHeaders().customerToken, getState().db.user?.personal?.firstName]).toEqual([app.dan.token, 'Dan']);
});

it('keeps what Bluetooth units reported until the operator has it', async () => {
  const queue = 'offlineBLEEvents';
  scripted.stored.set(queue, JSON.stringify([{ key: 'unlock' }]));
  app.operator.fail({ call: 'Kopa', kind: 'cutBefore' });
  await dispatch(checkStorageBLEEvents());
  expect(scripted.stored.has(queue)).toBe(true);
  await dispatch(checkStorageBLEEvents());
  expect(scripted.stored.has(queue)).toBe(false);
});

it('offers the nearest vehicle once, when even that is far away', async () => {
  const search = () => dispatch(fetchVehiclesAndParkingSpots({ userLat: 32.2, userLng: 34.8 }, new Date(), new Date()));
  dispatch({ type: 'admin_init_successfully', payload: { settings: { quickFilters: { car: { state: 'default' } } } } });
  await search();
  expect(getState().mainReducer.noCarsNearby).toMatchObject({ location: {} });
  await search();
  expect(getState().mainReducer.noCarsNearby).toBe(false);
  expect(getState().mainReducer.aToB.length).toBeGreaterThan(0);
});
