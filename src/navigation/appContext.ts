import type BottomSheet from '@gorhom/bottom-sheet';
import { createContext, createRef, type RefObject } from 'react';

export type BottomSheetRef = RefObject<BottomSheet | null>;

/** The bottom sheet of the map: the map fills the reference, and moves its sheet through it. */
export const AppContext = createContext<BottomSheetRef>(createRef());
