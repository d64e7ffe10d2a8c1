import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { texts } from '../../../../sandbox/texts';
import { draw } from '../../../components/testing';
import { scriptedApp, until } from '../../../data/scripted/app';
import { TavroStateRepository } from '../../../data/tripState/tavroStateRepository';
import { navigate, navigationRef, pop } from '../../../navigation/service';
import { scripted } from '../../../platform/scripted';
import { dispatch, getState, TripFlowActionTypes as Trip } from '../../../store';
import { DoorsSheet } from '../../ride/DoorsSheet';
import { useDoors, type DoorsHandOver } from './useDoors';

const { Navigator, Screen } = createStackNavigator();
const { en } = texts;
const Help = () => null;

function Ride({ route }: { route: { params?: object } }) {
  const [trip] = getState().tavroStateManager.tavroState;
  const { handleLockDoors } = useDoors('drivingA2B', trip, route.params as DoorsHandOver);
  return (
    <>
      <Button title="Lock" onPress={handleLockDoors} />
      <DoorsSheet />
    </>
  );
}

const app = scriptedApp({ navigates: true });

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  draw(<></>, { translations: en });
  await app.signIn(app.dan);
  app.ride({ customer: app.dan, stage: 'checked' });
  dispatch({ type: Trip.TAVRO_STATE_CHANGE, payload: await TavroStateRepository.get(1) });
  scripted.secrets.delete('carBLEObject');
});

const open = (params: DoorsHandOver) =>
  act(async () => {
    screen.rerender(
      <NavigationContainer ref={navigationRef}>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="drivingA2B" component={Ride} initialParams={params} />
          <Screen name="info" component={Help} />
        </Navigator>
      </NavigationContainer>,
    );
  });

const title = (key: keyof typeof en) => until(() => screen.queryByText(en[key]));

it.each<[string, string, keyof typeof en]>([
  ['opens', '', 'ble_bottom_sheet_success_doors_unlock'],
  ['doesn’t open', '0000', 'ble_bottom_sheet_general_issue'],
])(
  'tries a PIN that was handed over once, whether it %s, however often the customer comes back',
  async (_, pin, then) => {
    await open({ pinCode: pin || app.dan.pin });
    await act(() => title(then));
    for (const move of [() => navigate('info'), pop, () => navigate('info'), pop]) await act(async () => move());
    expect(app.count('/UnLockDoor')).toBe(1);
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ shouldUseBle: false, pinCode: false });
  },
);
