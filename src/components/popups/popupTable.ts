import type { ImageStyle } from 'react-native';

import type { KnownTexts } from '../../core/texts';
import type { AppThunk, RootState, StoreAction } from '../../store';

/** Reads a text of the configuration, or gives what to show where it has none. */
type ReadText = (key: string, fallback?: string) => string;

/** The key of a text, or a function that makes the text from the state. */
export type Words = keyof KnownTexts | ((state: RootState, text: ReadText) => string);

export type Answer = StoreAction | AppThunk<unknown>;

export interface Picture {
  source: { uri: string };
  style: ImageStyle;
}

/** One popup of a screen. The screen passes `known` on to the popup's answers. */
export interface Popup<Known = void> {
  isOpen(state: RootState): unknown;
  title?: Words;
  /** Draws the title in the edition's colour instead of the colour of texts. */
  isTitleColored?: boolean;
  /** Draws the title in this colour. */
  titleColor?: string;
  /** Stands above the description, in the edition's colour. */
  subDescription?: Words;
  description: Words;
  /** Stands under the description, in bold. */
  boldLine?: Words;
  extraDescription?: Words;
  /** A picture, or a function that chooses one, as by the vehicle. */
  picture?: Picture | ((state: RootState, known: Known) => Picture);
  approveText: Words;
  /** Without it there is no button to decline: only the cross and a press beside the popup do. */
  declineText?: Words;
  /** A press beside the popup does nothing. */
  ignoresBackground?: true;
  /** A press beside the popup approves. */
  isApprovedByBackground?: true;
  /** The phone's back button declines. For all other popups it does nothing. */
  isDeclinedByBack?: true;
  isBusy?(state: RootState): boolean;
  /** Runs each time the popup comes up. */
  onOpen?(known: Known): Answer;
  onApprove(known: Known): Answer;
  /** Without it there is no cross, and the popup can only be approved. */
  onDecline?(known: Known): Answer;
}

/** The popup to show now, with its texts. Of several it is the first in the table, and the others wait. */
export function readOpenPopup<Known>(popups: Record<string, Popup<Known>>, state: RootState, known: Known) {
  const popup = Object.values(popups).find(({ isOpen }) => isOpen(state));
  if (!popup) return undefined;
  const text: ReadText = (key, fallback = '') => state.admin.translations?.[key] || fallback;
  const read = (words: Words | '' = '') => (typeof words === 'string' ? text(words) : words(state, text));
  return {
    popup,
    picture: typeof popup.picture === 'function' ? popup.picture(state, known) : popup.picture,
    title: read(popup.title),
    subDescription: read(popup.subDescription),
    description: read(popup.description),
    boldLine: read(popup.boldLine),
    extraDescription: read(popup.extraDescription),
    approveText: read(popup.approveText),
    declineText: read(popup.declineText),
    isLoading: !!popup.isBusy?.(state),
  };
}
