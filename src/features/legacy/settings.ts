import { GeneralActionTypes as General } from '../../store';
import { tells } from './tells';

interface Language {
  label: string;
  value: string;
}

/** Actions for what today's settings page keeps in its own state. */
export const initSettings = tells(
  General.INIT_SETTINGS,
  (
    mailNotificationAdvertisement: boolean,
    mailNotificationReceipt: boolean,
    mailNotificationInvoice: boolean,
    selectedLanguages: string,
    items: Language[],
  ) => ({
    payload: {
      mailNotificationAdvertisement,
      mailNotificationReceipt,
      mailNotificationInvoice,
      selectedLanguages,
      items,
    },
  }),
);
export const chnageIsPickerOpen = tells(General.SET_IS_PICKER_OPEN);
