import { act, fireEvent, screen } from '@testing-library/react-native';

import { DbActionTypes } from '../../store';
import { draw } from '../testing';
import { SceneHeader } from './SceneHeader';

const translations = { my_rides: 'My rides', filter_text: 'Filter' };

it.each([
  ['my_rides', 'My rides'],
  ['Terms and conditions', 'Terms and conditions'],
  ['no_such_key', 'no_such_key'],
])('titled "%s" reads "%s"', (title, shown) => {
  draw(<SceneHeader title={title} />, { translations });
  expect(screen.getByRole('header')).toHaveTextContent(shown);
});

it('offers its right-hand action as a text and as an icon', () => {
  const onPress = jest.fn();
  draw(<SceneHeader svgName="filter" rightSideHeader={{ text: 'no_such_key', onPress }} />, { translations });
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  screen.rerender(<SceneHeader rightSideHeader={{ text: 'filter_text', onPress }} />);
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('gives no way back to a customer who must verify a phone number', () => {
  const back = () => screen.queryByRole('button', { name: 'Back' });
  const { store } = draw(<SceneHeader shouldForceMethod />);
  expect(back()).toBeOnTheScreen();
  act(() => {
    store.dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: { userPhoneIsVerifiedObj: { force: true } } });
  });
  expect(back()).toBeNull();
});
