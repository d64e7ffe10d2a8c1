import { buildSync } from 'esbuild';
import { createContext, runInContext } from 'node:vm';

import type { Operator } from '../../sandbox/server';
import type { Customer } from '../../sandbox/world/customers';
import { wait } from '../../src/platform/wait';
import { PHONE } from '../browser';
import { storedUsers } from '../storedUsers';
import type * as App from './app';
import type * as Below from './below';

/** The region of the main edition. */
const HOME_REGION = 101;
const PATIENCE = 15_000;
const PRESS = 60;
const WHEELS = ['AndroidProgressBar', 'RCTActivityIndicatorView', 'ActivityIndicatorView'];
/** How many lines of an exception are printed: the message and the component. */
const LINES = 6;

/**
 * The code that plays what lies below the app. It is compiled for the app's own realm, since classes from another realm
 * don't count there.
 */
const [{ text: below }] = buildSync({
  entryPoints: ['scripts/phones/below/index.ts'],
  bundle: true,
  write: false,
  globalName: 'below',
  define: { __DEV__: 'false' },
}).outputFiles;

const ask: typeof Below.ask = async (url, how) => {
  const answer = await fetch(url, how as RequestInit);
  const bytes = Buffer.from(await answer.arrayBuffer());
  return { status: answer.status, headers: [...answer.headers], text: `${bytes}`, base64: bytes.toString('base64') };
};

const phones = new Set<Phone>();
// For a promise that failed without anybody waiting for it. Its stack alone tells whether it is the app's.
process.on('unhandledRejection', (error) => {
  const failure = String((error as Error | undefined)?.stack ?? error);
  const concerned = [...phones].filter(({ system }) => failure.includes(`${system}.js:`));
  concerned.forEach(({ problems }) => problems.push(failure));
  if (!concerned.length) console.error(failure);
});

/** A phone that was used before, by a customer or by a guest. The app runs on it as it ships. */
export class Phone {
  private readonly realm: typeof App & { below: typeof Below };
  private readonly plans = new Set<NodeJS.Timeout>();
  /** A call whose address holds this text gets no answer. */
  held = '';

  constructor(
    readonly system: Below.System,
    code: string,
    operator: Operator,
    customer?: Customer,
  ) {
    const stored: Record<string, string> = { Admin: '{}', isFirstInstall: 'false' };
    if (customer) stored.User1 = storedUsers(operator, customer, HOME_REGION);
    const setup: Below.Setup = { system, size: PHONE, operator: operator.url, stored };
    const planned =
      (plan: (job: () => void, delay?: number) => NodeJS.Timeout) =>
      (job: (...details: unknown[]) => void, delay?: number, ...details: unknown[]) => {
        const timer = plan(() => {
          try {
            job(...details);
          } catch (error) {
            this.problems.push(String(error));
          }
        }, delay);
        this.plans.add(timer);
        return timer;
      };
    this.realm = createContext({
      setup,
      ask: (...call: Parameters<typeof ask>) =>
        this.held && call[0].includes(this.held) ? new Promise(() => {}) : ask(...call),
      setTimeout: planned(setTimeout),
      setInterval: planned(setInterval),
      clearTimeout,
      clearInterval,
      TextEncoder,
      atob,
      btoa,
    }) as never;
    runInContext(below, this.realm, { filename: 'below.js' });
    runInContext(code, this.realm, { filename: `${system}.js` });
    this.failOnProblem();
    phones.add(this);
    this.realm.below.startApp();
  }

  /** Fails when the app has met an exception since the last call. */
  failOnProblem() {
    const [problem] = this.problems.splice(0);
    if (problem) throw new Error(problem.split('\n').slice(0, LINES).join('\n'));
  }

  /** The errors that the app has reported. */
  get problems() {
    return this.realm.below.problems;
  }

  /** Switches the phone off: ends all that the app has planned. */
  switchOff() {
    phones.delete(this);
    this.held = '/';
    this.plans.forEach((timer) => clearTimeout(timer));
  }

  /** The name of the shown route. */
  get scene() {
    return this.realm.currentScene();
  }

  /** The texts on the screen, from the back to the front. */
  get texts(): string[] {
    return this.realm.below.visible().flatMap(({ props }) => props.text || []);
  }

  get isLoading() {
    return this.realm.below.visible().some(({ name }) => WHEELS.includes(name));
  }

  async until(isSo: () => unknown, patience = PATIENCE) {
    const end = Date.now() + patience;
    while (!isSo() && Date.now() < end) await wait(10);
    return !!isSo();
  }

  async arriveAt(route: string) {
    const isThere = await this.until(() => this.scene === route);
    this.failOnProblem();
    if (!isThere) throw new Error(`${this.scene} is shown, and not ${route}`);
  }

  open(scene: { name: string; actions?: object[]; params?: object }) {
    this.realm.openScene(scene as Parameters<typeof App.openScene>[0]);
  }

  private async find(what: string, isIt: (view: Below.View) => boolean) {
    const find = () => this.realm.below.visible().findLast(isIt);
    await this.until(find);
    const view = find();
    this.failOnProblem();
    if (!view) throw new Error(`${this.scene} has no ${what}`);
    return view;
  }

  /** Presses the button with this name. */
  async press(name: string) {
    const { tell, textOf } = this.realm.below;
    const view = await this.find(
      `button "${name}"`,
      (one) => !!one.props.onClick && [one.props.accessibilityLabel, textOf(one)].includes(name),
    );
    const touch = { identifier: 0, pageX: 5, pageY: 5, locationX: 5, locationY: 5, target: view.tag };
    const event = () => ({ ...touch, timestamp: performance.now(), changedTouches: [touch] });
    tell(view, 'topTouchStart', { ...event(), touches: [touch] });
    await wait(PRESS);
    tell(view, 'topTouchEnd', { ...event(), touches: [] });
  }

  /** Presses a vehicle on the map, by its number. */
  async pressMarker(number: number) {
    const marker = await this.find(`vehicle ${number}`, ({ props }) => String(props.testID).endsWith(` ${number}`));
    this.realm.below.tell(marker, 'topPress', { action: 'marker-press', coordinate: marker.props.coordinate });
  }

  /** Presses a button of the system's alert, by its text. */
  async answer(button: string) {
    const { alertButtons } = this.realm.below;
    await this.until(() => alertButtons.has(button));
    alertButtons.get(button)?.();
  }

  /** Presses Android's back button. */
  goBack() {
    this.realm.below.emit('hardwareBackPress');
  }
}
