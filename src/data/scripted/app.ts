import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { startOperator, type Operator } from '../../../sandbox/server';
import { texts } from '../../../sandbox/texts';
import { PASSWORD, people, type Customer } from '../../../sandbox/world/customers';
import type { Reservation } from '../../../sandbox/world/reservation';
import { move, reserve } from '../../../sandbox/world/reservations';
import { fleet, ONE_WAY, type Vehicle } from '../../../sandbox/world/vehicles';
import { setTimeOffset } from '../../core/clock';
import { eventBus } from '../../core/eventBus';
import { onToast } from '../../core/messages';
import { noInternet } from '../../core/noInternet';
import { setTranslations } from '../../core/texts';
import { setUserData } from '../../features/account/userData';
import { oneTimeCode } from '../../features/start/oneTimeCode';
import type { Coordinates } from '../../platform/location';
import { scripted } from '../../platform/scripted';
import {
  attachStore,
  DbActionTypes,
  GeneralActionTypes,
  MapActionTypes,
  rootReducer,
  type AppStore,
  type UserData,
} from '../../store';
import { dropCustomerHeaders, http } from '../client';
import { closeHub } from '../hub/hub';
import { startLogNetwork } from '../interceptors';
import { UserRepository } from '../repositories/userRepository';
import { clearStateIterator, startTavroStateIterator } from '../tripState/poll';
import { watchRoutes } from './routes';

/** Short, so that tests needn't wait; the app polls every ten seconds. */
const POLL_INTERVAL = 40;

const pathOf = (url = '') => url.replace(/^https?:\/\/[^/]*/, '').split('?')[0];

interface Options {
  /** Asks for the trip state again and again, as the app does. */
  polls?: boolean;
  /** The test draws a navigator of its own. */
  navigates?: boolean;
}

/** The app without its screens, as it runs on a phone, against a local operator over real HTTP. */
export class ScriptedApp {
  operator!: Operator;
  store!: AppStore;

  /** What was sent, as "GET /Reservations/GetState". */
  readonly sent: string[] = [];

  /** What the customer noticed, in its order: routes by name, or with their parameters, and toasts as "title: text". */
  readonly told: unknown[] = [];

  /** Aborts all requests when a test leaves the app. */
  private line = new AbortController();

  constructor(private readonly options: Options = {}) {}

  static async start(options?: Options) {
    const app = new ScriptedApp(options);
    await app.open();
    return app;
  }

  async open() {
    this.operator = await startOperator();
    http.defaults.baseURL = this.operator.url;
    http.interceptors.request.use((request) => {
      request.headers.set('x-client-shade', oneTimeCode(this.operator.world.settings.totpGeneratorKey));
      this.sent.push(`${request.method?.toUpperCase()} ${pathOf(request.url)}`);
      request.signal ??= this.line.signal;
      return request;
    });
    startLogNetwork();
    this.reset();
  }

  /** A new phone, an app that was just opened, and the operator's first day. */
  reset() {
    scripted.reset();
    scripted.operator = this.operator.url;
    this.line = new AbortController();
    clearStateIterator();
    eventBus.removeAll();
    dropCustomerHeaders();
    this.operator.reset();
    this.sent.length = 0;
    this.told.length = 0;
    this.store = createStore(rootReducer, applyMiddleware(thunk)) as unknown as AppStore;
    attachStore(this.store);
    // As the configuration does at the start of the app.
    setTimeOffset(this.operator.world.settings.timezoneOffset.offset * 60);
    this.store.dispatch({ type: MapActionTypes.SYNC_TIME });
    if (!this.options.navigates) watchRoutes((route) => this.told.push(route));
    onToast(({ text1, text2 }) => this.told.push([text1, text2].filter(Boolean).join(': ')));
    jest.spyOn(console, 'warn').mockImplementation();
    if (this.options.polls)
      eventBus.on('tavro_state_init_intervals', () => this.store.dispatch(startTavroStateIterator(POLL_INTERVAL)));
  }

  /** Puts the operator's configuration into effect, with some settings changed. */
  configure(changes: object = {}, language: keyof typeof texts = 'en') {
    const translations = texts[language];
    const settings = { ...this.operator.world.settings, ...changes };
    setTranslations(translations);
    this.store.dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations, settings } });
    this.store.dispatch({ type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage: language });
  }

  /** Ends what still runs: polls, messages, and requests whose answers nobody waits for. */
  async leave() {
    clearStateIterator();
    await closeHub();
    this.line.abort();
    // Lets those who waited for the aborted requests hear of it before the next test begins.
    for (let turn = 0; turn < 10; turn += 1) await new Promise((done) => setImmediate(done));
  }

  async close() {
    await this.leave();
    await this.operator.close();
  }

  /** The customers that the operator knows, by name. */
  get people() {
    return people(this.operator.world);
  }

  get maya() {
    return this.people.maya;
  }

  /** One person with two memberships. */
  get dan() {
    return this.people.dan;
  }

  get danAtWork() {
    return this.people.danAtWork;
  }

  signIn = ({ data }: Customer) => UserRepository.login(data.personal.email, PASSWORD, false);

  /** Signs in and lets the store know the customer, some of whose data may differ. */
  async enter(customer: Customer, changes: Partial<UserData> = {}) {
    const { data, tokens } = (await this.signIn(customer)).loginResponse.user;
    this.store.dispatch(setUserData({ data: { ...data, ...changes }, tokens }));
  }

  count = (call: string) => this.sent.filter((one) => one.endsWith(call)).length;

  cars = (project: number = ONE_WAY): Vehicle[] =>
    fleet(this.operator.world).vehicles.filter((one) => one.vType === 1 && one.project === project);

  /** Moves the customer, and the phone's position along. */
  walkTo({ latitude, longitude }: Coordinates) {
    scripted.position = { latitude, longitude };
    move(this.operator.world, { latitude, longitude });
  }

  /** A reservation in any stage, made without the app. */
  ride({ customer, vehicle = this.cars()[0], ...changes }: Partial<Reservation> & Pick<Reservation, 'customer'>) {
    return Object.assign(reserve(this.operator.world, { customer, vehicle }), changes);
  }
}

/** One app for all tests of a file: new for each of them. */
export function scriptedApp(options?: Options) {
  const app = new ScriptedApp(options);
  beforeAll(() => app.open());
  beforeEach(() => app.reset());
  afterEach(async () => {
    jest.useRealTimers();
    await app.leave();
    jest.restoreAllMocks();
  });
  afterAll(() => app.close());
  return app;
}

/** From now on time moves only by `jest.advanceTimersByTimeAsync`; the server goes on answering. */
export const stopClocks = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

/** How a lost connection is told, and a failure that has a text of its own. */
export const LOST = `${noInternet().title}: ${noInternet().message}`;
export const errorToast = (key: keyof typeof texts.en) => texts.en[key];

// The machine's own clocks, also while a test has stopped the others.
const { setTimeout: later, Date: RealDate } = globalThis;

/** Waits until something holds, as a customer would who watches the screen. */
export async function until(holds: () => unknown, patience = 10_000) {
  const end = RealDate.now() + patience;
  while (!holds()) {
    if (RealDate.now() > end) throw new Error(`Waited in vain for ${holds}`);
    await new Promise((resolve) => later(resolve, 5));
  }
}
