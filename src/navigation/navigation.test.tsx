import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { eventBus } from '../core/eventBus';
import { scripted } from '../platform/scripted';
import { getStatusBar } from '../platform/statusBar';
import { attachStore, DbActionTypes, dispatch, getState, rootReducer } from '../store';
import { Actions, jump, navigate, navigationRef, pop, reset, type RouteName } from './service';
import { AppNavigator } from './tree/AppNavigator';
import { backActions } from './tree/backActions';

const insets = { top: 24, left: 0, right: 0, bottom: 0 };
const frame = { x: 0, y: 0, width: 375, height: 812 };

const rootRoutes = () => navigationRef.getRootState()?.routes.map((route) => route.name);
const params = () => navigationRef.getCurrentRoute()?.params;
const isMenuOpen = () => JSON.stringify(navigationRef.getRootState()).includes('"status":"open"');

/** Takes these steps one after the other, each on a page that is drawn. */
async function run(...steps: (() => unknown)[]) {
  for (const step of steps) {
    await act(async () => {
      step();
    });
  }
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore(rootReducer, applyMiddleware(thunk));
  attachStore(store);
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame }}>
      <Provider store={store}>
        <AppNavigator bottomSheetRef={createRef()} />
      </Provider>
    </SafeAreaProvider>,
  );
  await run(() => Actions.main());
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('a request finds its screen', () => {
  it.each<[string, (() => unknown)[], string[], string]>([
    [
      'back at the open screen, not in a new copy',
      [() => Actions.webViewPage(), () => Actions.introTutorial(), () => Actions.webViewPage()],
      ['main', 'webViewPage'],
      'webViewPage',
    ],
    ['around the map, under a covering screen', [() => Actions.phoneLogin(), backActions.login], ['main'], 'newLogin'],
    [
      'around the map, though a link has opened a page before there is one',
      [() => reset('phoneLogin'), () => Actions.verifyCodeLogin()],
      ['phoneLogin', 'main'],
      'verifyCodeLogin',
    ],
    [
      'in the copy that is nearest',
      [() => Actions.GeneralScreen(), () => Actions.fullPricing()],
      ['main'],
      'fullPricing',
    ],
    [
      'in place of the screen that is left, after unlocking',
      [() => Actions.webViewPage(), () => Actions.introTutorial({ isBleUseScreen: true })],
      ['main', 'introTutorial'],
      'introTutorial',
    ],
    [
      'nowhere when the call resets',
      [() => Actions.webViewPage(), () => Actions.info({ type: 'reset' })],
      ['main'],
      'main',
    ],
    [
      'nowhere when no screen has the name',
      [() => Actions.webViewPage(), () => navigate('upgradeFlow' as RouteName)],
      ['main', 'webViewPage'],
      'webViewPage',
    ],
    ['alone after a reset', [() => Actions.webViewPage(), () => reset('myRidesTabs')], ['myRidesTabs'], 'myRidesTabs'],
    [
      'one back by the phone’s own button, unless a screen answers it',
      [() => Actions.webViewPage(), () => scripted.pressBack()],
      ['main'],
      'main',
    ],
    [
      'from the code of a login back to the number',
      [() => Actions.phoneLogin(), () => Actions.verifyCodeLogin(), () => scripted.pressBack()],
      ['main', 'phoneLogin'],
      'phoneLogin',
    ],
    [
      'and from there to the map',
      [() => Actions.verifyCodeLogin(), backActions.phoneLogin, () => scripted.pressBack()],
      ['main'],
      'main',
    ],
  ])('%s', async (_, steps, routes, scene) => {
    await run(...steps);
    expect(rootRoutes()).toEqual(routes);
    expect(Actions.currentScene()).toBe(scene);
  });

  it('and its first parameters stay under those of the request', async () => {
    await run(() => Actions.newLogin({ gotFromMenu: true }));
    expect(params()).toEqual({ statusBarDark: true, gotFromMenu: true });
  });
});

