import { act, screen } from '@testing-library/react-native';

import { getCurrent } from '../../core/clock';
import { draw } from '../testing';
import { BannerStopper } from './BannerStopper';
import { BannerTimer } from './BannerTimer';

const inSeconds = (seconds: number) => getCurrent().getTime() + seconds * 1000;
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('counts down to a moment, says once that it has come, and starts anew with another one', () => {
  const onFinish = jest.fn();
  const first = inSeconds(90.9);
  draw(<BannerTimer until={first} onFinish={onFinish} />);
  expect(screen.getByText('01:30')).toBeOnTheScreen();
  pass(60);
  screen.rerender(<BannerTimer until={first} onFinish={onFinish} />);
  expect(screen.getByText('00:30')).toBeOnTheScreen();
  pass(40);
  screen.rerender(<BannerTimer until={first} onFinish={onFinish} />);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(onFinish).toHaveBeenCalledTimes(1);
  screen.rerender(<BannerTimer until={inSeconds(600)} onFinish={onFinish} />);
  pass(5);
  expect(screen.getByText('09:55')).toBeOnTheScreen();
});

it('counts up from a moment', () => {
  draw(<BannerStopper start={inSeconds(-3700)} />);
  pass(2);
  expect(screen.getByText('61:42')).toBeOnTheScreen();
});
