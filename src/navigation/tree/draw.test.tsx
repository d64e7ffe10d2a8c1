import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import { TavroText } from '../../components';
import { draw as render } from '../../components/testing';
import { draw } from './draw';
import { stack } from './rows';

it('doesn’t end the app for a page that can’t be drawn, which comes when its data are sound', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const car: { place?: { street: string } } = {};
  const Car = () => <TavroText>{car.place!.street}</TavroText>;
  const Screens = draw(stack({ car: { load: async () => ({ default: Car }) } }));
  render(
    <NavigationContainer>
      <Screens />
    </NavigationContainer>,
  );
  const again = await screen.findByText('Try again');
  car.place = { street: 'Pine Street' };
  fireEvent.press(again);
  await screen.findByText('Pine Street');
});
