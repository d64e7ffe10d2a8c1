import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

import { SheetBackdrop } from '../../../components/sheet/SheetBackdrop';
import { conf } from '../../../core/editions';

/** Covers the ride screen while the doors move. A tap on it does nothing. */
export const BackgroundComponent = (props: BottomSheetBackdropProps) => (
  <SheetBackdrop {...props} isFirm color={conf.colors.button} opacity={0.85} />
);
