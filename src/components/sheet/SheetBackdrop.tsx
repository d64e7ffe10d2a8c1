import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

import { useLabels } from '../text/labels';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  color?: string;
  opacity?: number;
  /** A press on the backdrop does nothing. */
  isFirm?: boolean;
}

/** Dims the page below a sheet. A press on the backdrop closes the sheet. */
export function SheetBackdrop({ color = 'black', opacity = 0.5, isFirm = false, ...props }: SheetBackdropProps) {
  const label = useLabels();
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={opacity}
      pressBehavior={isFirm ? 'none' : 'close'}
      accessible={!isFirm}
      accessibilityRole={isFirm ? null : 'button'}
      accessibilityLabel={isFirm ? null : label('close')}
      // Without a hint the library adds English words.
      accessibilityHint=" "
      style={[props.style, { backgroundColor: color }]}
    />
  );
}
