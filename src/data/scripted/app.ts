import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { startOperator, type Operator } from '../../../sandbox/server';
import { PASSWORD, type Customer } from '../../../sandbox/world/customers';
import { move, reserve, type Reservation } from '../../../sandbox/world/reservations';
import { fleet, ONE_WAY, type Vehicle } from '../../../sandbox/world/vehicles';
import { setTimeOffset } from '../../core/clock';
import { eventBus } from '../../core/eventBus';
import { oneTimeCode } from '../../features/start/oneTimeCode';
import type { Coordinates } from '../../platform/location';
import { scripted } from '../../platform/scripted';
import { attachStore, MapActionTypes, rootReducer } from '../../store';
import { dropCustomerHeaders, http } from '../client';
import { startLogNetwork } from '../interceptors';
import { UserRepository } from '../repositories/userRepository';
import { clearStateIterator, startTavroStateIterator } from '../tripState/poll';

/** Short, so that tests needn't wait; the app polls every ten seconds. */
const POLL_INTERVAL = 40;

const pathOf = (url = '') => url.replace(/^https?:\/\/[^/]*/, '').split('?')[0];

/** The data layer as the app runs it, against a local operator over real HTTP. */
export class ScriptedApp {
  /** What was sent, as "GET /Reservations/GetState". */
  readonly sent: string[] = [];

  private constructor(
    readonly operator: Operator,
    private readonly polls: boolean,
  ) {}

  static async start({ polls = false } = {}) {
    const app = new ScriptedApp(await startOperator(), polls);
    http.defaults.baseURL = app.operator.url;
    http.interceptors.request.use((request) => {
      request.headers.set('x-client-shade', oneTimeCode(app.operator.world.settings.totpGeneratorKey));
      app.sent.push(`${request.method?.toUpperCase()} ${pathOf(request.url)}`);
      return request;
    });
    startLogNetwork();
    app.reset();
    return app;
  }

  /** A new phone, an app that was just opened, and the operator's first day. */
  reset() {
    scripted.reset();
    clearStateIterator();
    eventBus.removeAll();
    dropCustomerHeaders();
    this.operator.reset();
    this.sent.length = 0;
    const store = createStore(rootReducer, applyMiddleware(thunk));
    attachStore(store);
    // As the configuration does at the start of the app.
    setTimeOffset(this.operator.world.settings.timezoneOffset.offset * 60);
    store.dispatch({ type: MapActionTypes.SYNC_TIME });
    if (this.polls)
      eventBus.on('tavro_state_init_intervals', () => store.dispatch(startTavroStateIterator(POLL_INTERVAL)));
  }

  async close() {
    clearStateIterator();
    await this.operator.close();
  }

  get maya() {
    return this.operator.world.customers[0];
  }

  /** One person with two memberships. */
  get dan() {
    return this.operator.world.customers[1];
  }

  get danAtWork() {
    return this.operator.world.customers[2];
  }

  signIn = ({ data }: Customer) => UserRepository.login(data.personal.email, PASSWORD, false);

  count = (call: string) => this.sent.filter((one) => one.endsWith(call)).length;

  cars = (project: number = ONE_WAY): Vehicle[] =>
    fleet(this.operator.world).vehicles.filter((one) => one.vType === 1 && one.project === project);

  /** The customer goes there, and the phone knows it. */
  walkTo({ latitude, longitude }: Coordinates) {
    scripted.position = { latitude, longitude };
    move(this.operator.world, { latitude, longitude });
  }

  /** A reservation in any stage, made without the app. */
  ride({ customer, vehicle = this.cars()[0], ...changes }: Partial<Reservation> & Pick<Reservation, 'customer'>) {
    return Object.assign(reserve(this.operator.world, { customer, vehicle }), changes);
  }
}

/** Waits until something holds, as a customer would who watches the screen. */
export async function until(holds: () => unknown, patience = 10_000) {
  const end = Date.now() + patience;
  while (!holds()) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${holds}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}
