import { createContext, createRef, type RefObject } from 'react';

/** The card of a one-way vehicle over the map. */
export interface BottomSheetHandle {
  expand(index?: number): void;
  collapse(): void;
}

export type BottomSheetRef = RefObject<BottomSheetHandle | null>;

/** The map's card sheet, known to the whole app: the map fills the reference, and others open and close it. */
export const AppContext = createContext<BottomSheetRef>(createRef());
