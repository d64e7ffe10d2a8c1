import { bleBottomSheet, openBleBottomSheet, resetBleBottomSheet } from './bleBottomSheet';

it('keeps the buttons that the next sheet doesn’t name, until a reset', () => {
  const again = jest.fn();
  const help = jest.fn();
  const failed = bleBottomSheet(
    undefined,
    openBleBottomSheet({ bleBottomSheetState: 'general_issue', callbackAction: again, callbackSubAction: help }),
  );

  const locked = bleBottomSheet(failed, openBleBottomSheet({ bleBottomSheetState: 'success_doors_lock' }));
  expect(locked).toEqual({
    isVisable: true,
    bleBottomSheetState: 'success_doors_lock',
    callbackAction: again,
    callbackSubAction: help,
  });

  const closed = bleBottomSheet(locked, resetBleBottomSheet());
  closed.callbackAction?.();
  closed.callbackSubAction?.();
  expect(closed).toMatchObject({ isVisable: false, bleBottomSheetState: null });
  expect(again).not.toHaveBeenCalled();
  expect(help).not.toHaveBeenCalled();
});
