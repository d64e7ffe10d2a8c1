import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { setColorsV2 } from '../../core/palette';
import { navigationRef } from '../../navigation/service';
import WebViewPage from '../outside/WebViewPage';
import { draw } from '../testing';
import { PopUp, type PopUpProps } from './PopUp';
import { TavroGeneralPopup } from './TavroGeneralPopup';

const done: string[] = [];
const says = (what: string) => () => {
  done.push(what);
};

const texts = {
  title: 'Reserve?',
  description: 'For an hour',
  approveText: { text: 'Yes' },
  declineText: { text: 'No' },
};
const actions = { onApprove: says('approve'), onDecline: says('decline') };

const popUp = (props: Partial<PopUpProps>) => draw(<PopUp visible {...texts} {...actions} {...props} />);
const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

beforeEach(() => {
  setColorsV2();
  done.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it.each<[string, Partial<PopUpProps>, string, string]>([
  ['the button', {}, 'Yes', 'approve'],
  ['the cross', {}, 'Close', 'decline'],
  ['the cross with an action of its own', { onPress: says('close') }, 'Close', 'close'],
  ['the row under the card', { withCancel: false }, 'No', 'decline'],
  ['the second button in the card', { isBothButtonsInside: true }, 'No', 'decline'],
  ['the upper button while it is busy', { isBothButtonsInside: true, isLoading: true }, 'Yes', 'approve'],
])('%s does its work', (_, props, label, result) => {
  popUp(props);
  press(label);
  expect(done).toEqual([result]);
});

it('shows no way to cancel unless asked, and takes no press while its one button is busy', () => {
  popUp({ isLoading: true });
  expect(screen.queryByText('No')).toBeNull();
  press('Yes');
  expect(done).toEqual([]);
});

it('drops repeated presses until 300 ms pass without one', () => {
  popUp({});
  press('Yes');
  for (let passed = 0; passed < 2000; passed += 200) {
    jest.advanceTimersByTime(200);
    press('Yes');
  }
  expect(done).toEqual(['approve']);
  jest.advanceTimersByTime(350);
  press('Yes');
  expect(done).toEqual(['approve', 'approve']);
});

it('asks in the tall popup, or shows what its caller puts in it', () => {
  const { rerender } = draw(<TavroGeneralPopup visible {...texts} {...actions} withCancel={false} />);
  press('No');
  press('Yes');
  expect(done).toEqual(['decline', 'approve']);

  rerender(
    <TavroGeneralPopup visible {...texts}>
      <></>
    </TavroGeneralPopup>,
  );
  expect(screen.queryByText('Reserve?')).toBeNull();
});

it('opens a web page from a popup that hides meanwhile, and comes back to it', () => {
  // The back action travels as a parameter, which the navigation library warns of.
  jest.spyOn(console, 'warn').mockImplementation();
  const Stack = createStackNavigator();
  function Offer() {
    const [visible, setVisible] = useState(true);
    const link = { isHavingWebView: true, webViewLink: 'https://tavro.example', webViewButtonText: 'More' };
    return <PopUp visible={visible} {...texts} {...link} onPressInside={() => setVisible((before) => !before)} />;
  }
  draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="offer" component={Offer} />
        <Stack.Screen name="webViewPage">{({ route }) => <WebViewPage params={route.params} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('More'));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByTestId('webPage').props.source).toEqual({ uri: 'https://tavro.example' });
  expect(screen.queryByText('Reserve?')).toBeNull();
  press('Back');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByTestId('webPage')).toBeNull();
  expect(screen.getByText('Reserve?')).toBeOnTheScreen();
});
