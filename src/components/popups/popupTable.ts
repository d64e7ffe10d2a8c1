import type { ImageStyle } from 'react-native';

import type { AppThunk, RootState, StoreAction } from '../../store';

/** Reads a text of the configuration, or gives what to show where it has none. */
type ReadText = (key: string, fallback?: string) => string;

/** The key of a text, or what makes one from the state. */
export type Words = string | ((state: RootState, text: ReadText) => string);

export type Answer = StoreAction | AppThunk<unknown>;

export interface Picture {
  source: { uri: string };
  style: ImageStyle;
}

/** One popup over a screen, which hands its answers what they need to know. */
export interface Popup<Known = void> {
  isOpen(state: RootState): unknown;
  title?: Words;
  /** In the edition's colour instead of the colour of texts. */
  isTitleColored?: boolean;
  /** In a colour of its own. */
  titleColor?: string;
  /** Stands above the text, in the edition's colour. */
  subDescription?: Words;
  description: Words;
  /** Stand under the description: the first in bold. */
  boldLine?: Words;
  extraDescription?: Words;
  /** One for all, or what shows the vehicle in question. */
  picture?: Picture | ((state: RootState, known: Known) => Picture);
  approveText: Words;
  /** Without it, only the cross and the background decline. */
  declineText?: Words;
  /** Only its buttons and the cross answer it. */
  ignoresBackground?: true;
  /** A press beside it approves. */
  isApprovedByBackground?: true;
  isBusy?(state: RootState): boolean;
  /** Runs each time the popup comes up. */
  onOpen?(known: Known): Answer;
  onApprove(known: Known): Answer;
  /** Without it there is no cross, and the popup can only be approved. */
  onDecline?(known: Known): Answer;
}

/** The popup that is to be seen now, with its texts: of several, the first in the table; the others wait. */
export function readOpenPopup<Known>(popups: Record<string, Popup<Known>>, state: RootState, known: Known) {
  const popup = Object.values(popups).find(({ isOpen }) => isOpen(state));
  if (!popup) return undefined;
  const text: ReadText = (key, fallback = '') => state.admin.translations?.[key] || fallback;
  const read = (words: Words = '') => (typeof words === 'string' ? text(words) : words(state, text));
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
