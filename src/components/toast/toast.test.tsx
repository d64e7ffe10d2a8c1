import { act, fireEvent, screen } from '@testing-library/react-native';

import { showToast } from '../../core/messages';
import { draw } from '../testing';
import { ToastHost } from './ToastHost';

const SLIDE = 400;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const show = (text1: string) => act(() => showToast({ type: 'success', text1, text2: 'Enjoy', autoHide: false }));

it('keeps a toast for five seconds, also one that should stay, and lets the next take its place', () => {
  draw(<ToastHost />);
  show('Bought');
  pass(3000);
  show('Bought again');
  expect(screen.queryByText('Bought')).toBeNull();
  pass(4900);
  expect(screen.getByText('Bought again')).toBeOnTheScreen();
  pass(100);
  pass(SLIDE);
  expect(screen.queryByText('Bought again')).toBeNull();
});

it('goes at a press on its ring', () => {
  draw(<ToastHost />);
  show('Bought');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass(SLIDE);
  expect(screen.queryByText('Bought')).toBeNull();
});