describe('a screen within a stack', () => {
  it('opens at once and alone by its full name', async () => {
    await run(() => jump('longReg.CustomerSentToReview', { isFromSub: true }));
    expect(Actions.currentScene()).toBe('CustomerSentToReview');
    expect(params()).toEqual({ isFromSub: true });
    await run(pop);
    expect(Actions.currentScene()).toBe('main');
  });

  it('opens half a second after its stack by its short name', async () => {
    await run(() => Actions.invoices());
    expect(Actions.currentScene()).toBe('editInfo');
    await run(() => jest.advanceTimersByTime(499));
    expect(Actions.currentScene()).toBe('editInfo');
    await run(() => jest.advanceTimersByTime(1));
    expect(Actions.currentScene()).toBe('invoices');
    expect(console.warn).not.toHaveBeenCalledWith(expect.stringContaining('not found'));
  });
});

it('keeps the map drawn at a reset and drops all else', async () => {
  const map = screen.getByTestId('map');
  await run(
    () => Actions.info(),
    () => Actions.webViewPage(),
    () => Actions.main(),
  );
  await run(() => jest.advanceTimersByTime(1000));
  expect(rootRoutes()).toEqual(['main']);
  expect(screen.getByTestId('map')).toBe(map);
});

it.each([true, false])(
  'leads by the arrow to the map, and to the menu that opened the page: %s',
  async (gotFromMenu) => {
    await run(
      () => Actions.info({ gotFromMenu }),
      () => backActions.menu({ gotFromMenu }),
    );
    expect(Actions.currentScene()).toBe('main');
    expect(isMenuOpen()).toBe(gotFromMenu);
  },
);

it('opens nothing when somebody waits for the actions', async () => {
  const navigations = jest.spyOn(navigationRef, 'dispatch');
  await Promise.resolve(Actions);
  expect(`${String(Actions[Symbol.toPrimitive as never])}`).toBe('undefined');
  expect(navigations).not.toHaveBeenCalled();
});

it('lets the store and the status bar follow the screen', async () => {
  expect(getState().navigator).toEqual({ scene: 'main', prevScene: 'main' });
  await run(() => Actions.damageReport());
  expect(getState().navigator).toEqual({ scene: 'damageReport', prevScene: 'main' });
  expect(getStatusBar()).toEqual({ background: '#ffffff', isTranslucent: false, content: 'dark' });
  await run(() => Actions.RadarMainPage());
  expect(getStatusBar()).toEqual({ background: '#1f1f68', isTranslucent: false, content: 'light' });
});

describe('the bar of the home screens', () => {
  const tabs = () => screen.queryAllByRole('tab').map((tab) => tab.props['aria-label'] ?? tab.props.accessibilityLabel);

  it('changes between them, save for a customer whose rate forbids it', async () => {
    const hourlyRent = () => fireEvent.press(screen.getByText('Hourly rent'));
    await run(hourlyRent);
    expect(Actions.currentScene()).toBe('planMyTripSearch');
    const user = { personal: { customerToken: 'me', limitedRate: true } };
    await run(
      () => Actions.main(),
      () => dispatch({ type: DbActionTypes.UPDATE_CURRENT_USER_DATA, user }),
      hourlyRent,
    );
    expect(Actions.currentScene()).toBe('limitedRate');
    expect(params()).toEqual({ cameFrom: 'planMyTrip' });
  });

  it('leaves the place to results and opened cards', async () => {
    expect(tabs()).toEqual(['Map', 'Hourly rent']);
    await run(() => eventBus.emit('hideBottomNavigationListener', true));
    expect(tabs()).toEqual([]);
    await run(() => eventBus.emit('hideBottomNavigationListener', false));
    expect(tabs()).toHaveLength(2);
    await run(() => jump('planMyTrip.planMyTripShowResultMap'));
    expect(tabs()).toEqual([]);
  });
});
