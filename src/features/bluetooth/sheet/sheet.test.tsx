import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { draw } from '../../../components/testing';
import { getState } from '../../../store';
import { DoorsSheet } from '../../ride/DoorsSheet';
import type { DoorsState } from './bleBottomSheetStates';
import { tellDoors } from './tellDoors';

const { en } = texts;
const buttons = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel ?? 'main');
const tell = (state: DoorsState, retry: (() => void) | null = null) => act(async () => tellDoors(state, retry));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

async function open(translations: Record<string, string> = en) {
  draw(<DoorsSheet />, { translations });
  await act(async () => {});
}

it('goes from row to row, and leaves by itself when all went well', async () => {
  await open();
  const again = jest.fn();
  await tell('locking_doors_with_BLE', again);
  screen.getByText(en.ble_bottom_sheet_locking_doors_with_BLE);
  expect(buttons()).toEqual([]);

  await tell('distance_issue', again);
  expect(buttons()).toEqual(['Close', 'main']);
  fireEvent.press(screen.getByText(en.ble_bottom_sheet_action_try_again));
  expect(again).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  screen.getByText(en.ble_bottom_sheet_distance_issue);

  await tell('success_doors_unlock', again);
  fireEvent.press(screen.getByText(en.ble_bottom_sheet_action_got_it));
  expect([getState().bleBottomSheet.isVisable, again.mock.calls.length]).toEqual([false, 1]);

  await tell('success_doors_lock', jest.fn());
  await act(() => jest.advanceTimersByTimeAsync(9500));
  screen.getByText(en.ble_bottom_sheet_success_doors_lock);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(en.ble_bottom_sheet_success_doors_lock)).toBeNull();
  expect(getState().bleBottomSheet).toMatchObject({ isVisable: false, bleBottomSheetState: null });
});

it('has no main button without its text, or without anything to do', async () => {
  await open({ ...en, ble_bottom_sheet_action_got_it: '' });
  await tell('bluetooth_is_off', () => {});
  expect(buttons()).toEqual(['Close']);
  await tell('general_issue');
  expect(buttons()).toEqual(['Close']);
});
