import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { draw } from '../../../components/testing';
import { setColorsV2 } from '../../../core/palette';
import { scriptedApp } from '../../../data/scripted/app';
import { navigationRef, reset } from '../../../navigation/service';
import { showExpiredPopup, toggleCancellationPopup } from '../hold/holdActions';
import OneWayArrival from './OneWayArrival';

const { Navigator, Screen } = createStackNavigator();
const MapStandIn = () => null;

const app = scriptedApp({ polls: true, navigates: true });
beforeEach(() => {
  // The trip state changes without the test's doing.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  setColorsV2();
});

const press = async (key: keyof typeof texts.en) =>
  fireEvent.press(await screen.findByRole('button', { name: texts.en[key] }));
const scene = () => navigationRef.getCurrentRoute()?.name;
const trips = () => app.store.getState().tavroStateManager.tavroState;

/** Opens the arrival screen of a car that is held for so many seconds. */
async function open(seconds: number) {
  const { operator, maya } = app;
  const ride = app.ride({ customer: maya, heldUntil: operator.world.now() + seconds * 1000 });
  app.configure();
  draw(
    <NavigationContainer ref={navigationRef}>
      <Navigator initialRouteName="main">
        <Screen name="main" component={MapStandIn} />
        <Screen name="iamHereA2B" component={OneWayArrival} />
      </Navigator>
    </NavigationContainer>,
    { store: app.store },
  );
  await app.enter(maya);
  await waitFor(() => expect(trips()).toHaveLength(1));
  navigationRef.navigate('iamHereA2B');
  await screen.findByText(ride.vehicle.plate);
  expect(scene()).toBe('iamHereA2B');
  return ride;
}

it('gives more time to whoever asks for it', async () => {
  const ride = await open(100);
  await press('a2b_extend_toster_title');
  await press('extend_button_text');
  await press('a2b_extend_popup_approve');
  await waitFor(() => expect(screen.getByRole('timer')).toHaveTextContent(/^16:/));
  expect(ride.extensions).toBe(1);
});

it('leaves no question and no news to the next vehicle', async () => {
  await open(600);
  app.store.dispatch(toggleCancellationPopup(true));
  app.store.dispatch(showExpiredPopup(false));
  const popups = () => {
    const { IamHereReducer, reservedCar } = app.store.getState();
    return [IamHereReducer.cancellationPopup, reservedCar.isExpiredReservationPopupShown];
  };
  expect(popups()).toContain(true);
  reset();
  await waitFor(() => expect(popups()).toEqual([false, false]));
});

it('gives the car back after a question', async () => {
  const ride = await open(600);
  await press('header_edit');
  await press('cancel_button_text');
  expect(ride.stage).toBe('held');
  await press('are_you_sure_approve');
  await waitFor(() => expect(scene()).toBe('main'));
  expect(ride.stage).toBe('cancelled');
});

it('tells whose time ran out before it leads back to the map', async () => {
  await open(2);
  await screen.findByText(texts.en.time_expired_popup_title, {}, { timeout: 5000 });
  await waitFor(() => expect(trips()).toHaveLength(0), { timeout: 5000 });
  expect(scene()).toBe('iamHereA2B');
  await press('time_expired_popup_approve');
  await waitFor(() => expect(scene()).toBe('main'));
});
