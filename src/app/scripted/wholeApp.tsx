import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { startOperator, type Operator } from '../../../sandbox/server';
import { PASSWORD, people } from '../../../sandbox/world/customers';
import { startLogNetwork, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { scripted } from '../../platform/scripted';
import { GlobalActionTypes } from '../../store';
import { App } from '../App';
import { store } from '../store';

const STEP = 50;
/** Turns of the event loop in which an answer of the operator arrives and takes effect. */
const TURNS = 10;

export let operator: Operator;

/** By how many milliseconds the phone's clock is wrong. */
export const clock = { error: 0 };

async function turns(count: number) {
  for (let turn = 0; turn < count; turn += 1) await new Promise((done) => setImmediate(done));
}

/**
 * The whole app with its screens, for all tests of a file, on a phone that has opened it before. Time flies while a
 * test waits.
 */
export function wholeApp() {
  beforeAll(async () => {
    operator = await startOperator({ now: () => Date.now() - clock.error });
    startLogNetwork();
  });
  afterAll(async () => {
    await operator.close();
    // What was under way fails now. With real clocks the app would try it again for ever.
    await turns(200);
  });

  beforeEach(() => {
    clock.error = 0;
    // All clocks are fake but those that real answers need to arrive.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
    // The whole app runs by itself here, so most of what it draws comes unasked.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    jest.spyOn(console, 'warn').mockImplementation();
    jest.spyOn(console, 'error').mockImplementation();
    operator.reset();
    scripted.reset();
    scripted.operator = operator.url;
    // Not the first start on this phone.
    scripted.stored.set('isFirstInstall', 'false');
    scripted.stored.set('Admin', '{}');
  });
  afterEach(() => jest.clearAllTimers());
}

/** Drops the timers of a closed app. The fake time goes on from where it was. */
export function endPlans() {
  const now = Date.now();
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

/** Opens the app as after a tap on its icon: what the phone stores stays, the rest begins anew. */
export function open() {
  endPlans();
  store.dispatch({ type: GlobalActionTypes.USER_LOGOUT });
  return render(<App />);
}

/** Lets time fly until something holds, with a real moment for each answer. Tells the seconds that it took. */
export async function until(holds: () => unknown, patience = 20) {
  for (let time = 0; time < patience * 1000; time += STEP) {
    if (holds()) return time / 1000;
    await jest.advanceTimersByTimeAsync(STEP);
    await turns(TURNS);
  }
  throw new Error(`Waited in vain for ${holds}, at ${Actions.currentScene()}`);
}

export const arrivesAt = (scene: string, patience?: number) => until(() => Actions.currentScene() === scene, patience);

export async function press(text: string) {
  await until(() => screen.queryByText(text));
  fireEvent.press(screen.getByText(text));
}

export const user = () => store.getState().db.user?.personal?.firstName;

export async function signInAndClose() {
  const app = open();
  await arrivesAt('main');
  const { maya } = people(operator.world);
  await act(() => UserRepository.login(maya.data.personal.email, PASSWORD, false));
  app.unmount();
  return maya;
}
