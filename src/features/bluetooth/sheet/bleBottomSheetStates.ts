import type { pictures } from './pictures';

export interface SheetRow {
  /** With "showAnimation" the sheet closes by itself, after a countdown around its close mark. */
  close?: 'hideAnimation' | 'showAnimation';
  image: keyof typeof pictures;
  /** Whether the picture moves. */
  isAnimation?: true;
  title: string;
  subtitle: string;
  action?: string;
  subaction?: string;
  /** The doors have moved. The button closes the sheet, and the link below it repeats the command. */
  isDone?: true;
}

const TRY_AGAIN = 'ble_bottom_sheet_action_try_again';

const texts = (name: string) => ({
  title: `ble_bottom_sheet_${name}`,
  subtitle: `ble_bottom_sheet_subtitle_${name}`,
});

const progress = (name: string, image: SheetRow['image']): SheetRow => ({ image, isAnimation: true, ...texts(name) });

const asking = (name: string, image: SheetRow['image'], action: string, subaction?: string): SheetRow => ({
  close: 'hideAnimation',
  image,
  ...texts(name),
  action: `ble_bottom_sheet_${action}`,
  subaction,
});

const success = (name: string, image: SheetRow['image']): SheetRow => ({
  close: 'showAnimation',
  image,
  ...texts(name),
  action: 'ble_bottom_sheet_action_got_it',
  subaction: TRY_AGAIN,
  isDone: true,
});

/** What the sheet of the doors shows, by the name of its state; the texts are translation keys. */
export const bleBottomSheetStates = {
  locking_doors_without_BLE: progress('locking_doors_without_BLE', 'serverLock'),
  unlocking_doors_without_BLE: progress('unlocking_doors_without_BLE', 'serverUnlock'),
  unlocking_doors_with_BLE: progress('unlocking_doors_with_BLE', 'radio'),
  locking_doors_with_BLE: progress('locking_doors_with_BLE', 'radio'),
  pairing_required: asking('pairing_required', 'pairing', 'action_continue_to_pairing'),
  distance_issue: asking('distance_issue', 'radar', 'action_try_again'),
  general_issue: asking('general_issue', 'alarm', 'action_try_again'),
  bluetooth_is_off: asking('bluetooth_is_off', 'bleSettings', 'action_got_it'),
  bluetooth_is_off_after: asking('bluetooth_is_off', 'bleSettings', 'subaction_i_enabled_it_try_again'),
  bluetooth_permission_android: asking(
    'bluetooth_permission_android',
    'Bluetooth',
    'action_permission',
    'ble_bottom_sheet_subaction_i_approve_it_try_again',
  ),
  bluetooth_permission_iOS: asking('bluetooth_permission_iOS', 'Bluetooth', 'action_permission'),
  bluetooth_permission_iOS_after: asking('bluetooth_permission_iOS', 'Bluetooth', 'subaction_i_approve_it_try_again'),
  success_doors_unlock: success('success_doors_unlock', 'unlocked'),
  success_doors_lock: success('success_doors_lock', 'Locked'),
} satisfies Record<string, SheetRow>;

export type DoorsState = keyof typeof bleBottomSheetStates;

/** Whether the sheet shows work under way. It has no button then, so whoever opened it must replace or close it. */
export const isProgress = (state: string | null) => !!state && /^(un)?locking_doors_/.test(state);
