import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

import { conf } from '../../../core/editions';

/** Covers the ride while its doors move; a tap on it does nothing. */
export const BackgroundComponent = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={0.85}
    pressBehavior="none"
    style={[props.style, { backgroundColor: conf.colors.button }]}
  />
);
